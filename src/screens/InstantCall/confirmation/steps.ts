/*
 * Names the steps of an instant call in their order and logs a view for each.
 */
import { ScreenViewCategories } from "@/services/analytics/eventTypes";

import { confirmationEvents } from "../instantEvents";

const { INSTANT_APPOINTMENT, PAYMENT_INSTANT, INSTANT_CALL } = ScreenViewCategories.INSTANT_DOCTOR;

/**
 * The order here is the order on screen, and the Step type is derived from these keys.
 */
export const STEPS = [
  { key: "appointment", label: "Appointment" },
  { key: "payment", label: "Payment" },
  { key: "permission", label: "Instant Call" },
] as const;

export type Step = (typeof STEPS)[number]["key"];

/**
 * The fee is sent only with the permission step; the others ignore it.
 */
export function logStepView(step: Step, fee = 0) {
  if (step === "appointment") confirmationEvents.view(INSTANT_APPOINTMENT, "Instant Doctor Item");
  else if (step === "payment") confirmationEvents.view(PAYMENT_INSTANT, "Confirm Instant");
  else confirmationEvents.view(INSTANT_CALL, PAYMENT_INSTANT, { fee });
}
