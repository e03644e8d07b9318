import Constants from "expo-constants";

import type { DeviceInfo } from "./types";

const ID_KEY = "device-id";

function getUniqueId() {
  const id = localStorage.getItem(ID_KEY) ?? crypto.randomUUID();
  localStorage.setItem(ID_KEY, id);
  return id;
}

/** The browser plays a recent Android phone, so that the app takes the same paths as on one. */
export const deviceInfo: DeviceInfo = {
  appVersion: Constants.expoConfig?.version ?? "",
  buildNumber: "1",
  packageName: "com.heliva.app",
  osVersion: "14",
  apiLevel: 34,
  brand: "Sandbox",
  model: "Browser",
  getDeviceName: async () => "Sandbox phone",
  getUniqueId,
};
