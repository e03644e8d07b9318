/*
 * Fetches the remote configuration once after mounting and starts a forced update or, at most
 * every so often, an optional one, without waiting for how it ends. The configuration of a forced
 * one goes into state and, a second later, into the value that callers draw the dialog from.
 * Status reports of the update become analytics events. Callers also get the function that starts
 * an update, to run it themselves.
 */
import { useEffect, useState } from "react";

import { HVBaseComponent } from "@/components/HVBaseComponent";
import { AnalyticsManager } from "@/services/analytics/AnalyticsManager";
import { FirebaseEventNames } from "@/services/analytics/FirebaseEventNames";
import { checkVisibility, storeTimestampForSoftUpdate } from "@/services/startUp/bannerThrottle";
import { isUpdateAvailable, startUpdate } from "@platform/appUpdates";
import type { UpdateStatus } from "@platform/appUpdates/types";
import { deviceInfo } from "@platform/deviceInfo";
import { log } from "@platform/log";
import { fetchRemoteConfig } from "@platform/remoteConfig";

export interface ForceUpdateConfig {
  /** The dialog shows while this is true. */
  value: boolean;
  heading: string;
  text: string;
}

const NOT_FORCED: ForceUpdateConfig = { value: false, heading: "", text: "" };
const LAST_OFFER_KEY = "soft_update_app_banner";
const HOURS_BETWEEN_OFFERS = 48;
const MIN_FETCH_INTERVAL_MS = 3000;
const DIALOG_DELAY_MS = 1000;

/**
 * Typed by UpdateStatus, so a new status does not compile until it has an event name here.
 */
const EVENTS: Record<UpdateStatus, string> = {
  downloading: "APP_UPDATE_INPROGRESS",
  downloaded: FirebaseEventNames.App_UPDATED,
  failed: "APP_UPDATE_FAILED",
  cancelled: "APP_UPDATE_CANCELED",
};

async function checkForUpdate(force_update: boolean) {
  function onStatus(status: UpdateStatus) {
    if (status === "failed") HVBaseComponent.renderErrorToast("Update Failed");
    AnalyticsManager.logFirebaseEvent(EVENTS[status], {
      show_update_banner: true,
      force_update,
      "x-app-version": deviceInfo.appVersion,
    });
  }

  // Errors end in this function, which is why offerUpdate can start it with `void` and leave no
  // unhandled rejection.
  try {
    if (await isUpdateAvailable()) await startUpdate(force_update ? "immediate" : "flexible", onStatus);
  } catch (error) {
    if (error instanceof Error) HVBaseComponent.renderErrorToast(error.message);
    log.error("Error checking for update:", error);
  }
}

/** Starts whichever update the remote configuration asks for, and gives the dialog of a forced one. */
async function offerUpdate() {
  const remote = await fetchRemoteConfig(MIN_FETCH_INTERVAL_MS);
  const config: ForceUpdateConfig = JSON.parse(remote.getString("force_update"));
  if (!remote.getBoolean("show_update_banner")) return undefined;

  if (config.value) {
    void checkForUpdate(true);
    return config;
  }
  // A forced update has returned by now, so it neither consults nor renews this timestamp.
  if (await checkVisibility(LAST_OFFER_KEY, HOURS_BETWEEN_OFFERS)) {
    void checkForUpdate(false);
    await storeTimestampForSoftUpdate(LAST_OFFER_KEY);
  }
  return undefined;
}

export function useInAppUpdate() {
  const [forced, setForced] = useState<ForceUpdateConfig>();
  const [forceUpdate, setForceUpdate] = useState(NOT_FORCED);

  useEffect(() => {
    // A failed fetch or unparsable JSON is logged, and `forced` stays undefined, so no dialog
    // shows.
    offerUpdate().then(setForced, (error: unknown) => log.error("Error fetching remote config:", error));
  }, []);

  useEffect(() => {
    if (!forced) return undefined;
    const timer = setTimeout(() => setForceUpdate(forced), DIALOG_DELAY_MS);
    // Unmounting within the delay cancels the timer, so no state is set afterwards.
    return () => clearTimeout(timer);
  }, [forced]);

  return { forceUpdate, checkForUpdate };
}
