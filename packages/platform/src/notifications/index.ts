/*
 * Carries the app's notifications to the native library and its events back. Notifications are
 * translated by `toNative` on the way out, and events are cut down to the app's own four types on
 * the way in. One flag for the whole module links `display` to `stopForegroundService`: the
 * library is asked to stop a service only after one was shown through `display`.
 */
import notifee, { type Event, EventType } from "react-native-notify-kit";

import { IMPORTANCES, SERVICE_TYPES, toNative, withoutUndefined } from "./toNative";
import type { NotificationEvent, Notifications } from "./types";

/**
 * A native event type without an entry here is dropped in `relayTo`.
 */
const EVENT_TYPES: Partial<Record<EventType, NotificationEvent["type"]>> = {
  [EventType.DELIVERED]: "delivered",
  [EventType.PRESS]: "press",
  [EventType.ACTION_PRESS]: "action",
  [EventType.DISMISSED]: "dismissed",
};

/**
 * Serves foreground and background events alike. The handler is awaited, so the promise that the
 * library gets settles only when the handler's work is done.
 */
const relayTo =
  (handler: (event: NotificationEvent) => void | Promise<void>) =>
  async ({ type: nativeType, detail: { notification, pressAction } }: Event) => {
    const type = EVENT_TYPES[nativeType];
    if (!type || !notification) return;
    await handler({
      type,
      notification,
      actionId: pressAction?.id,
      timeoutAfter: notification.android?.timeoutAfter,
      // The notification is already in the library's form, so it must not pass through `toNative`
      // again.
      showAgain: () => notifee.displayNotification(notification),
    });
  };

/** Android may refuse to start the service, and to stop one that has not started can end the app. */
let hasService = false;

export const notifications: Notifications = {
  createChannel: ({ importance = "high", description, ...channel }) =>
    notifee.createChannel(
      withoutUndefined({ ...channel, description: description || undefined, importance: IMPORTANCES[importance] }),
    ),
  async display(notification) {
    const id = await notifee.displayNotification(toNative(notification));
    // Set only after the display has succeeded. If Android refuses, the line above throws and the
    // flag keeps its value.
    if (notification.asForegroundService) hasService = true;
    return id;
  },
  cancel: (id) => notifee.cancelNotification(id),
  cancelAll: () => notifee.cancelAllNotifications(),
  getDisplayed: async () => (await notifee.getDisplayedNotifications()).map(({ notification }) => notification),
  // Android keeps this address pointed at the ringtone that the phone's owner chose.
  getRingtones: async () => [{ title: "Default ringtone", url: "content://settings/system/ringtone" }],
  onForegroundEvent: (listener) => notifee.onForegroundEvent(relayTo(listener)),
  setBackgroundHandler: (handler) => notifee.onBackgroundEvent(relayTo(handler)),
  registerForegroundService: (runner) => notifee.registerForegroundService(runner),
  async extendForegroundService(types) {
    const shown = await notifee.getDisplayedNotifications();
    const service = shown.find(({ notification }) => notification.android?.asForegroundService)?.notification;
    // With no service notification on show there is nothing to extend, and the call ends quietly.
    if (!service) return;
    const used = service.android?.foregroundServiceTypes ?? [];
    // Shown once more with other types, its notification changes the service.
    const foregroundServiceTypes = [...used, ...types.map((type) => SERVICE_TYPES[type])];
    // The types in use are native values already and only the new ones are looked up. A service
    // shown for the camera and extended with "microphone" is displayed again with both, so it does
    // not lose the first.
    await notifee.displayNotification({ ...service, android: { ...service.android, foregroundServiceTypes } });
  },
  async stopForegroundService() {
    if (!hasService) return;
    // Cleared before the await, so a second call made in the meantime returns at once and does not
    // stop the service twice.
    hasService = false;
    await notifee.stopForegroundService();
  },
};
