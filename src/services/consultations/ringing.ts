import { CallModule } from "@platform/callServices";
import { notifications } from "@platform/notifications";
import type { NotificationData } from "@platform/notifications/types";

import { notificationIDs } from "./videoCalls";

const ID = notificationIDs.INCOMING_CALL_NOTIFICATION_ID;

export const RING_MS = { scheduled: 45_000, instant: 30_000 };

/** A call whose notification the patient's settings keep away. It rings in its window alone. */
let withoutNotification: { data: NotificationData; until: number } | undefined;

/** Only an app in front may open a window. */
export function ringInWindow(data: NotificationData, forMs: number) {
  withoutNotification = { data, until: Date.now() + forMs };
  CallModule.showFullScreenActivity();
}

/** The data of the call that rings now. */
export async function findRinging(): Promise<NotificationData | undefined> {
  const notification = (await notifications.getDisplayed()).find(({ id }) => id === ID);
  if (notification) return notification.data ?? {};
  return withoutNotification && Date.now() < withoutNotification.until ? withoutNotification.data : undefined;
}

export async function stopRinging() {
  withoutNotification = undefined;
  await notifications.cancel(ID);
}
