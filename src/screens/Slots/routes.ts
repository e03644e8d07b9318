import { identityOf, route } from "@/navigation/routeDefinition";

import type { BookingParams } from "./params";

const calendar = {
  screen: () => import("./calendar/AppointmentCalendarScreen").then((file) => file.AppointmentCalendarScreen),
};
const insuredSlots = {
  screen: () => import("./insured/AppointmentBooking").then((file) => file.AppointmentBooking),
  header: { title: "Select a Time Slot" },
};

/** A reschedule is a screen of its own: returning to an earlier one would book a second appointment. */
const identity = ({ bookingObj, hospital_id, docId, appointmentId }: BookingParams) =>
  identityOf([bookingObj?.hospital_id ?? hospital_id, bookingObj?.doc_id ?? docId, appointmentId]);

export const slotsRoutes = [
  route("Booking", { ...calendar, insured: insuredSlots, identity }),
  route("AppointmentBookingInsuredScreen", { ...insuredSlots, identity }),
  route("AppointmentCalendar", calendar),
];
