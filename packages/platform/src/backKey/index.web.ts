import "../browser/launchAddress.web";
import { backInDialog, openDialog } from "../browser/dialog.web";
import { deviceEvents } from "../sandbox/device";
import type { BackKey, BackKeyHandler } from "./types";

let handlers: BackKeyHandler[] = [];

/** A `Modal` is drawn outside the app's root and closes itself on an Escape that reaches the document. */
function backInModal() {
  if (!document.querySelector('body > :not(#root) [aria-modal="true"]')) return false;
  document.dispatchEvent(new KeyboardEvent("keyup", { key: "Escape" }));
  return true;
}

const pressBack = () => backInDialog() || backInModal() || handlers.some((handler) => handler());

function takeEscape(event: KeyboardEvent) {
  if (event.key !== "Escape" || !event.isTrusted) return;
  event.preventDefault();
  event.stopPropagation();
  if (event.type === "keyup") pressBack();
}

window.addEventListener("keydown", takeEscape, true);
window.addEventListener("keyup", takeEscape, true);

deviceEvents(({ back }) => back)(pressBack);

// A spare history entry turns the browser's Back into an event, instead of leaving the page.
const addSpareEntry = () => history.pushState("spare", "");
if (history.state !== "spare") addSpareEntry();
window.addEventListener("popstate", () => {
  if (history.state === "spare") return;
  addSpareEntry();
  pressBack();
});

export const { onBackKey, exitApp }: BackKey = {
  onBackKey(handler) {
    handlers = [handler, ...handlers];
    return () => {
      handlers = handlers.filter((other) => other !== handler);
    };
  },
  exitApp() {
    openDialog({
      title: "Heliva has closed",
      buttons: [{ text: "Open again", onPress: () => location.replace("/") }],
    });
  },
};
