import { DeviceEventEmitter } from "react-native";

/** Meant for the module's navigator, which can only hear it once the Fit tab has been shown. */
const OPEN_MEAL_CAMERA = "VYOFIT_OPEN_MEAL_CAMERA";

const navigateToCamera = () => DeviceEventEmitter.emit(OPEN_MEAL_CAMERA);

/** The host's shortcut to the meal camera. The module has no screens yet, so nothing answers it. */
export const useNavigateToCamera = () => ({ navigateToCamera });
