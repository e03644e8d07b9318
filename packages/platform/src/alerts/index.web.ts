import { openDialog } from "../browser/dialog.web";
import type { ShowAlert } from "./types";

let dismissShown: (() => void) | undefined;

/** As on Android, a new alert takes the place of the one on show. */
export const showAlert: ShowAlert = ({ buttons, ...options }) => {
  dismissShown?.();
  dismissShown = openDialog({ ...options, buttons: buttons?.length ? buttons : [{ text: "OK" }] });
};
