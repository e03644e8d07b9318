/*
 * Reports an instant call to analytics in two stages: two events when the screen mounts, and one
 * booking event when the doctor is first there. Both stages take the fee from the hospital in the
 * booking state, and calls that are not instant log nothing.
 */
import { useEffect, useRef } from "react";

import { readAmount } from "@/model/amount";
import type { VideoConsultationInfo } from "@/model/videoConsultation";
import { ScreenViewCategories, UserActionTypes } from "@/services/analytics/eventTypes";
import { logGA4AndWebEngageEvent } from "@/services/analytics/logGA4AndWebEngageEvent";
import { payableFee } from "@/services/doctors/fees";
import { useAppSelector } from "@/state/hooks";
import { useOnMount } from "@foundation/hooks/useOnMount";

/** The funnel of an instant call: it connects, and counts as booked when the doctor first joins (`answered`). */
export function useInstantCallEvents(isInstant: boolean, answered: VideoConsultationInfo | undefined) {
  const hospital = useAppSelector(({ booking }) => booking.bookingInfo.hospital);
  // With no hospital chosen, or with an amount that cannot be read, the fee is logged as 0.
  const fee = readAmount(payableFee(hospital ?? {})) ?? 0;
  const wasBooked = useRef(false);

  // Runs once, so these events carry the fee as it stood at mount. A later change of hospital
  // shows only in the booking event.
  useOnMount(() => {
    if (!isInstant) return;
    const source_of_action = "Instant Call";
    logGA4AndWebEngageEvent({
      actionName: UserActionTypes.CLICK,
      entityType: "button",
      data: { entity_name: "Continue", screen_name: "Consultation Confirmation", source_of_action },
    });
    logGA4AndWebEngageEvent({
      screenName: ScreenViewCategories.INSTANT_DOCTOR.INSTANT_CALL_CONNECTING_SCREEN,
      category: "Instant Call Success",
      data: { source_of_action, fee },
    });
  });

  useEffect(() => {
    // `answered` turns undefined when the doctor leaves and is set again on a rejoin, and a new
    // fee also reruns this effect. The ref keeps one call from being counted as several bookings.
    if (!isInstant || !answered || wasBooked.current) return;
    wasBooked.current = true;
    logGA4AndWebEngageEvent({
      actionName: UserActionTypes.BOOKED_APPOINTMENT,
      entityType: "appointment",
      data: {
        entity_name: answered.doctor_name,
        booking_type: "Instant",
        screen_name: "instant_call_success_screen",
        source_of_action: answered.primary_specialty_name,
        fee,
        payment_type: "Pay Online",
        hospital_id: hospital?.hospital_id,
        hospital_name: hospital?.subs_name,
        profile_id: answered.doctor_id,
        profile_name: answered.doctor_name,
      },
    });
  }, [isInstant, answered, fee, hospital]);
}
