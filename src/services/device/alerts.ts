import { showAlert as showSystemAlert } from "@platform/alerts";
import { openAppSettings } from "@platform/permissions";

export const showAlertWithTitleMessageOnly = (title: string, message: string) =>
  showSystemAlert({ title, message, buttons: [{ text: "OK" }], cancelable: true });

/** Offers one action beside "CANCEL". */
export const showAlert = (title: string, message: string, actionText: string, action: () => void) =>
  showSystemAlert({
    title,
    message,
    buttons: [
      { text: "CANCEL", style: "cancel" },
      { text: actionText, onPress: action },
    ],
    cancelable: true,
  });

export const androidLocationServiceDisabled = () =>
  showAlertWithTitleMessageOnly(
    "Location Services Disabled",
    "heliva needs access to your location. Please turn on your location services to use this feature.",
  );

export const androidNeverAskAgainDialog = () =>
  showAlert(
    "Permission required",
    'To use this feature please allow "heliva" to use your Location from your app settings',
    "OPEN SETTINGS",
    () => void openAppSettings(),
  );
