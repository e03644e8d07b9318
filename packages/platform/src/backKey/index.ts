/*
 * Ties the back key to `BackHandler`, which asks the newest handler first and stops at one that
 * returns true.
 */
import { BackHandler } from "react-native";

import type { BackKey } from "./types";

export const { onBackKey, exitApp }: BackKey = {
  onBackKey(handler) {
    const subscription = BackHandler.addEventListener("hardwareBackPress", handler);
    return () => subscription.remove();
  },
  exitApp: () => BackHandler.exitApp(),
};
