import { startActivityAsync } from "expo-intent-launcher";

import { openLink } from "../links";
import type { Calling } from "./types";

export const { placeCall, openDialer }: Calling = {
  placeCall: async (number) => {
    await startActivityAsync("android.intent.action.CALL", { data: `tel:${number}` });
  },
  openDialer: (number) => openLink(`tel:${number}`),
};
