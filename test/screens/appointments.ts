/*
 * Lists the appointment and booking screens to open with seeded data. The detail cases for the
 * four booking kinds are generated from one table of type and id pairs, and the other rows are
 * written out. The follow-up offer is built from seeded ids too, and is exported so that other
 * code can open the same offer.
 */
import { APPOINTMENTS } from "@sandbox/appointments/seed";
import { DOCTORS } from "@sandbox/directory/seed/namedDoctors";
import { ORDERS } from "@sandbox/orders/seed";

import type { ScreenCase } from "./screenCase";

/** What the feedback form hands to the follow-up offer. */
export const FOLLOW_UP = {
  followUpDetails: {
    followUpBonus: 200,
    followUpTitle: "Get Rs. 200 off your follow-up",
    followUpInfo: ["Pay <del>Rs. 1,500</del> <b>Rs. 1,300</b> for your next visit", "Valid for the next 30 days"],
    prePaymentAllowed: "1",
    prePaymentRequired: "0",
  },
  docObject: {
    appointmentId: APPOINTMENTS.awaitingFeedback,
    doctorId: DOCTORS.covered.id,
    doctorName: `Dr. ${DOCTORS.covered.name}`,
    hospitalId: DOCTORS.covered.practices[0]?.hospitalId ?? 0,
    hospitalName: "Clinic",
    specialty: "General Physician",
  },
};

/**
 * `as const` keeps each type a literal and each row a pair, so the destructured values don't widen
 * to a mixed array. A further pair becomes a further case, with its type as the variant.
 */
const BOOKINGS = [
  ["APPOINTMENT", APPOINTMENTS.reviewedVisit],
  ["LAB_ORDER", ORDERS.labVoucher],
  ["MEDICINE_ORDER", ORDERS.medicineOnItsWay],
  ["SURGERY", ORDERS.surgery],
] as const;

export const appointmentsScreens: ScreenCase[] = [
  { route: "AppointmentListings", as: "regular", shows: "Video Consultation", loads: ["v6/bookings"] },
  ...BOOKINGS.map(([type, appointmentId]): ScreenCase => ({
    route: "AppointmentDetailRedesigned",
    variant: type,
    as: "regular",
    // Order ids travel under the same name as appointment ids: the second pair gives appointmentId
    // ORDERS.labVoucher with type "LAB_ORDER".
    params: () => ({ appointmentId, type }),
    shows: "Payment Summary",
    loads: ["v6/bookings/"],
  })),
  {
    route: "AppointmentDetail",
    as: "regular",
    params: () => ({ appointmentId: APPOINTMENTS.reviewedVisit }),
    shows: "Lab report (1)",
    loads: ["fetch_appointments_detail", "provider/profile", "fetch_medical_records"],
  },
  { route: "FollowUpAppointment", as: "regular", params: () => FOLLOW_UP, shows: "No, Remind me later" },
  { route: "AppointmentListingsLegacy", as: "regular", shows: "Pay Now", loads: ["fetch_patient_appointments"] },
];
