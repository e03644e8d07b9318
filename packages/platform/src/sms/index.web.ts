/*
 * Plays a phone's messages in the browser: an sms event from the sandbox's device shows a notice
 * at once, and after a delay its text may also go to the subscribers of onSms. That hand-over
 * needs startSmsRetriever to have been called before the delay ends, and one call covers one
 * message.
 */
import { showNotice } from "../browser/banner.web";
import { choose } from "../browser/dialog.web";
import { createEmitter } from "../emitter";
import { deviceEvents, deviceSettings } from "../sandbox/device";
import type { Sms } from "./types";

/** The time a message takes to arrive, in which the screen that waits for it has opened. */
const DELIVERY_MS = 1000;
const VOICE_CODE_LENGTH = 4;

const retrieved = createEmitter<string>();
let watching = false;
let shown: { code: string; hide: () => void } | undefined;

// Once its code has been typed, the message has done its job.
document.addEventListener(
  "input",
  ({ target }) => {
    if (target instanceof HTMLInputElement && target.value === shown?.code) shown.hide();
  },
  true,
);

deviceEvents(({ sms }) => sms)(({ code }) => {
  const text = `${code} is your Heliva verification code.`;
  const byCall = code.length === VOICE_CODE_LENGTH;
  const hide = showNotice({ from: byCall ? "Voice call" : "Messages", text, ms: 30_000 });
  shown = { code, hide };

  setTimeout(async () => {
    // Checked after the delay, so that a retriever started within that second still gets the
    // message. A code of four characters counts as a call and is only shown.
    if (byCall || !watching || !(await deviceSettings()).smsRetriever) return;
    watching = false;
    hide();
    retrieved.emit(text);
  }, DELIVERY_MS);
});

export const { requestPhoneNumberHint, startSmsRetriever, onSms }: Sms = {
  async requestPhoneNumberHint() {
    const { smsHint } = await deviceSettings();
    if (!smsHint) throw new Error("No phone number is available.");
    const choice = await choose({ title: "Choose a phone number", stacked: true }, [smsHint, "None of the above"]);
    if (choice !== smsHint) throw new Error("No phone number was picked.");
    return smsHint;
  },
  async startSmsRetriever() {
    watching = true;
  },
  onSms: retrieved.subscribe,
};
