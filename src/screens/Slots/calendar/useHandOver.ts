/*
 * Stores and logs the doctor selection once on mount, then returns two handlers for booking a
 * slot. Each handler logs its own event and passes the slot to goToCheckout. That writes the
 * selection and the slot to the store, reads the combined booking back and navigates with it.
 */
import { useNavigation } from "@react-navigation/native";

import type { SlotInfo } from "@/model/booking";
import type { DoctorSelection } from "@/model/doctor";
import { UserActionTypes } from "@/services/analytics/eventTypes";
import { logGA4AndWebEngageEvent } from "@/services/analytics/logGA4AndWebEngageEvent";
import { useAppDispatch, useToken } from "@/state/hooks";
import { setDoctorSelection, setSlotInfo } from "@/state/slices/booking";
import { store } from "@/state/store";
import { useOnMount } from "@foundation/hooks/useOnMount";

import { logAddToCart, logSlotClick } from "../slotEvents";
import { bookingLabelOf, categoryOf, type Visit } from "./visit";

const SCREEN_NAME = "Appointment Calendar Screen";

/** Hands the booking to checkout, by way of the sign-in for a guest, and logs the steps that lead there. */
export function useHandOver(visit: Visit, selection: DoctorSelection) {
  const { isReschedule, appointmentId, patientId } = visit;
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const token = useToken();
  // Names the route second from the end of the stack, or undefined when there are fewer than two.
  // It is a function so that the stack is read at the moment of logging.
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

  function goToCheckout(slot: SlotInfo, details?: { category: string }) {
    // Stored again with the slot: another calendar may have been open since this one was.
    dispatch(setDoctorSelection(selection));
    dispatch(setSlotInfo(slot));
    // Read straight from the store, because the dispatches above have already changed it, while a
    // value from a selector hook would still be that of the last render.
    const { bookingInfo: booking } = store.getState().booking;
    const params = { booking, isReschedule, appointmentId, patientId, ...details };
    // With a token the params go directly to ConsultationDetails. A guest's params travel nested
    // in those of Auth, beside the name of the screen to go on to.
    if (token) navigation.navigate("ConsultationDetails", params);
    else navigation.navigate("Auth", { goSomeWhere: "ConsultationDetails", params });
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
      // Only this path adds a category to the params; for a pressed slot, details is undefined and
      // spreads to nothing.
      goToCheckout(slot, { category: categoryOf(selection) });
    },
  };
}
