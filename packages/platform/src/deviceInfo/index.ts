/*
 * Gathers facts about the app and phone from Expo's modules. The plain fields are read once, on
 * import, and fall back to an empty string or 0.
 */
import * as Application from "expo-application";
import * as Device from "expo-device";

import type { DeviceInfo } from "./types";

export const deviceInfo: DeviceInfo = {
  appVersion: Application.nativeApplicationVersion ?? "",
  buildNumber: Application.nativeBuildVersion ?? "",
  packageName: Application.applicationId ?? "",
  osVersion: Device.osVersion ?? "",
  apiLevel: Device.platformApiLevel ?? 0,
  brand: Device.brand ?? "",
  model: Device.modelName ?? "",
  // Read at each call, unlike the fields above.
  getDeviceName: async () => Device.deviceName ?? Device.modelName ?? "unknown",
  getUniqueId: Application.getAndroidId,
};
