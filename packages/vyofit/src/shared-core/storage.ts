import { log } from "@platform/log";
import { storage } from "@platform/storage";

export const STORAGE_KEYS = {
  ONBOARDING_COMPLETED: "@helivafit_onboarding_completed",
  PROFILE_SETUP_COMPLETED: "@helivafit_profile_setup_completed",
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
