import { ask } from "@/services/device/alerts";

/** Asks a patient whose paid call still waits for a doctor. */
export const wantsAnotherCall = () =>
  ask({
    title: "Pay again?",
    message: "You have already paid for a call, and can join it from Home.",
    no: "Not now",
    yes: "Pay again",
    cancelable: true,
  });
