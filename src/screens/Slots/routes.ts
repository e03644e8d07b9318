import type { BookingObject } from "@/model/booking";
import type { ServerId } from "@/model/flags";
import { identityOf, route } from "@/Router/routeDefinition";

export interface BookingParams {
  docId?: ServerId;
  hospital_id?: ServerId;
  bookingObj?: BookingObject;
  /** Where the booking started, for analytics. */
  source?: string;
  /** An origin tag that is sent with the booking's requests. */
  source_from?: string;
  /** The user booked straight from a card, so the slot screen logs the profile view. */
  skipDoctorDetailScreen?: boolean;
  isReschedule?: boolean;
  appointmentId?: ServerId;
  patientId?: ServerId;
  fromScreen?: string;
}

/** Ids that are not given come from the booking in the store. */
export interface AppointmentCalendarParams extends BookingParams {
  doctorId?: ServerId;
  hospitalId?: ServerId;
  profile_id?: ServerId;
}

export type SlotsRoutes = {
  Booking: BookingParams;
  AppointmentBookingInsuredScreen: BookingParams;
  AppointmentCalendar: AppointmentCalendarParams | undefined;
};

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
