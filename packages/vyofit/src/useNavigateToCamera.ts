import { useAction } from "@foundation/loading/useAction";
import { pause } from "@foundation/timing/pause";
import { showAlert } from "@platform/alerts";
import { log } from "@platform/log";
import { checkPermission, openAppSettings, requestPermission } from "@platform/permissions";

import { FitScreenViewCategories, logScreenView } from "./shared-core/analytics";
import { useFitNavigation } from "./shared-core/navigation/fitParams";
import { showErrorToast } from "./shared-core/toasts/toastManager";

/** The camera cannot be opened while the permission's dialog is still going away. */
const DIALOG_EXIT_MS = 400;

async function allowCamera() {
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

/** Opens the meal camera once it is allowed, on top of the module's stack unless the caller says how. */
export function useNavigateToCamera(openCamera?: () => void) {
  const navigation = useFitNavigation();

  async function open() {
    if (!(await allowCamera())) return;
    logScreenView("Is everything clear?", FitScreenViewCategories.Fit.IMAGE_CAPTURED_SCREEN, "Fit Home");
    if (openCamera) openCamera();
    else navigation.navigate("Camera");
  }

  const { run: navigateToCamera } = useAction(open, {
    onError(failure) {
      log.error("Could not open the meal camera", failure);
      showErrorToast("Failed to access camera. Please try again.");
    },
  });

  return { navigateToCamera };
}
