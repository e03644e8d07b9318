import { showAlert } from "@platform/alerts";

import { LegacyOfflineError } from "./failures";

const ALERT_WINDOW_MS = 500;

export function showConnectionAlert(button: string, onClose?: () => void) {
  showAlert({
    title: "Connection error",
    message: "Looks like you are not connected to the internet. Please check your connection and try again",
    buttons: [{ text: button, onPress: onClose }],
    cancelable: true,
    onDismiss: onClose,
  });
}

let alertClosed: Promise<void> | undefined;

/** Requests that find no connection within one window share an alert, and all fail when it is closed. */
export async function handleNoInternetError(): Promise<never> {
  alertClosed ??= new Promise((resolve) => {
    setTimeout(() => {
      alertClosed = undefined;
      showConnectionAlert("Ok", resolve);
    }, ALERT_WINDOW_MS);
  });
  await alertClosed;
  throw new LegacyOfflineError();
}
