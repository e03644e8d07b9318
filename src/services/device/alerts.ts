/*
 * Words the app's dialogs and hands them to the platform's alert. Most of them only show a text or
 * run the action they were given, and the caller hears nothing back. A question instead gives a
 * promise of a boolean, which every button and the closing of the dialog settle.
 */
import { showAlert as showSystemAlert } from "@platform/alerts";
import type { AlertOptions } from "@platform/alerts/types";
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

type Question = Pick<AlertOptions, "title" | "message" | "cancelable"> & {
  no: string;
  yes: string;
  /** A third way, which means no as well. */
  instead?: { text: string; onPress: () => void };
};

/** Asks whether the user wants something. Closing the question means no. */
export const ask = ({ no, yes, instead, ...question }: Question) =>
  new Promise<boolean>((answer) => {
    // Shared by the "no" button, the third way and the dismissal. A promise settles once, so a
    // dismissal reported after a button press cannot change the answer.
    const refuse = () => answer(false);
    // The answer comes first, so the asker is not left waiting whatever the other action does.
    function turnElsewhere() {
      refuse();
      instead?.onPress();
    }

    showSystemAlert({
      ...question,
      buttons: [
        { text: no, style: "cancel", onPress: refuse },
        ...(instead ? [{ text: instead.text, onPress: turnElsewhere }] : []),
        { text: yes, onPress: () => answer(true) },
      ],
      onDismiss: refuse,
    });
  });

/**
 * Only informs: the single button leads nowhere, and the user has to turn the service on alone.
 */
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
