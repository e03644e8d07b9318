import type { Subscribe } from "../emitter";

export interface Sms {
  /** Offers the phone's own numbers. Fails when there is none or the user picks none. */
  requestPhoneNumberHint: () => Promise<string>;
  /** Has the system watch for the next message that is meant for this app. */
  startSmsRetriever: () => Promise<void>;
  /** The text of a retrieved message, or the retriever's time-out notice. */
  onSms: Subscribe<string>;
}
