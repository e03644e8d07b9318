/*
 * Offers to reschedule an appointment for as long as canReschedule allows it. A press logs the
 * click and then hands the appointment to the rebooking hook.
 */
import { Button } from "@/components/buttons/Button";
import type { AppointmentDetailRecord } from "@/model/appointment";

import { rebookingObjectOf } from "../shared/olderAppointment";
import { useRebooking } from "../shared/useRebooking";
import { logClick } from "./analytics";
import { canReschedule } from "./detailRules";

export function RescheduleButton({ appointment, now }: { appointment: AppointmentDetailRecord; now: number }) {
  const { reschedule } = useRebooking();

  function onReschedule() {
    logClick("Reschedule Appointment");
    // The record is copied with its id repeated as AppoId, so the original stays as it was.
    reschedule({
      appointment: { ...appointment, AppoId: appointment.appt_id },
      bookingObj: rebookingObjectOf(appointment),
      coveredByFitPlan: appointment.covered_by_fit_plan,
      source: "Appointment Detail",
    });
  }

  // When rescheduling is not allowed this is false, which React draws as nothing.
  return (
    canReschedule(appointment, now) && (
      <Button look="navyOutlined" size="medium" onPress={onReschedule}>
        Reschedule Appointment
      </Button>
    )
  );
}
