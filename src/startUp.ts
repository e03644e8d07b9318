import { LogBox } from "react-native";

import { receiveInBackground } from "@/Router/push/arrivingPushes";
import { onEvent } from "@/Router/push/notificationEvents";
import { currentUser, store } from "@/state/store";
import { ga4 } from "@platform/analytics/ga4";
import { crashReports } from "@platform/crashReports";
import { deviceInfo } from "@platform/deviceInfo";
import { loadFonts } from "@platform/fonts";
import { log } from "@platform/log";
import { notifications } from "@platform/notifications";
import { push } from "@platform/push";
import { settings } from "@platform/settings";
import { vyoFit } from "@vyofit/vyoFit";

/** Crash reports name whoever is signed in at the time: their service would go on with the last user it was told of. */
function tagCrashReports() {
  let tagged = currentUser();
  store.subscribe(() => {
    const user = currentUser();
    if (user === tagged) return;
    tagged = user;
    crashReports.setUser(user.ID ? { id: String(user.ID), name: user.name, email: "" } : {});
  });
}

/** What must exist before any screen. Android also runs this without a window, to deliver a push. */
export function startUp() {
  LogBox.ignoreAllLogs();
  loadFonts();
  crashReports.start();
  notifications.setBackgroundHandler(onEvent);
  ga4.setCollectionEnabled(true).catch(log.warn);
  tagCrashReports();
  push.setBackgroundHandler(receiveInBackground);
}

export function initSDKAndApp() {
  vyoFit.initSDK({
    apiKey: settings.VYOFIT_X_API_KEY,
    environment: settings.VYOFIT_ENVIRONMENT,
    appName: "heliva-rn",
    appVersion: deviceInfo.appVersion,
  });
  log.debug("Fitness environment:", vyoFit.getState().environment);

  notifications.registerForegroundService(({ title }) => {
    log.debug("[Foreground] Service started:", title);
    // The service lasts until the code that posted its notification stops it.
    return new Promise(() => undefined);
  });
}
