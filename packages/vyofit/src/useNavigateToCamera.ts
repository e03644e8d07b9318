import { useAction } from "@foundation/loading/useAction";

import { allowCamera } from "./meals/camera/allowCamera";
import { FitScreenViewCategories, logScreenView } from "./shared-core/analytics";
import { useFitNavigation } from "./shared-core/navigation/fitParams";

/** Opens the meal camera once it is allowed, on top of the module's stack unless the caller says how. */
export function useNavigateToCamera(openCamera?: () => void) {
  const navigation = useFitNavigation();

  async function open() {
    if (!(await allowCamera())) return;
    logScreenView("Is everything clear?", FitScreenViewCategories.Fit.IMAGE_CAPTURED_SCREEN, "Fit Home");
    if (openCamera) openCamera();
    else navigation.navigate("Camera");
  }

  const { run: navigateToCamera } = useAction(open);

  return { navigateToCamera };
}
