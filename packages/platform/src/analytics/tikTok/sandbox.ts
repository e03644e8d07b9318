/*
 * Records the start and the events in the sandbox, as channel "tiktok".
 */
import { recorder } from "../recorder";
import type { TikTok } from "../types";

const record = recorder("tiktok");

export const tikTok: TikTok = { start: async () => record("$start"), trackCustomEvent: async (name) => record(name) };
