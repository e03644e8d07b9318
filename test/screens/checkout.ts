/*
 * Opens the screens from choosing a slot to paying and the success pages. Values that depend on
 * the sandbox, such as the chosen slot, the booking object and the payment address, are built in
 * functions of `world` and `origin`, so they are made when a case is opened and not when the
 * module loads.
 */
import { APPOINTMENTS } from "@sandbox/appointments/seed";
import { DOCTORS } from "@sandbox/directory/seed/namedDoctors";

import { bookingObject, chosenSlot } from "../bookings";
import type { ScreenCase } from "./screenCase";

/**
 * Shared by the three cases that are handed the cash visit's id and fetch the rest themselves.
 */
const DETAIL = ["fetch_appointments_detail"];
const { cashless, discounted } = DOCTORS;

export const checkoutScreens: ScreenCase[] = [
  {
    route: "ConsultationDetails",
    as: "regular",
    state: (world) => ({ booking: chosenSlot(world, DOCTORS.surgeon) }),
    shows: "Ayesha Khan",
    loads: ["fetch_patients"],
  },
  {
    route: "BookingDetail",
    as: "insured",
    params: () => ({ doctorId: cashless.id, hospitalId: cashless.practices[0]?.hospitalId }),
    shows: /will be deducted from your OPD Balance/,
    loads: ["fetch_patients", "getAppointmentInfoForBooking", "doctor_id=", "user-payment-methods"],
  },
  {
    route: "Payment",
    as: "regular",
    // The gateway address ends in the appointment's key, not its id, so the visit is first looked
    // up in the world. A visit that isn't found doesn't throw here; the address would then end in
    // "undefined".
    params: ({ appointments }, origin) => ({
      paymentUrl: `${origin}/gateway/${appointments.find(({ id }) => id === APPOINTMENTS.cashVisit)?.key}`,
      previousScreen: "Appointments",
    }),
    shows: "Select Payment Methods",
  },
  {
    route: "PaymentConfirmation",
    as: "regular",
    // This route takes the id as text inside apptObj, whereas the two success screens below take
    // it unconverted as `appointment`.
    params: () => ({ apptObj: { AppoId: String(APPOINTMENTS.cashVisit) } }),
    shows: /^Pay online and save/,
    loads: DETAIL,
  },
  {
    route: "BookingSuccessExperimental",
    as: "regular",
    params: (world) => ({ appointment: APPOINTMENTS.cashVisit, bookingObj: bookingObject(world, discounted) }),
    shows: /^Pay online and save/,
    loads: DETAIL,
  },
  {
    route: "AppointmentSuccess",
    as: "regular",
    params: (world) => ({ appointment: APPOINTMENTS.cashVisit, bookingObj: bookingObject(world, discounted) }),
    shows: "Pay Now",
    loads: DETAIL,
  },
  { route: "PaymentMethodListing", as: "regular", shows: "Master Card", loads: ["user-payment-methods"] },
];
