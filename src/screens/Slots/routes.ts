import type { BookingObject } from "@/model/booking";
import type { ServerId } from "@/model/flags";
import { identityOf, notAvailableYet, route } from "@/Router/routeDefinition";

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

const calendar = { screen: notAvailableYet };
const insuredSlots = { screen: notAvailableYet, header: { title: "Select a Time Slot" } };
const identity = ({ hospital_id, docId }: BookingParams) => identityOf([hospital_id, docId]);

export const slotsRoutes = [
  route("Booking", { ...calendar, insured: insuredSlots, identity }),
  route("AppointmentBookingInsuredScreen", { ...insuredSlots, identity }),
  route("AppointmentCalendar", calendar),
];
