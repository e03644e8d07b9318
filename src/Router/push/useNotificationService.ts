import { useEffect } from "react";

import { log } from "@platform/log";
import { push } from "@platform/push";
import type { PushMessage } from "@platform/push/types";

import { receiveInForeground } from "./arrivingPushes";
import { handleAppOpenedNotification } from "./tappedPushes";

function onMessage(message: PushMessage) {
  receiveInForeground(message).catch((error: unknown) => log.error("Error processing foreground message:", error));
}

export function useNotificationService() {
  useEffect(() => push.onMessage(onMessage), []);
  useEffect(() => push.onOpened(handleAppOpenedNotification), []);
}
