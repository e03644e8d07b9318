import { useEffect, useState } from "react";

import { allowInAppMessages } from "@platform/inAppMessages";
import { log } from "@platform/log";
import { canRingFullScreen, checkPermission, openAppSettings, requestPermission } from "@platform/permissions";
import type { PermissionStatus } from "@platform/permissions/types";
import { push } from "@platform/push";

import { ClarityService } from "../analytics/ClarityService";
import { showAlert } from "../device/alerts";
import { checkVisibility, storeTimestampForSoftUpdate } from "./bannerThrottle";

const FULL_SCREEN_ASKED_KEY = "full_screen_calls_asked_at";
const HOURS_BETWEEN_REQUESTS = 7 * 24;

type KeepStatus = (status: PermissionStatus) => void;

async function attempt(step: () => unknown, failure: string) {
  try {
    await step();
  } catch (error) {
    log.error(failure, error);
  }
}

const askForNotifications = (keep: KeepStatus) =>
  attempt(async () => keep(await requestPermission("notifications")), "Error requesting permission:");

async function allowNotifications(keep: KeepStatus) {
  const status = await checkPermission("notifications").catch((error: unknown) =>
    log.error("Error checking permission:", error),
  );
  if (status) keep(status);
  if (status !== "granted") await askForNotifications(keep);
}

/** Otherwise a doctor's call shows as a banner only. Android has no prompt for this, just a setting. */
async function allowFullScreenCalls() {
  if ((await checkPermission("notifications")) !== "granted" || (await canRingFullScreen())) return;
  if (!(await checkVisibility(FULL_SCREEN_ASKED_KEY, HOURS_BETWEEN_REQUESTS))) return;
  await storeTimestampForSoftUpdate(FULL_SCREEN_ASKED_KEY);
  const message = "Allow heliva to use the full screen, so that you don't miss a call from your doctor.";
  showAlert("Full-screen calls", message, "OPEN SETTINGS", () => void openAppSettings("fullscreen"));
}

/** One step at a time, so that the permission prompts do not pile up. A failed step does not stop the next. */
async function initialize(keep: KeepStatus) {
  await attempt(() => ClarityService.initialize(), "Error during app initialization:");
  await attempt(allowInAppMessages, "Error setting up in-app messaging:");
  await allowNotifications(keep);
  await attempt(() => push.requestPermission(), "Error requesting messaging permission:");
  await attempt(allowFullScreenCalls, "Error asking for full-screen calls:");
}

export function useAppInitialization() {
  const [permissionStatus, setPermissionStatus] = useState<PermissionStatus>();
  const [isInitialized, setInitialized] = useState(false);

  useEffect(() => void initialize(setPermissionStatus).then(() => setInitialized(true)), []);

  return {
    permissionStatus,
    isInitialized,
    requestNotificationPermission: () => askForNotifications(setPermissionStatus),
  };
}
