/*
 * Reads the settings embedded in the Expo config and points three service addresses at the sandbox
 * when they are empty.
 */
import Constants from "expo-constants";

import { readSettings, type Settings } from "./readSettings";
import { sandboxOrigin } from "./sandboxOrigin";

const given = Constants.expoConfig?.extra?.settings ?? {};
/**
 * `readSettings` takes ENV from APP_ENV alone, so the embedded ENV is passed under that name.
 */
const built = readSettings({ ...given, APP_ENV: given.ENV });

/** The settings this build was made with. Addresses end in "/". */
export const settings: Settings = {
  ...built,
  API_BASE_URL: built.API_BASE_URL || sandboxOrigin,
  VYOFIT_API_URL: built.VYOFIT_API_URL || sandboxOrigin,
  VYOFIT_CHAT_URL: built.VYOFIT_CHAT_URL || sandboxOrigin,
};
