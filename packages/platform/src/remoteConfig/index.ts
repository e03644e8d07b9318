/*
 * Sets the caller's minimum interval on the config before fetching, because the fetch reads it
 * from there, then returns readers bound to that same config.
 */
import { fetchAndActivate, getBoolean, getRemoteConfig, getString } from "@react-native-firebase/remote-config";

import type { FetchRemoteConfig } from "./types";

export const fetchRemoteConfig: FetchRemoteConfig = async (minimumFetchIntervalMillis) => {
  const config = getRemoteConfig();
  config.settings = { ...config.settings, minimumFetchIntervalMillis };
  await fetchAndActivate(config);
  return { getBoolean: (key) => getBoolean(config, key), getString: (key) => getString(config, key) };
};
