import type { BookingDetailRecord, BookingItem, BookingRecord } from "@/model/bookingRecord";

import type { Call } from "../../core/call";
import { DATE_TIME, type Clock } from "../../core/time";
import { fullName, portraitUrl } from "../../directory/doctors";
import { paymentUrl, receiptUrl } from "../../payments/addresses";
import { isPaid, outstanding, paidByPatient, sharesAhead, type Bill } from "../../payments/bill";
import { rupees } from "../../payments/money";
import { paidFrom, priceOf } from "../../payments/paymentDetails";
import { attachmentsOf } from "../../records/views";
import { canPayOnline, prescriptionButton } from "../actions";
import {
  canCancel,
  canReschedule,
  isCalledOff,
  isUpcoming,
  isVideo,
  joinWindow,
  stateOf,
  type Appointment,
} from "../appointment";
import { partiesOf } from "../parties";

type State = ReturnType<typeof stateOf>;

const STATUSES: Record<State, string> = {
  tentative: "Payment Pending",
  confirmed: "Scheduled",
  completed: "Completed",
  cancelled: "Cancelled",
  expired: "Cancelled",
};

const NOTICES: Partial<Record<State, string>> = {
  tentative: "Your booking is not confirmed until it is paid.",
  expired: "This booking was not paid in time, so its slot has been released.",
};

/** The fee, less whatever the patient does not pay. */
function itemsOf(bill: Bill): BookingItem[] {
  const deductions = [
    { name: "Online payment discount", amount: bill.paid.discount },
    { name: "Covered by health plan", amount: bill.cover === "free" ? bill.fee : bill.paid.fromPlan },
  ];
  return [
    { name: "Consultation fee", quantity: 1, discounted_price: rupees(bill.fee) },
    ...deductions
      .filter(({ amount }) => amount > 0)
      .map(({ name, amount }) => ({ name, quantity: 1, discounted_price: `- ${rupees(amount)}` })),
  ];
}

function summary({ world, origin }: Call, appointment: Appointment, clock: Clock) {
  const { doctor, hospital, specialty } = partiesOf(world, appointment);
  const state = stateOf(appointment);
  return {
    id: appointment.id,
    booking_type: "APPOINTMENT",
    title: fullName(doctor),
    subtitle: specialty.name,
    thumbnail: portraitUrl(doctor, origin),
    location_name: hospital.name,
    scheduled_time: clock(appointment.start).format(DATE_TIME),
    booking_date: clock(appointment.bookedAt).format(DATE_TIME),
    status: state === "confirmed" && appointment.rescheduled ? "Rescheduled" : STATUSES[state],
    is_paid: isPaid(appointment.bill),
    is_vc: isVideo(appointment),
  } as const;
}

export const appointmentRow = (call: Call, appointment: Appointment, clock: Clock): BookingRecord => ({
  ...summary(call, appointment, clock),
  paid_amount: paidByPatient(appointment.bill),
  total_price: appointment.bill.cover === "free" ? "Free" : priceOf(appointment.bill),
  paid_from: paidFrom(appointment.bill),
});

export function appointmentBooking(call: Call, appointment: Appointment, clock: Clock): BookingDetailRecord {
  const { world, origin } = call;
  const { doctor, hospital, specialty } = partiesOf(world, appointment);
  const { bill, payBy } = appointment;
  const state = stateOf(appointment);
  const window = joinWindow(appointment);
  const time = (instant: number) => clock(instant).format(DATE_TIME);
  return {
    ...summary(call, appointment, clock),
    provider_id: doctor.id,
    provider_name: fullName(doctor),
    primary_specialty_id: specialty.id,
    primary_specialty_name: specialty.name,
    hospital_id: hospital.id,
    hospital_name: hospital.name,
    address: hospital.address,
    ...hospital.position,
    patient_id: appointment.patientId,
    patient_name: appointment.patientName,
    ...(isVideo(appointment) &&
      state === "confirmed" && { window_start: time(window.from), window_end: time(window.to) }),

    items: itemsOf(bill),
    total: rupees(priceOf(bill)),
    // Shown as the net amount, whether paid or still owed.
    paid_amount: rupees(paidByPatient(bill) + outstanding(bill)),
    payment_mode: paidFrom(bill),
    receipt_url: receiptUrl(origin, appointment.key, bill.receipt),
    refund: bill.refunded,
    ...(canPayOnline(world, appointment) && {
      payment_label: `Pay ${rupees(sharesAhead(bill, call.account(), false).online)} Online`,
      payment_url: paymentUrl(origin, appointment),
      payment_expires_at: payBy === undefined ? null : time(payBy),
    }),

    toast_text: NOTICES[state] ?? "",
    attachments: attachmentsOf(call, appointment.id),
    cancelable: canCancel(appointment),
    reschedulable: canReschedule(appointment),
    is_canceled: isCalledOff(appointment),
    bookable: !isUpcoming(appointment),
    bookable_label: "Book Again",
    ...prescriptionButton(world, appointment),
  };
}
