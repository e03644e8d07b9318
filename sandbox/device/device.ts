import {
  DEFAULT_DEVICE_SETTINGS,
  type DeviceEvent,
  type DeviceRecord,
  type DeviceSettings,
} from "@platform/sandbox/protocol";

export const emptyDeviceRecord = (): DeviceRecord => ({
  analytics: [],
  opened: [],
  shared: [],
  notifications: [],
  copied: [],
  unknownRoutes: [],
  downloads: [],
  crashes: [],
});

/** The simulated phone. */
export interface Device {
  settings: DeviceSettings;
  record: DeviceRecord;
  /** Events that the app has not confirmed yet. */
  queue: { cursor: number; event: DeviceEvent }[];
  /** Grows with every change. It follows the clock, so that it also grows across a reset or a restart. */
  cursor: number;
  confirmed: number;
  /** How many codes of the outbox have reached the phone. */
  codesReceived: number;
}

export const seedDevice = (): Device => ({
  settings: structuredClone(DEFAULT_DEVICE_SETTINGS),
  record: emptyDeviceRecord(),
  queue: [],
  cursor: Date.now(),
  confirmed: 0,
  codesReceived: 0,
});

/** Notes a change for the app to fetch, and gives its cursor. */
export function announce(device: Device, event?: DeviceEvent) {
  device.cursor = Math.max(device.cursor + 1, Date.now());
  if (event) device.queue.push({ cursor: device.cursor, event });
  return device.cursor;
}

export function confirm(device: Device, cursor: number) {
  device.confirmed = Math.max(device.confirmed, cursor);
  device.queue = device.queue.filter((queued) => queued.cursor > cursor);
}
