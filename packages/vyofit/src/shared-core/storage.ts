/*
 * Keeps values as JSON text in device storage. Writing and removing log a failure and throw it
 * again, so the caller must handle it, while reading logs it and carries on with the fallback.
 */
import { log } from "@platform/log";
import { storage } from "@platform/storage";

export const STORAGE_KEYS = {
  HAS_SEEN_CONNECT_DEVICE: "@helivafit_has_seen_connect_device",
  ONBOARDING_COMPLETED: "@helivafit_onboarding_completed",
  PROFILE_SETUP_COMPLETED: "@helivafit_profile_setup_completed",
  /** Epoch milliseconds, as plain digits. */
  HEALTH_LAST_SYNCED_AT: "@helivafit_health_last_synced_at",
  HAS_VISITED_RUVI_CHAT: "@helivafit_has_visited_ruvi_chat",
};

export async function setFitData(key: string, value: unknown) {
  try {
    await storage.setItem(key, JSON.stringify(value));
  } catch (error) {
    log.error(`Error storing data for key ${key}`, error);
    throw error;
  }
}

/**
 * Never fails: what is missing or unreadable gives the fallback.
 * @public
 */
export async function getFitData(key: string, fallback?: unknown): Promise<unknown> {
  try {
    const text = await storage.getItem(key);
    // Parsing stays inside the try, so broken text is handled like a failed read. A stored false
    // or 0 is returned as it is.
    if (text !== null) return JSON.parse(text);
  } catch (error) {
    log.error(`Error retrieving data for key ${key}`, error);
  }
  // A falsy fallback such as false, 0 or "" comes back as null.
  return fallback || null;
}

export async function removeFitData(key: string) {
  try {
    await storage.removeItem(key);
  } catch (error) {
    log.error(`Error removing data for key ${key}`, error);
    throw error;
  }
}
