import { areGranted, askForMissing, isBlocked } from "@/widgets/calls/callPermissions";
import { log } from "@platform/log";
import { openAppSettings } from "@platform/permissions";

/** Whether the call may use the microphone and the camera. What only the settings can allow opens them. */
export async function requestAudioVideoPermission() {
  try {
    const status = await askForMissing();
    if (isBlocked(status)) await openAppSettings().catch(() => log.warn("Cannot open settings"));
    return areGranted(status);
  } catch (error) {
    log.error("Permission error:", error);
    return false;
  }
}
