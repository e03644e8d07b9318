/*
 * Replaces the notification library with one that keeps its state on `mockPhone`. Displaying adds
 * to both a running list and the tray, while cancelling touches the tray alone. The library's own
 * type modules are spread in, so constants such as `EventType` keep their real values.
 */
import type { Notification } from "react-native-notify-kit";

import { mockListen, mockListeners, mockPhone } from "./state";

jest.mock("react-native-notify-kit", () => ({
  ...jest.requireActual<object>("react-native-notify-kit/dist/types/Notification"),
  ...jest.requireActual<object>("react-native-notify-kit/dist/types/NotificationAndroid"),
  __esModule: true,
  default: {
    createChannel: jest.fn(async ({ id }: { id: string }) => id),
    displayNotification: jest.fn(async ({ id = String(mockPhone.notifications.length), ...rest }: Notification) => {
      const { title, body, data, android } = rest;
      mockPhone.notifications.push({ id, channelId: android?.channelId ?? "", title, body, data });
      // The same id replaces the entry in the tray, though the list gains another. Without an id,
      // the list's length serves: "0" for the first.
      mockPhone.tray.set(id, { id, ...rest });
      return id;
    }),
    cancelNotification: async (id: string) => void mockPhone.tray.delete(id),
    cancelAllNotifications: async () => mockPhone.tray.clear(),
    getDisplayedNotifications: async () => Array.from(mockPhone.tray.values(), (notification) => ({ notification })),
    onForegroundEvent: (listener: () => void) => mockListen(mockListeners.notification, listener),
    onBackgroundEvent: jest.fn(),
    registerForegroundService: jest.fn(),
    stopForegroundService: jest.fn(async () => undefined),
  },
}));
