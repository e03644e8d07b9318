import { useEffect } from "react";

import { log } from "@platform/log";
import { notifications } from "@platform/notifications";
import { push } from "@platform/push";
import type { PushMessage } from "@platform/push/types";

import { receiveInForeground } from "./arrivingPushes";
import { onEvent } from "./notificationEvents";
import { handleAppOpenedNotification } from "./tappedPushes";

function onMessage(message: PushMessage) {
  receiveInForeground(message).catch((error: unknown) => log.error("Error processing foreground message:", error));
}

let isInitialized = false;

/** For the life of the process: a call's own window may be in front when Android has closed the app's, or never opened it. */
function initializeListeners() {
  if (isInitialized) return log.debug("Notification listeners already initialized");
  isInitialized = true;
  push.onMessage(onMessage);
  push.onOpened(handleAppOpenedNotification);
  notifications.onForegroundEvent((event) => void onEvent(event));
}

export function useNotificationService() {
  useEffect(() => initializeListeners(), []);
}
