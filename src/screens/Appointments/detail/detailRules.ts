/*
 * Decides what the appointment screen offers and shows. These are pure functions of the
 * appointment and, where time matters, of the moment passed in as now, so the same input gives the
 * same answer.
 */
import { isLabVisit, type AppointmentDetailRecord as Appointment } from "@/model/appointment";

import {
  isBeforeRescheduleCutOff,
  isCancelled,
  isTentative,
  minutesToStart,
  takesPrepayment,
} from "../shared/olderAppointment";

/** Unlike the limit for rescheduling, the server cannot change this one. */
const CANCEL_AND_PAY_CUT_OFF_MINUTES = 30;
/**
 * Eight hours, in minutes like the cut-off above.
 */
const REMINDER_MINUTES = 8 * 60;

/**
 * Part minutes are cut off first, so 30.9 minutes counts as 30 and is too late; a full 31 minutes
 * must be left.
 */
export const canCancel = (appointment: Appointment, now: number) =>
  Math.trunc(minutesToStart(appointment, now)) > CANCEL_AND_PAY_CUT_OFF_MINUTES;

export const canReschedule = (appointment: Appointment, now: number) =>
  !isTentative(appointment) && isBeforeRescheduleCutOff(appointment, now);

/**
 * Paying ends at the same cut-off as cancelling, because it asks canCancel.
 */
export const canPayNow = (appointment: Appointment, now: number) =>
  appointment.is_paid === "0" && takesPrepayment(appointment) && canCancel(appointment, now);

export const offersOnlineDiscount = (appointment: Appointment, now: number) =>
  appointment.is_discounted_appointment &&
  appointment.is_paid === "0" &&
  appointment.fee_after_discount !== 0 &&
  minutesToStart(appointment, now) >= 0;

/** Counts down through the last hours, a minute begun counting as whole. */
export function reminderCountdown(appointment: Appointment, now: number) {
  const left = minutesToStart(appointment, now);
  // Written as a negation so that NaN, which fails both comparisons, also gives no countdown.
  if (!(left > -1 && left <= REMINDER_MINUTES)) return undefined;
  // With 89.5 minutes left this is 90, shown as "1h 30m". Just after the start, at -0.5, it is 0,
  // shown as "0h 0m".
  const minutes = Math.floor(left + 1);
  return `${Math.floor(minutes / 60)}h ${minutes % 60}m`;
}

export function getPaymentType({ payment_details: details }: Appointment) {
  // The order sets the precedence: tentative wins over partial, and partial over paid online.
  if (details?.payment_status === "Tentative(Payment Pending)") return "tentative";
  if (details?.is_partial_payment === "1") return "partial_payment";
  return details?.payment_status === "Paid Online" ? "paid" : "";
}

export const showsFeeField = (appointment: Appointment) =>
  isTentative(appointment) || (appointment.is_paid === "0" && !getPaymentType(appointment));

/** Only when the server says outright that nobody else pays. */
export const showsPaymentBar = (appointment: Appointment) =>
  !isTentative(appointment) &&
  appointment.is_insured_appointment === false &&
  appointment.covered_by_campaign === false;

export const hasLabCode = (appointment: Appointment) =>
  isLabVisit(appointment) &&
  !isCancelled(appointment) &&
  Number(appointment.discount_percentage) > 0 &&
  Number(appointment.remaining_days) > 0;

export function feedbackAge({ days_feedback_give: days }: Appointment) {
  // The string "0" is truthy, so it passes this check and becomes "Today".
  if (!days) return "";
  return days === "0" ? "Today" : `${days} days ago`;
}
