import { log } from "@platform/log";
import { storage } from "@platform/storage";

const HOUR_MS = 3_600_000;

/** Whether a banner is due: it was never shown, or at least `hours` ago. */
export async function checkVisibility(key: string, hours: number) {
  const shownAt = Number(await storage.getItem(key).catch(() => null));
  return !shownAt || Date.now() - shownAt >= hours * HOUR_MS;
}

export const storeTimestampForSoftUpdate = (key: string) =>
  storage
    .setItem(key, String(Date.now()))
    .catch((error: unknown) => log.warn("Could not store a banner's time", error));
