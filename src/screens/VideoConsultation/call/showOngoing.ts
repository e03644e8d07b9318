import { AppState } from "react-native";

import { log } from "@platform/log";
import { notifications } from "@platform/notifications";
import { claimForegroundService, type ServiceClaim } from "@platform/notifications/foregroundService";
import type { LocalNotification } from "@platform/notifications/types";

import { cancelOngoingNotification } from "./endCall";
import type { Media } from "./roomState";

/** Both call screens post under one id, and the newer notification has the say. */
let newest: Promise<LocalNotification> | undefined;

/** What Android takes from an app that is left, unless a service goes on using it. */
const usesOf = ({ video, audio }: Media) => [
  ...(video ? ["camera" as const] : []),
  ...(audio ? ["microphone" as const] : []),
];

/**
 * Shows an ongoing-call notification once it is built. While the app is left, it lets the call go on using the camera and the
 * microphone, if they are `allowed`. Gives a function that takes it away, even if it has yet to show.
 */
export function showOngoing(building: Promise<LocalNotification>, allowed: Media) {
  newest = building;
  const foregroundServiceTypes = usesOf(allowed);
  let isWanted = true;
  let service: ServiceClaim | undefined;

  async function show() {
    const notification = await building;
    if (!isWanted || service) return;
    // Only an app in front may start such a service.
    if (foregroundServiceTypes.length > 0 && AppState.currentState !== "background") service = claimForegroundService();
    const asService = service?.isFirst && { asForegroundService: true, foregroundServiceTypes };
    await notifications.display({ ...notification, ...asService });
    if (service && !service.isFirst) await notifications.extendForegroundService(foregroundServiceTypes);
    // Posting waits for the doctor's picture, so the call may have ended meanwhile.
    if (!isWanted && newest === building) await cancelOngoingNotification();
  }

  const post = () => show().catch((error: unknown) => log.error("Error showing foreground notification:", error));
  let shown = post();

  // If the call began while the patient was in another app, the service can only start when they return.
  const returns = AppState.addEventListener("change", (state) => {
    if (state === "active" && foregroundServiceTypes.length > 0) shown = shown.then(post);
  });

  return () => {
    isWanted = false;
    returns.remove();
    void cancelOngoingNotification();
    // Were it stopped before it has started, the service would stay for good.
    void shown.then(() => service?.release());
  };
}
