/*
 * Starts Meta's SDK and passes events on to it.
 */
import { AppEventsLogger, Settings } from "react-native-fbsdk-next";

import type { Meta } from "../types";

export const meta: Meta = {
  start(appId, clientToken) {
    // The ID and the token have to be in place before `initializeSDK`.
    Settings.setAppID(appId);
    Settings.setClientToken(clientToken);
    Settings.initializeSDK();
    Settings.setAutoLogAppEventsEnabled(true);
  },
  logEvent(name, params = {}, value) {
    // The SDK takes a value ahead of the parameters. A value of 0 is still passed on.
    if (value === undefined) AppEventsLogger.logEvent(name, params);
    else AppEventsLogger.logEvent(name, value, params);
  },
  flush: () => AppEventsLogger.flush(),
};
