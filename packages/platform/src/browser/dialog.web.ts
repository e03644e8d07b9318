/*
 * Builds modal dialogs for alerts and choices, and keeps their cancel functions on a stack that
 * the back key reads. A button, the back key, a press outside and the returned function all end in
 * the same `close`, which removes the dialog before it runs a callback.
 */
import type { AlertOptions } from "../alerts/types";
import { addStyles, button, element } from "./dom.web";

addStyles(`
  .system-dialog { width: min(320px, 100vw - 48px); padding: 0; border: 0; border-radius: 24px; outline: 0;
    color: #1c1b1f; background: #fff; font: 14px/20px Roboto, system-ui, sans-serif; box-shadow: 0 12px 32px #0004; }
  .system-dialog::backdrop { background: #0007; }
  .system-dialog > div { display: grid; gap: 12px; padding: 24px 24px 12px; overflow-wrap: anywhere; }
  .system-dialog h2 { margin: 0; font-size: 19px; line-height: 26px; font-weight: 500; }
  .system-dialog p { margin: 0; color: #49454f; white-space: pre-line; }
  .system-dialog .actions { display: flex; flex-wrap: wrap; justify-content: flex-end; margin-right: -12px; }
  .system-dialog button { min-width: 56px; min-height: 44px; padding: 0 12px; border: 0; border-radius: 22px;
    color: #0b57d0; background: none; font: inherit; font-weight: 600; cursor: pointer; }
  .system-dialog button:hover { background: #0b57d014; }
  .system-dialog.stacked h2 { text-align: center; font-size: 17px; line-height: 24px; }
  .system-dialog.stacked .actions { flex-direction: column; gap: 4px; margin: 4px 0 12px; }
  .system-dialog.stacked button { min-height: 48px; border-radius: 12px; color: #041e49; background: #d3e3fd; }
`);

interface DialogOptions extends AlertOptions {
  /** Full-width choices, as in Android's permission prompts. */
  stacked?: boolean;
}

/**
 * One `cancel` for each open dialog, the topmost last.
 */
const backActions: (() => void)[] = [];

/** Gives the back key to the topmost dialog. False when none is open. */
export function backInDialog() {
  // A dialog that is not cancelable stays open but still uses up the press, so nothing beneath it
  // reacts.
  const action = backActions.at(-1);
  action?.();
  return action !== undefined;
}

/** Opens an Android-like dialog above everything else. Returns the function that dismisses it. */
export function openDialog({ title, message, buttons = [], cancelable, onDismiss, stacked }: DialogOptions) {
  function close(then?: () => void) {
    // Lets only the first way out count: dismissing after a button was pressed does not call
    // `onDismiss`.
    if (!dialog.isConnected) return;
    // Looked up rather than popped, as a dialog beneath another can be dismissed first.
    backActions.splice(backActions.indexOf(cancel), 1);
    dialog.close();
    dialog.remove();
    // Comes last, so that a callback can open a dialog of its own with this one off the stack.
    then?.();
  }

  // `cancelable` limits the back key and presses outside, not the function that `openDialog`
  // returns.
  function cancel() {
    if (cancelable) close(onDismiss);
  }

  const actions = buttons.map(({ text, onPress }) => button(text, () => close(onPress)));
  const dialog = element(
    "dialog",
    {
      className: stacked ? "system-dialog stacked" : "system-dialog",
      role: "alertdialog",
      ariaLabel: title || message,
      tabIndex: -1,
      // The inner div fills the dialog, which has no padding, so a press on the dialog itself came
      // from the backdrop.
      onclick: (event) => event.target === dialog && cancel(),
    },
    element(
      "div",
      {},
      title && element("h2", {}, title),
      message && element("p", {}, message),
      element("div", { className: "actions" }, ...actions),
    ),
  );

  backActions.push(cancel);
  document.body.append(dialog);
  // Throws unless the dialog is already in the page.
  dialog.showModal();
  // Moves the focus from the first button to the dialog, so that a stray Enter chooses nothing.
  dialog.focus();
  return () => close(onDismiss);
}

/** Asks the phone's owner to choose. Gives nothing when they back out. */
export const choose = (options: Pick<DialogOptions, "title" | "stacked">, choices: string[]) =>
  new Promise<string | undefined>((resolve) => {
    // Resolves with the text, so two equal choices could not be told apart.
    const buttons = choices.map((text) => ({ text, onPress: () => resolve(text) }));
    openDialog({ ...options, buttons, cancelable: true, onDismiss: () => resolve(undefined) });
  });
