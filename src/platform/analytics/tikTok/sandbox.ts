/*
 * Hands TikTok's start to the shared recorder as a `$start` event.
 */
import { recorder } from "../recorder";
import type { TikTok } from "../types";

export const tikTok: TikTok = { start: async () => recorder("tiktok")("$start") };
