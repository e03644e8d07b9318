import { ask } from "@/services/device/alerts";

const WHAT_IS_KNOWN = {
  waits: "You have already paid for a call, and can join it from Home.",
  mayWait:
    "We could not check whether a call that you have paid for still waits. If it does, you can join it from Home.",
  mayBePaid: "We did not hear whether your last payment went through. If it did, you can join your call from Home.",
};

export type KnownCall = keyof typeof WHAT_IS_KNOWN;

/** Asks a patient whose paid call still waits for a doctor, as far as the app can tell. */
export const wantsAnotherCall = (known: KnownCall) =>
  ask({
    title: "Pay again?",
    message: WHAT_IS_KNOWN[known],
    no: "Not now",
    yes: "Pay again",
    cancelable: true,
  });
