import { useEffect, useEffectEvent, useRef, useState } from "react";
import { AppState } from "react-native";

import { useOnMount } from "@foundation/hooks/useOnMount";
import { useRefocus } from "@foundation/screen/useRefocus";
import { showAlert } from "@platform/alerts";
import { log } from "@platform/log";
import { checkPermission, openAppSettings, requestPermission } from "@platform/permissions";
import type { PermissionStatus } from "@platform/permissions/types";

export type CallPermissionStatus = Record<"camera" | "microphone", PermissionStatus>;

const PAIR = ["microphone", "camera"] as const;
const DENIED: CallPermissionStatus = { camera: "denied", microphone: "denied" };

const areGranted = (status: CallPermissionStatus | undefined) => PAIR.every((name) => status?.[name] === "granted");
const isBlocked = (status: CallPermissionStatus) => PAIR.some((name) => status[name] === "blocked");

/** Android tells that a permission is blocked only when asked, so a reading keeps what an earlier answer said. */
async function read(known: CallPermissionStatus | undefined) {
  const status = { ...DENIED };
  for (const name of PAIR) {
    const reading = await checkPermission(name);
    status[name] = reading === "denied" && known?.[name] === "blocked" ? "blocked" : reading;
  }
  return status;
}

async function askForMissing() {
  const status = await read(undefined);
  if (isBlocked(status)) return status;
  for (const name of PAIR) if (status[name] !== "granted") status[name] = await requestPermission(name);
  return status;
}

function deniedAfter(error: unknown) {
  log.error("Error checking permissions:", error);
  return DENIED;
}

function openSettings() {
  openAppSettings().catch((error: unknown) => log.error("Error opening settings:", error));
}

/** The camera and the microphone of a consultation, asked for at once. A screen calls this once and hands it down. */
export function useVideoConsultationPermissions() {
  const [permissionStatus, setStatus] = useState<CallPermissionStatus>();
  const asking = useRef<Promise<CallPermissionStatus>>(undefined);

  async function requestPermissions() {
    const status = await (asking.current ?? (asking.current = askForMissing().catch(deniedAfter)));
    asking.current = undefined;
    setStatus(status);
    return status;
  }

  function checkPermissions() {
    // The system's prompt also takes the app to the background and back.
    if (!asking.current) void read(permissionStatus).catch(deniedAfter).then(setStatus);
  }

  async function ensurePermissionsBeforeAction(action: () => void, actionName = "this action") {
    const status = await requestPermissions();
    if (areGranted(status)) return action();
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
  useRefocus(checkPermissions);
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
