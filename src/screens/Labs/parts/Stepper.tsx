/*
 * Shows how far the patient has come in the lab checkout, as a position in a fixed list of steps.
 */
import { StepIndicator } from "@/widgets/checkout/StepIndicator";

const STEPPER_STEPS = { tests: "Test selected", preference: "Preference", payment: "Payment" };

export function Stepper({ current }: { current: keyof typeof STEPPER_STEPS }) {
  // Labels and position both follow the key order above, so "payment" gives 2, counted from 0.
  return <StepIndicator labels={Object.values(STEPPER_STEPS)} current={Object.keys(STEPPER_STEPS).indexOf(current)} />;
}
