import type { BookingObject } from "@/model/booking";
import type { ServerId } from "@/model/flags";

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

declare module "@/navigation/routeParams" {
  interface RouteParams {
    Booking: BookingParams;
    AppointmentBookingInsuredScreen: BookingParams;
    AppointmentCalendar: AppointmentCalendarParams | undefined;
  }
}
