import { useNavigation, useNavigationState } from "@react-navigation/native";
import { useEffect, useState } from "react";

import type { SlotInfo } from "@/model/booking";
import type { DoctorSelection } from "@/model/doctor";
import { UserActionTypes } from "@/services/analytics/eventTypes";
import { logGA4AndWebEngageEvent } from "@/services/analytics/logGA4AndWebEngageEvent";
import { useAppDispatch, useAppSelector, useToken } from "@/state/hooks";
import { setDoctorSelection, setSlotInfo } from "@/state/slices/booking";
import { useOnMount } from "@foundation/hooks/useOnMount";

import { logAddToCart, logSlotClick } from "../slotEvents";
import { bookingLabelOf, categoryOf, isAbout, type Visit } from "./visit";

const SCREEN_NAME = "Appointment Calendar Screen";

/** Keeps the store's booking for checkout, and logs the steps that lead there. */
export function useHandOver(visit: Visit, selection: DoctorSelection) {
  const { isReschedule, appointmentId, patientId } = visit;
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const token = useToken();
  const routeBelow = () => navigation.getState()?.routes.at(-2)?.name;

  useOnMount(() => {
    const { doctor, hospital } = selection;
    dispatch(setDoctorSelection(selection));
    logGA4AndWebEngageEvent({
      screenName: SCREEN_NAME,
      category: categoryOf(selection),
      data: {
        source_of_action: routeBelow(),
        profile_id: doctor.worker,
        profile_name: doctor.doc_name,
        hospital_id: hospital.hospital_id,
        hospital_name: hospital.subs_name,
      },
    });
    logAddToCart(hospital);
  });

  // A push or link can open another doctor's calendar over checkout, which must not come back to that doctor.
  const [handedSlot, setHandedSlot] = useState<SlotInfo>();
  const isInCheckout = useNavigationState(({ routes }) => routes.at(-1)?.name === "ConsultationDetails");
  const isDisplaced = useAppSelector(
    ({ booking: { bookingInfo } }) => bookingInfo.slot === handedSlot && !isAbout(bookingInfo, visit),
  );
  useEffect(() => {
    if (isInCheckout && isDisplaced) dispatch(setDoctorSelection(selection));
  }, [isInCheckout, isDisplaced, selection, dispatch]);

  function goToCheckout(slot: SlotInfo, details?: { category: string }) {
    // Stored again with the slot: another calendar may have been open since this one was.
    dispatch(setDoctorSelection(selection));
    dispatch(setSlotInfo(slot));
    setHandedSlot(slot);
    if (token) navigation.navigate("ConsultationDetails", { isReschedule, appointmentId, patientId, ...details });
    else navigation.navigate("Auth", { goSomeWhere: "ConsultationDetails" });
  }

  return {
    bookPressedSlot(slotId: string, slot: SlotInfo) {
      logSlotClick(slotId, SCREEN_NAME);
      goToCheckout(slot);
    },
    bookSelectedSlot(slot: SlotInfo) {
      logGA4AndWebEngageEvent({
        actionName: UserActionTypes.CLICK,
        entityType: "button",
        data: { entity_name: bookingLabelOf(selection), screen_name: SCREEN_NAME, source_of_action: routeBelow() },
      });
      goToCheckout(slot, { category: categoryOf(selection) });
    },
  };
}
