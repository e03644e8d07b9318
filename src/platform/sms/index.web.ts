/*
 * Plays the phone's text messages in the browser. A code from the simulated device shows as a
 * notice at once, and a second later its text goes to `onSms` listeners, provided that
 * `startSmsRetriever` was called and the device settings allow it.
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

deviceEvents(({ sms }) => sms)(({ code }) => {
  const text = `${code} is your Heliva verification code.`;
  // The length alone decides: a code of 4 characters counts as a voice call, which is shown but
  // never retrieved.
  const byCall = code.length === VOICE_CODE_LENGTH;
  showNotice({ from: byCall ? "Voice call" : "Messages", text, ms: 20_000 });

  setTimeout(async () => {
    // Checked on delivery, so a retriever started within that second still gets the message.
    if (byCall || !watching || !(await deviceSettings()).smsRetriever) return;
    // One start retrieves one message; the next needs another start.
    watching = false;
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
