import type { AppStateStatus } from "react-native";
import type { Event as NotificationEvent, Notification } from "react-native-notify-kit";

import type { AlertOptions } from "@platform/alerts/types";
import type { BackKeyHandler } from "@platform/backKey/types";
import type { PickedFile } from "@platform/pickers/types";
import { DEFAULT_DEVICE_SETTINGS, type DeviceEvent, type DeviceSettings } from "@platform/sandbox/protocol";
import { emptyDeviceRecord } from "@sandbox/device/device";

interface Setup extends DeviceSettings {
  /** What started the app: `{ link }`, `{ push }` or `{ dynamicLink }`. */
  launch: DeviceEvent;
  /** What the user picks next; none is a cancel. */
  picked: PickedFile[];
  downloadStatus: number;
  downloadType: string;
}

const initialSetup = (): Setup => ({
  ...DEFAULT_DEVICE_SETTINGS,
  permissions: { ...DEFAULT_DEVICE_SETTINGS.permissions },
  launch: {},
  picked: [],
  downloadStatus: 200,
  downloadType: "",
});

const initialState = () => ({
  ...initialSetup(),
  ...emptyDeviceRecord(),
  connected: true,
  stored: new Map<string, string>(),
  alerts: new Array<AlertOptions>(),
  /** The notifications on show, by id, as Android was given them. */
  tray: new Map<string, Notification>(),
  exited: false,
});

/** What the stand-ins remember. It is fresh for every test. */
export const mockPhone = initialState();

export const mockListeners = {
  appState: new Set<(state: AppStateStatus) => void>(),
  connection: new Set<(state: { isConnected: boolean }) => void>(),
  backKey: new Set<BackKeyHandler>(),
  device: new Set<(event: DeviceEvent) => void>(),
  notification: new Set<(event: NotificationEvent) => void>(),
};

export function mockListen<Listener>(listeners: Set<Listener>, listener: Listener) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** A subscription to the events sent with `phone.receive` for which `pick` gives a value. */
export const mockDeviceEvents =
  <Value>(pick: (event: DeviceEvent) => Value | undefined) =>
  (listener: (value: Value) => void) =>
    mockListen(mockListeners.device, (event) => {
      const value = pick(event);
      if (value !== undefined) listener(value);
    });

export const resetPhone = () => void Object.assign(mockPhone, initialState());
