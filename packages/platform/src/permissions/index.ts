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

const simplify = (status: Native.PermissionStatus): PermissionStatus => (status === "limited" ? "granted" : status);

export const { checkPermission, requestPermission, openAppSettings }: Permissions = {
  async checkPermission(permission) {
    if (permission === "notifications") return simplify((await Native.checkNotifications()).status);
    return simplify(await Native.check(NAMES[permission]));
  },
  async requestPermission(permission, rationale) {
    if (permission === "notifications") return simplify((await Native.requestNotifications()).status);
    if (permission !== "location") return simplify(await Native.request(NAMES[permission], rationale));

    // Since Android 12 the precise location can only be asked for together with the approximate one.
    const answers = await Native.requestMultiple([NAMES.location, ANDROID.ACCESS_COARSE_LOCATION]);
    return simplify(answers[NAMES.location]);
  },
  openAppSettings: () => Native.openSettings().catch(() => Linking.openSettings()),
};
