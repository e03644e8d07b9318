/*
 * Three route names lead to two booking screens, and all of them share one identity made of
 * hospital, doctor and appointment. Each id is taken from the booking object first and then from
 * the loose params, so a caller may use either naming.
 */
import { identityOf, route } from "@/navigation/routeDefinition";

import type { AppointmentCalendarParams } from "./params";

/**
 * Importing inside the function keeps the screen's module from loading together with this list.
 */
const calendar = {
  screen: () => import("./calendar/AppointmentCalendarScreen").then((file) => file.AppointmentCalendarScreen),
};
const insuredSlots = {
  screen: () => import("./insured/AppointmentBooking").then((file) => file.AppointmentBooking),
  header: { title: "Select a Time Slot" },
};

/** A reschedule is a screen of its own: returning to an earlier one would book a second appointment. */
const identity = ({ bookingObj, appointmentId, ...ids }: AppointmentCalendarParams) =>
  identityOf([
    bookingObj?.hospital_id ?? ids.hospital_id ?? ids.hospitalId,
    bookingObj?.doc_id ?? ids.docId ?? ids.doctorId,
    appointmentId,
  ]);

export const slotsRoutes = [
  route("Booking", { ...calendar, insured: insuredSlots, identity }),
  route("AppointmentBookingInsuredScreen", { ...insuredSlots, identity }),
  route("AppointmentCalendar", { ...calendar, identity }),
];
