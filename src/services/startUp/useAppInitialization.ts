import { useEffect } from "react";

import { allowInAppMessages } from "@platform/inAppMessages";
import { log } from "@platform/log";
import { checkPermission, requestPermission } from "@platform/permissions";
import { push } from "@platform/push";

import { ClarityService } from "../analytics/ClarityService";

async function requestNotificationPermission() {
  const status = await checkPermission("notifications").catch((error: unknown) =>
    log.error("Error checking permission:", error),
  );
  if (status !== "granted") await requestPermission("notifications");
}

const STEPS: [run: () => unknown, failure: string][] = [
  [() => ClarityService.initialize(), "Error during app initialization:"],
  [allowInAppMessages, "Error setting up in-app messaging:"],
  [requestNotificationPermission, "Error requesting permission:"],
  [() => push.requestPermission(), "Error requesting messaging permission:"],
];

/** One at a time, so that the permission prompts do not pile up. A failed step does not stop the next. */
async function initialize() {
  for (const [run, failure] of STEPS) {
    try {
      await run();
    } catch (error) {
      log.error(failure, error);
    }
  }
}

export function useAppInitialization() {
  useEffect(() => void initialize(), []);
}
