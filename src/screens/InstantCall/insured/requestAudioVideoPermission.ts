import { log } from "@platform/log";
import { checkPermission, openAppSettings, requestPermission } from "@platform/permissions";

/** Whether the call may use the microphone and the camera. What only the settings can allow opens them. */
export async function requestAudioVideoPermission() {
  try {
    let isAllowed = true;
    for (const permission of ["microphone", "camera"] as const) {
      const known = await checkPermission(permission);
      const status = known === "granted" || known === "blocked" ? known : await requestPermission(permission);
      if (status === "blocked") {
        await openAppSettings().catch(() => log.warn("Cannot open settings"));
        return false;
      }
      isAllowed &&= status === "granted";
    }
    return isAllowed;
  } catch (error) {
    log.error("Permission error:", error);
    return false;
  }
}
