/*
 * Reloads a confirmed appointment and reports it to analytics. There are two reports, the opening
 * of the screen and the booking itself, and refs keep each to one per mount although the load can
 * run again. A successful load also stores the wallet balance it brings.
 */
import { useEffect, useRef } from "react";

import { fetchAppointmentDetail } from "@/api/appointments";
import { toastFailureOr } from "@/components/feedback/toastFailure";
import type { AppointmentDetailRecord } from "@/model/appointment";
import { storeWalletBalance } from "@/services/account/storeWalletBalance";
import { UserActionTypes } from "@/services/analytics/eventTypes";
import { FbEvents } from "@/services/analytics/FbEvents";
import { logGA4AndWebEngageEvent } from "@/services/analytics/logGA4AndWebEngageEvent";
import { useAppDispatch, useToken } from "@/state/hooks";
import { resetBookingInfo } from "@/state/slices/booking";
import { useOnMount } from "@foundation/hooks/useOnMount";
import { useLoad } from "@foundation/loading/useLoad";
import { useOnReturn } from "@foundation/screen/useOnReturn";

import { afterDiscount, amountOf, asPaidOnline, doctorOf, isOnline, isPaid, type Confirmed } from "./confirmationFacts";

const SCREEN_NAME = "Appointment Success";
const SOURCE = "Payment Screen";

const bookingType = (appointment: Confirmed) => (isOnline(appointment) ? "VC" : "OPD");

function logOpening(appointment: Confirmed) {
  // A price or discount on the appointment itself wins over the one in its payment details. The
  // defaults read paid, so it has to be destructured before them.
  const { payment_details: paid, price = paid?.consultation_fee, discount = paid?.discount } = appointment;
  logGA4AndWebEngageEvent({
    screenName: SCREEN_NAME,
    category: `${isOnline(appointment) ? "Online Consultation Appointment" : "In-Person Appointment"} Success`,
    data: { source_of_action: SOURCE, fee: amountOf(appointment) },
  });
  FbEvents.purchase(afterDiscount({ consultation_fee: price, discount }), `appointment ${bookingType(appointment)}`);
}

function logBooked(appointment: AppointmentDetailRecord) {
  logGA4AndWebEngageEvent({
    actionName: UserActionTypes.BOOKED_APPOINTMENT,
    entityType: "appointment",
    data: {
      entity_name: doctorOf(appointment),
      profile_name: doctorOf(appointment),
      booking_type: bookingType(appointment),
      screen_name: SCREEN_NAME,
      source_of_action: SOURCE,
      fee: appointment.fee_after_discount,
      payment_type: isPaid(appointment) ? "Pay Online" : "Pay Cash in Clinic",
      hospital_id: appointment.hospital_id,
      hospital_name: appointment.hospital_name,
      profile_id: appointment.doc_id,
    },
  });
}

/** Reloads the appointment that the screen was handed, and reports the booking. */
export function useConfirmedAppointment(apptObj: Confirmed, paidOnGateway: boolean | undefined) {
  const token = useToken();
  const dispatch = useAppDispatch();
  const { AppoId: id = "" } = apptObj;
  // Without an id or a token nothing is loaded, and the mount hook below reports the opening from
  // the given record at once.
  const enabled = Boolean(id && token);

  // What the screen was handed may be no more than an id, or older than its payment, so the reload is waited for.
  const hasOpened = useRef(false);
  // Called from the mount hook, from a successful load and from a failed one; only the first call
  // logs.
  function open(appointment: Confirmed) {
    if (!hasOpened.current) logOpening(appointment);
    hasOpened.current = true;
  }
  useOnMount(() => enabled || open(apptObj));

  // The effect does nothing but return a cleanup, so the stored booking survives while the screen
  // is open and is reset when it closes. Only a record that arrived already paid does this.
  const clearsBooking = enabled && isPaid(apptObj);
  useEffect(() => (clearsBooking ? () => void dispatch(resetBookingInfo()) : undefined), [clearsBooking, dispatch]);

  const isLogged = useRef(false);
  async function load() {
    // A failed reload still counts as an opening, reported with what was given. The error is
    // thrown on so that useLoad can handle it.
    const reply = await fetchAppointmentDetail(id, token).catch((failure: unknown) => {
      open(apptObj);
      throw failure;
    });
    const appointment = paidOnGateway ? asPaidOnline(reply) : reply;
    // Reloaded fields win, and those that the reply lacks are kept from the given record.
    open({ ...apptObj, ...appointment });
    storeWalletBalance(appointment.wallet_balance, token);
    // Has its own ref because the booking is logged only from a loaded record. If the first load
    // fails, the opening is already logged, and a later load that succeeds still logs the booking.
    if (!isLogged.current) logBooked(appointment);
    isLogged.current = true;
    return appointment;
  }

  const confirmed = useLoad(load, [id, paidOnGateway], {
    enabled,
    onError: toastFailureOr("The booking's details could not be loaded."),
  });
  // Coming back from the gateway, it may have been paid.
  useOnReturn(confirmed.renew);
  return confirmed;
}
