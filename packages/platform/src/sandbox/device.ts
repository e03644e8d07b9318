import { createEmitter, type Subscribe } from "../emitter";
import { askSandbox } from "./askSandbox";
import { followDevice } from "./connection";
import { DEFAULT_DEVICE_SETTINGS, type DeviceEvent, type DeviceSettings, type DeviceUpdate } from "./protocol";

export { sendReport as report } from "./connection";

let settings = DEFAULT_DEVICE_SETTINGS;
let settingsCursor = 0;
let launch: DeviceEvent | undefined;
const settingsChanges = createEmitter<DeviceSettings>();

/** Events wait here until something listens for their kind, so that none is lost while the app starts. */
let unclaimed: DeviceEvent[] = [];
const claimants = new Set<(event: DeviceEvent) => boolean>();

function deliver(events: DeviceEvent[]) {
  const waiting = [...unclaimed, ...events];
  unclaimed = [];
  for (const event of waiting) {
    const claims = Array.from(claimants, (claim) => claim(event));
    if (!claims.includes(true)) unclaimed.push(event);
  }
}

/** A poll and a change can answer in either order: the newer state stays. */
function adopt(update: Pick<DeviceUpdate, "cursor" | "settings">) {
  if (update.cursor < settingsCursor) return;
  settingsCursor = update.cursor;
  settings = update.settings;
  settingsChanges.emit(settings);
}

const connected = new Promise<void>((resolve) => {
  void followDevice((update) => {
    resolve();
    if (!update) return;
    adopt(update);
    launch ??= update.events.findLast(({ state }) => state === "quit");
    deliver(update.events.filter(({ state }) => state !== "quit"));
  });
});

export const deviceSettings = () => connected.then(() => settings);
export const onDeviceSettings = settingsChanges.subscribe;

/** What started the app, when it was not its icon. */
export const launchEvent = () => connected.then(() => launch);

/** Changes a setting as the phone's owner would. Resolves once the app sees it. */
export const changeDevice = (command: object) => askSandbox<DeviceUpdate>("device", command).then(adopt);

/** A subscription to the events for which `pick` gives a value. */
export const deviceEvents =
  <Value>(pick: (event: DeviceEvent) => Value | undefined): Subscribe<Value> =>
  (listener) => {
    const claim = (event: DeviceEvent) => {
      const value = pick(event);
      if (value !== undefined) listener(value);
      return value !== undefined;
    };
    claimants.add(claim);
    queueMicrotask(() => deliver([]));
    return () => void claimants.delete(claim);
  };
