/*
 * Success toasts for a new or moved booking; an undefined isComplete counts as still being
 * processed.
 */
import { HVBaseComponent } from "@/components/HVBaseComponent";

export const tellBooked = (isComplete: boolean | undefined) =>
  HVBaseComponent.renderSuccessToast(
    isComplete ? "Appointment created successfully" : "Appointment is being processed",
  );

export const tellRescheduled = () => HVBaseComponent.renderSuccessToast("Your Appointment has been rescheduled");
