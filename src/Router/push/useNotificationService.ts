import { useEffect } from "react";

import { log } from "@platform/log";
import { push } from "@platform/push";
import type { PushMessage } from "@platform/push/types";

import { receiveInForeground } from "./arrivingPushes";
import { handleAppOpenedNotification } from "./tappedPushes";

function onMessage(message: PushMessage) {
  receiveInForeground(message).catch((error: unknown) => log.error("Error processing foreground message:", error));
}

let isInitialized = false;

/** For the life of the process: a call's own window may be in front when Android has closed the app's. */
function initializeListeners() {
  if (isInitialized) return log.debug("Notification listeners already initialized");
  isInitialized = true;
  push.onMessage(onMessage);
  push.onOpened(handleAppOpenedNotification);
}

export function useNotificationService() {
  useEffect(() => initializeListeners(), []);
}
