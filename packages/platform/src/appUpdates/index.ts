/*
 * Checks for an update and starts it, turning the store's events into statuses for the latest
 * caller.
 */
import * as Store from "expo-in-app-updates";

import type { Unsubscribe } from "../emitter";
import type { AppUpdates } from "./types";

let subscriptions: Unsubscribe[] = [];

export const { isUpdateAvailable, startUpdate }: AppUpdates = {
  isUpdateAvailable: async () => (await Store.checkForUpdate()).updateAvailable,

  async startUpdate(kind, onStatus) {
    // Without this, a second start would also report to the first one's callback.
    for (const unsubscribe of subscriptions) unsubscribe();
    subscriptions = [
      Store.addUpdateListener("updateStart", () => onStatus("downloading")),
      Store.addUpdateListener("updateDownloaded", () => onStatus("downloaded")),
      Store.addUpdateListener("updateCancelled", () => onStatus("cancelled")),
    ];
    // A result of false becomes "failed", while a thrown error rejects the promise.
    if (!(await Store.startUpdate(kind === "immediate"))) onStatus("failed");
  },
};
