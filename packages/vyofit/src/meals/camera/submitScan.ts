/*
 * Sends a photo for analysis with the foreground notice up, then tells the user how it ended by a
 * notice and, on failure, a toast as well. The steps are strictly ordered: the foreground notice
 * is taken down before the result is posted, and nothing is reported once the user has changed.
 */
import type { LocalFile } from "@platform/files/types";
import { log } from "@platform/log";

import { FitScreenViewCategories, logScreenView } from "../../shared-core/analytics";
import { apiErrorMessage } from "../../shared-core/api/replies";
import { renewIfOver, watchUser } from "../../shared-core/auth/useAuthStore";
import { showErrorToast } from "../../shared-core/toasts/toastManager";
import { SCAN_FAILED, scanDish } from "../dishRequests";
import { displaySuccessNotification, startForegroundServiceNotification } from "./scanNotices";

/** Has a photo analysed, and gives the dish's id unless that failed. It runs to its end wherever the user goes. */
export async function submitScan(photo: LocalFile) {
  // Taken before the first await, so that it stands for the user who started the scan.
  const isSameUser = watchUser();
  const stopForegroundService = await startForegroundServiceNotification();
  // The failure becomes a value here, so the foreground service is stopped on either outcome.
  const outcome = await scanDish(photo).catch((failure: unknown) => ({ failure }));
  await stopForegroundService();
  if (!isSameUser()) return undefined;

  if ("failure" in outcome) {
    log.error("The meal scan failed", outcome.failure);
    renewIfOver(outcome.failure);
    showErrorToast(apiErrorMessage(outcome.failure, { fallback: SCAN_FAILED }));
    await displaySuccessNotification({ title: "Scan incomplete", body: SCAN_FAILED });
    return undefined;
  }

  const { dishId, message } = outcome;
  // An empty message becomes undefined, which lets the notice's default body apply.
  await displaySuccessNotification({ body: message || undefined, dishId });
  logScreenView("Meal Scan Results", FitScreenViewCategories.Fit.FOOD_SCANNED_SCREEN, "Is everything clear");
  return dishId;
}
