/*
 * Starts the TikTok client from the settings and sends it events that consist of a name alone.
 */
import { initializeSdk, trackCustomEvent } from "react-native-tiktok-business-sdk";

import { settings } from "../../settings";
import type { TikTok } from "../types";

/**
 * Any environment but "PROD" has debug mode on.
 */
const DEBUG_MODE = settings.ENV !== "PROD";

export const tikTok: TikTok = {
  async start() {
    await initializeSdk(settings.TIKTOK_STORE_ID, settings.TIKTOK_APP_ID, settings.TIKTOK_APP_SECRET, DEBUG_MODE);
  },
  async trackCustomEvent(name) {
    await trackCustomEvent(name);
  },
};
