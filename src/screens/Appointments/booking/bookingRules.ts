import type { BookingDetailRecord } from "@/model/bookingRecord";
import { isShowConsultationButton } from "@/services/dates/zones";

import { isVideoBooking, readBookingTime, toBool } from "../shared/bookingFields";

export const isAppointment = ({ booking_type }: BookingDetailRecord) => booking_type === "APPOINTMENT";

export const isPast = ({ scheduled_time }: BookingDetailRecord, now: number) =>
  readBookingTime(scheduled_time).isBefore(now);

export const canStartConsultation = (booking: BookingDetailRecord, now: number, hasRung: boolean) =>
  isAppointment(booking) &&
  isVideoBooking(booking) &&
  !toBool(booking.is_canceled) &&
  isShowConsultationButton(booking, now, hasRung, readBookingTime);

export const canBookAnother = (booking: BookingDetailRecord) =>
  toBool(booking.bookable) && booking.booking_type !== "SURGERY";

/** After this moment the clock changes nothing on the card. */
export function lastTimedChange(booking: BookingDetailRecord) {
  const moments = isAppointment(booking) ? [booking.scheduled_time, booking.window_end] : [];
  return Math.max(0, ...moments.map((time) => readBookingTime(time).valueOf() || 0));
}

/** Only an unpaid video consultation has to be paid in time. A deadline that is no date does not count. */
export function paymentDeadline(booking: BookingDetailRecord) {
  const deadline = readBookingTime(booking.payment_expires_at);
  return isVideoBooking(booking) && !toBool(booking.is_paid) && deadline.isValid() ? deadline.valueOf() : undefined;
}

/** When the server will next change the booking by itself: it gives up an unpaid slot, and completes a visit. */
export function nextServerChange(booking: BookingDetailRecord, now: number) {
  const { scheduled_time, window_end } = booking;
  // The end of a visit in a clinic is not told. Few take longer than an hour.
  const end = window_end ? readBookingTime(window_end) : readBookingTime(scheduled_time).add(1, "hour");
  const moments = [paymentDeadline(booking) ?? NaN, isAppointment(booking) ? end.valueOf() : NaN];
  return Math.min(...moments.filter((moment) => moment > now));
}
