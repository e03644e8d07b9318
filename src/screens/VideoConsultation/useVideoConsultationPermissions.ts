/*
 * Keeps one status for both call permissions and guards actions that need them. It asks on mount,
 * and reads again without asking when the screen is uncovered or the app becomes active. Requests
 * made at the same time share one promise, so the system is not asked twice.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { AppState } from "react-native";

import {
  areGranted,
  askForMissing,
  type CallPermissionStatus,
  forMicrophoneAndCamera,
  isBlocked,
} from "@/widgets/calls/callPermissions";
import { useOnMount } from "@foundation/hooks/useOnMount";
import { useOnUncovered } from "@foundation/screen/useOnUncovered";
import { showAlert } from "@platform/alerts";
import { log } from "@platform/log";
import { checkPermission, openAppSettings } from "@platform/permissions";

/**
 * Stands in when a reading fails: not granted, so nothing goes ahead, and not blocked, so nobody
 * is sent to the settings.
 */
const DENIED: CallPermissionStatus = { camera: "denied", microphone: "denied" };

/** Android tells that a permission is blocked only when asked, so a reading keeps what an earlier answer said. */
const read = (known: CallPermissionStatus | undefined) =>
  forMicrophoneAndCamera(async (name) => {
    // A known "blocked" outlives a reading of "denied", but a reading of "granted" replaces it, as
    // after a visit to the settings.
    const reading = await checkPermission(name);
    return reading === "denied" && known?.[name] === "blocked" ? "blocked" : reading;
  }).catch((error: unknown) => {
    log.error("Error checking permissions:", error);
    return DENIED;
  });

const ask = () =>
  askForMissing().catch((error: unknown) => {
    log.error("Error requesting permissions:", error);
    return read(undefined);
  });

function openSettings() {
  openAppSettings().catch((error: unknown) => log.error("Error opening settings:", error));
}

/** The camera and the microphone of a consultation, asked for at once. A screen calls this once and hands it down. */
export function useVideoConsultationPermissions() {
  const [permissionStatus, setStatus] = useState<CallPermissionStatus>();
  // Holds the request in progress; a ref, since callers must see it at once and not after a
  // render.
  const asking = useRef<Promise<CallPermissionStatus>>(undefined);

  async function requestPermissions() {
    const status = await (asking.current ?? (asking.current = ask()));
    asking.current = undefined;
    setStatus(status);
    return status;
  }

  function checkPermissions() {
    // The system's prompt also takes the app to the background and back.
    if (!asking.current) void read(permissionStatus).then(setStatus);
  }

  async function ensurePermissionsBeforeAction(action: () => void, actionName = "this action") {
    const status = await requestPermissions();
    if (areGranted(status)) return action();
    // A plain refusal ends quietly, as the patient has just answered and can be asked again. Only
    // a block needs the settings.
    if (!isBlocked(status)) return;
    showAlert({
      title: "Permission Required",
      message: `Camera and microphone permissions are required for ${actionName}. Please enable them in Settings.`,
      buttons: [
        { text: "Cancel", style: "cancel" },
        { text: "Open Settings", onPress: openSettings },
      ],
    });
  }

  useOnMount(() => void requestPermissions());
  useOnUncovered(checkPermissions);
  // The listener is added once, yet must read the latest `permissionStatus` to keep a known block.
  const onReturn = useEffectEvent(checkPermissions);
  useEffect(() => {
    const subscription = AppState.addEventListener("change", (state) => state === "active" && onReturn());
    return () => subscription.remove();
  }, []);

  return {
    permissionStatus,
    hasAllPermissions: areGranted(permissionStatus),
    requestPermissions,
    openAppSettings: openSettings,
    ensurePermissionsBeforeAction,
  };
}

export type CallPermissions = ReturnType<typeof useVideoConsultationPermissions>;
