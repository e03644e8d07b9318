/*
 * Translates the app's notification into the form that the native library takes. Words such as
 * "high" are looked up in tables, options that need no change are copied as they are, and
 * undefined ones are removed from each object that is put together here. The tables for importance
 * and service types are exported because channels and a running service need them too.
 */
import {
  AndroidCategory,
  AndroidForegroundServiceType,
  AndroidImportance,
  AndroidLaunchActivityFlag,
  AndroidStyle,
  type Notification,
} from "react-native-notify-kit";

import type { LocalNotification, PressAction } from "./types";

export const IMPORTANCES = {
  low: AndroidImportance.LOW,
  default: AndroidImportance.DEFAULT,
  high: AndroidImportance.HIGH,
};

const CATEGORIES = {
  call: AndroidCategory.CALL,
  message: AndroidCategory.MESSAGE,
  recommendation: AndroidCategory.RECOMMENDATION,
};

const LAUNCH_FLAGS = {
  singleTop: AndroidLaunchActivityFlag.SINGLE_TOP,
  newTask: AndroidLaunchActivityFlag.NEW_TASK,
  clearTop: AndroidLaunchActivityFlag.CLEAR_TOP,
};

export const SERVICE_TYPES = {
  camera: AndroidForegroundServiceType.FOREGROUND_SERVICE_TYPE_CAMERA,
  microphone: AndroidForegroundServiceType.FOREGROUND_SERVICE_TYPE_MICROPHONE,
  dataSync: AndroidForegroundServiceType.FOREGROUND_SERVICE_TYPE_DATA_SYNC,
};

/** The library refuses an option that is present but undefined. */
export function withoutUndefined<Options extends object>(options: Options) {
  // Works on a copy, so the caller's object stays whole. The copy is shallow: undefined values
  // inside nested objects remain, which is why each level is passed through separately.
  const given = { ...options };
  // Only undefined is removed; false, 0 and null are values that the caller gave.
  for (const key in given) if (given[key] === undefined) delete given[key];
  return given;
}

/**
 * Renames the flags as well as translating them: `launchFlags: ["singleTop"]` becomes
 * `launchActivityFlags` with the library's constant. Without flags the new key is undefined and is
 * removed.
 */
const toNativeAction = ({ launchFlags, ...action }: PressAction) =>
  withoutUndefined({ ...action, launchActivityFlags: launchFlags?.map((flag) => LAUNCH_FLAGS[flag]) });

/**
 * The id, the texts and the data stay at the top level; all other options move under `android`.
 */
export function toNative({ id, title, body, data, ...options }: LocalNotification): Notification {
  // Options that need translating are taken out by name, and the rest pass through untouched. The
  // service types stay in the rest, but the translated list is written after the spread and
  // replaces them. In the same way a picture, spread last, wins over a given `largeIcon`.
  const { category, importance, picture, pressAction, fullScreenAction, actions, ...plainOptions } = options;
  const android = withoutUndefined<NonNullable<Notification["android"]>>({
    ...plainOptions,
    smallIcon: "ic_stat_ic_notification",
    foregroundServiceTypes: options.foregroundServiceTypes?.map((type) => SERVICE_TYPES[type]),
    category: category && CATEGORIES[category],
    importance: importance && IMPORTANCES[importance],
    pressAction: pressAction && toNativeAction(pressAction),
    fullScreenAction: fullScreenAction && toNativeAction(fullScreenAction),
    actions: actions?.map((action) => ({ title: action.title, pressAction: toNativeAction(action.pressAction) })),
    ...(picture && { largeIcon: picture, circularLargeIcon: true, style: { type: AndroidStyle.BIGPICTURE, picture } }),
  });
  // The outer object needs the same cleaning, since a notification may come without an id, a
  // title, a body or data.
  return withoutUndefined({ id, title, body, data, android });
}
