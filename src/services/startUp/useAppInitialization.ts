import { useEffect, useState } from "react";

import { allowInAppMessages } from "@platform/inAppMessages";
import { log } from "@platform/log";
import { checkPermission, requestPermission } from "@platform/permissions";
import type { PermissionStatus } from "@platform/permissions/types";
import { push } from "@platform/push";

import { ClarityService } from "../analytics/ClarityService";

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

/** One step at a time, so that the permission prompts do not pile up. A failed step does not stop the next. */
async function initialize(keep: KeepStatus) {
  await attempt(() => ClarityService.initialize(), "Error during app initialization:");
  await attempt(allowInAppMessages, "Error setting up in-app messaging:");
  await allowNotifications(keep);
  await attempt(() => push.requestPermission(), "Error requesting messaging permission:");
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
