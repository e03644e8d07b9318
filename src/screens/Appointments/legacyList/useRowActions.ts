/*
 * Gathers what can be done with a row of the older appointment list, from opening and paying to
 * rebooking and asking for a prescription. Each action takes the whole row and picks out what the
 * hook or navigation helper behind it needs. The payment's failure and the prescription's busy
 * state are returned beside the actions.
 */
import type { LegacyAppointmentRecord as Row } from "@/model/appointment";
import { NavigateTo, type ScreenContext } from "@/navigation/NavigationHelpers";
import { joinVideoConsultation } from "@/navigation/NavigationService";
import { logGA4AndWebEngageEvent } from "@/services/analytics/logGA4AndWebEngageEvent";

import { usePrescriptionRequest } from "../shared/appointmentChanges";
import { rebookingObjectOf } from "../shared/olderAppointment";
import { usePayNow } from "../shared/usePayNow";
import { useRebooking } from "../shared/useRebooking";

const source = "Appointment Listing";

export function useRowActions(screen: ScreenContext, onChanged: () => void) {
  const { payNow, failure } = usePayNow();
  const { reschedule, bookAgain } = useRebooking();
  // `onChanged` runs only after a prescription request has succeeded. None of the other actions
  // calls it.
  const prescription = usePrescriptionRequest(onChanged);

  const actions = {
    open(row: Row) {
      logGA4AndWebEngageEvent({
        screenName: "Appointment Details",
        category: "Appointment Details",
        data: { source_of_action: "My Appointments" },
      });
      NavigateTo(screen, "AppointmentDetail", { appointmentId: row.AppoId });
    },
    pay: (row: Row) => payNow(row, row.primary_specialty_name),
    join: (row: Row) => joinVideoConsultation(row),
    reschedule: (row: Row) => reschedule({ appointment: row, bookingObj: rebookingObjectOf(row), source }),
    // Later keys win over the spread, so `fee` and `cashless` replace any that rebookingObjectOf
    // gives. Rescheduling passes that object on unchanged.
    bookAgain: (row: Row) =>
      bookAgain({ bookingObj: { ...rebookingObjectOf(row), fee: "", cashless: row.cashless }, source }),
    requestPrescription: (row: Row) => prescription.run(row.AppoId),
  };

  return { actions, paymentFailure: failure, requestingPrescription: prescription.busy };
}
