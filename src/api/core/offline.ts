import { showAlert } from "@platform/alerts";

import { LegacyOfflineError } from "./failures";

const ALERT_WINDOW_MS = 500;

function showConnectionAlert(button: string, onClose?: () => void) {
  showAlert({
    title: "Connection error",
    message: "Looks like you are not connected to the internet. Please check your connection and try again",
    buttons: [{ text: button, onPress: onClose }],
    cancelable: true,
    onDismiss: onClose,
  });
}

let toldAt = -Infinity;

/** Tells of a request that has failed. Those of a screen fail together, and Android would lay their alerts one upon another. */
export function tellOfNoConnection() {
  if (Math.abs(Date.now() - toldAt) < ALERT_WINDOW_MS) return;
  toldAt = Date.now();
  showConnectionAlert("OK");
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
