/*
 * Answers permission questions on Android through react-native-permissions, reduced to the four
 * statuses that the app knows. Notifications and location take paths of their own, since the first
 * has separate library calls and the second is a pair of permissions. The rest go through `NAMES`.
 */
import { Linking } from "react-native";
import * as Native from "react-native-permissions";

import type { Permissions, PermissionStatus } from "./types";

const { ANDROID } = Native.PERMISSIONS;

const NAMES = {
  location: ANDROID.ACCESS_FINE_LOCATION,
  camera: ANDROID.CAMERA,
  microphone: ANDROID.RECORD_AUDIO,
  phone: ANDROID.CALL_PHONE,
  storage: ANDROID.READ_EXTERNAL_STORAGE,
};

const LOCATION = [ANDROID.ACCESS_FINE_LOCATION, ANDROID.ACCESS_COARSE_LOCATION];

/**
 * "limited" is access to a part, which callers may treat as granted.
 */
const simplify = (status: Native.PermissionStatus): PermissionStatus => (status === "limited" ? "granted" : status);

/** Since Android 12 the user may give the approximate location alone, which is enough to go by. */
const eitherOf = (answers: Partial<Record<Native.Permission, Native.PermissionStatus>>) =>
  Object.values(answers).includes("granted") ? "granted" : simplify(answers[NAMES.location] ?? "denied");

export const { checkPermission, requestPermission, canRingFullScreen, openAppSettings }: Permissions = {
  async checkPermission(permission) {
    if (permission === "notifications") return simplify((await Native.checkNotifications()).status);
    // With the precise location denied and the approximate one granted, this gives "granted". With
    // neither granted, the status of the precise one decides.
    if (permission === "location") return eitherOf(await Native.checkMultiple(LOCATION));
    return simplify(await Native.check(NAMES[permission]));
  },
  async requestPermission(permission, rationale) {
    if (permission === "notifications") return simplify((await Native.requestNotifications()).status);
    // The precise location can only be asked for together with the approximate one.
    if (permission === "location") return eitherOf(await Native.requestMultiple(LOCATION));
    return simplify(await Native.request(NAMES[permission], rationale));
  },
  canRingFullScreen: () => Native.canUseFullScreenIntent(),
  // When the wanted page can't be opened, React Native's own call opens the app's general settings
  // instead.
  openAppSettings: (page) => Native.openSettings(page).catch(() => Linking.openSettings()),
};
