/*
 * Takes one snapshot of the simulated phone's remote values and ignores the interval; a later
 * change needs a new call.
 */
import { deviceSettings } from "../sandbox/device";
import type { FetchRemoteConfig } from "./types";

export const fetchRemoteConfig: FetchRemoteConfig = async () => {
  const { remoteConfig } = await deviceSettings();
  const getString = (key: string) => remoteConfig[key] ?? "";
  return { getString, getBoolean: (key) => ["true", "1"].includes(getString(key)) };
};
