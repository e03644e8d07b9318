import { pause } from "@foundation/timing/pause";
import { showAlert } from "@platform/alerts";
import { log } from "@platform/log";
import { checkPermission, openAppSettings, requestPermission } from "@platform/permissions";

import { showErrorToast } from "../../shared-core/toasts/toastManager";

/** The camera cannot be opened while the permission's dialog is still going away. */
const DIALOG_EXIT_MS = 400;

async function askForCamera() {
  if ((await checkPermission("camera")) === "granted") return true;
  if ((await requestPermission("camera")) === "granted") {
    await pause(DIALOG_EXIT_MS);
    return true;
  }
  showAlert({
    title: "Permission Required",
    message: "Camera permission is required to scan Meal. Please enable it in settings.",
    buttons: [
      { text: "Cancel", style: "cancel" },
      { text: "Open Settings", onPress: () => void openAppSettings() },
    ],
  });
  return false;
}

/** Whether the meal camera may be used. A user who has not said yet is asked, and told why it may not. */
export const allowCamera = () =>
  askForCamera().catch((failure: unknown) => {
    log.error("Could not open the meal camera", failure);
    showErrorToast("Failed to access camera. Please try again.");
    return false;
  });
