/*
 * Starts the payment of an older appointment and keeps the message that comes back if it fails.
 * `payNow` clears the last message and opens the gateway; `onGoBack` may set a new one, which the
 * effect removes after 25 seconds.
 */
import { useNavigation } from "@react-navigation/native";
import { useEffect, useState } from "react";

import { factsOf, type OlderAppointment } from "./olderAppointment";
import { openPayment } from "./openPayment";

const FAILURE_SHOWN_FOR_MS = 25_000;

/** "Pay Now" of the older screens. `failure` is what the gateway last reported, for a while. */
export function usePayNow() {
  const navigation = useNavigation();
  const [failure, setFailure] = useState<string>();
  const hasFailure = failure !== undefined;

  // Depends on whether there is a failure, not on its text, so a message that directly replaces
  // another does not restart the timer. The cleanup stops the timer when the failure is cleared
  // early or the screen unmounts.
  useEffect(() => {
    if (!hasFailure) return undefined;
    const timer = setTimeout(() => setFailure(undefined), FAILURE_SHOWN_FOR_MS);
    return () => clearTimeout(timer);
  }, [hasFailure]);

  function payNow(record: OlderAppointment, primarySpecialty: string) {
    const { id, doctorName, patientName } = factsOf(record);
    const { doc_id, hospital_id, hospital_name, is_video_consultation } = record;
    // These fields go into both `booking` and `apptObj`, so the two describe the doctor in the
    // same way.
    const doctor = { doc_name: doctorName, primarySpecialty, speciality: record.primary_specialty_id };
    const booking = { ...doctor, doc_id, hospital_id, hospital_name, video_consultation: is_video_consultation };
    // An earlier failure must not stand beside the outcome of this try.
    setFailure(undefined);
    openPayment(
      { navigation },
      {
        start: record.start,
        booking,
        apptObj: {
          ...doctor,
          AppoId: id,
          patient_id: record.patient_id ?? "",
          patient_name: patientName,
          worker: doc_id,
        },
        discountInfo: record.is_discounted_appointment ? record.discount_info : undefined,
        paymentUrl: record.payment_url,
        // Coming back with an empty or missing message leaves `failure` unset, as `payNow` has
        // already cleared it.
        onGoBack(message) {
          if (message) setFailure(message);
        },
      },
    );
  }

  return { payNow, failure };
}
