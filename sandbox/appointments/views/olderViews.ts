// An appointment as the checkout replies and the version 5 services show it, in Pakistan time.
import {
  INSTANT_CONSULTATION_BOOKING,
  type AppointmentDetailRecord,
  type AppointmentFeedbackState,
  type CreatedAppointment,
  type LegacyAppointmentRecord,
} from "@/model/appointment";

import type { Call } from "../../core/call";
import { textFlag } from "../../core/flags";
import { DAY, serverTime } from "../../core/time";
import { homeOf, portraitUrl } from "../../directory/doctors";
import { satisfactionOf } from "../../directory/reviews";
import { paymentUrl, receiptUrl } from "../../payments/addresses";
import { isPaid, paidByPatient } from "../../payments/bill";
import { grouped, rupees } from "../../payments/money";
import { discountInfo, dueOnline, paidFrom, paymentDetails, priceOf } from "../../payments/paymentDetails";
import { canPayOnline, prescriptionButton } from "../actions";
import { awaitsFeedback, CUT_OFF_MINUTES, isVideo, joinWindow, stateOf, type Appointment } from "../appointment";
import { partiesOf } from "../parties";

const PLAIN_BOOKING = 1;
const FEEDBACK_EDITABLE_DAYS = 14;

const STATUSES: Record<ReturnType<typeof stateOf>, string> = {
  tentative: "TENTATIVE",
  confirmed: "PENDING",
  completed: "COMPLETED",
  cancelled: "CANCELLED",
  expired: "CANCELLED",
};

export const bookingTypeOf = ({ instant }: Appointment) =>
  String(instant ? INSTANT_CONSULTATION_BOOKING : PLAIN_BOOKING);

export function createdAppointment({ world, origin }: Call, appointment: Appointment): CreatedAppointment {
  const { doctor, hospital } = partiesOf(world, appointment);
  const { bill } = appointment;
  const payable = canPayOnline(world, appointment);
  const offer = bill.offer > 0 ? `Pay online and save ${rupees(bill.offer)}` : "Pay online and skip the queue";
  return {
    AppoId: String(appointment.id),
    status: STATUSES[stateOf(appointment)],
    start: serverTime(appointment.start),
    doc_id: String(doctor.id),
    worker: String(doctor.id),
    doc_title: doctor.title,
    doc_name: doctor.name,
    hospital_id: String(hospital.id),
    hospital_name: hospital.name,
    patient_id: String(appointment.patientId),
    patient_name: appointment.patientName,
    is_video_consultation: textFlag(isVideo(appointment)),
    is_paid: textFlag(isPaid(bill)),
    paid_from: paidFrom(bill),
    price: String(bill.fee),
    discount: bill.paid.discount,
    fee_after_discount: isPaid(bill) ? paidByPatient(bill) : dueOnline(bill),
    discount_text: payable ? offer : "",
    payment_url: payable ? paymentUrl(origin, appointment) : "",
    payment_details: paymentDetails(appointment),
  };
}

/** How to join a video consultation; nothing until it is confirmed. */
export function videoFields(origin: string, appointment: Appointment) {
  if (!isVideo(appointment) || stateOf(appointment) !== "confirmed") return undefined;
  const { from, to } = joinWindow(appointment);
  return {
    window_start: serverTime(from),
    window_end: serverTime(to),
    patient_consultation_hash: appointment.key,
    video_consultation_link: `${origin}/vc/${appointment.id}`,
  };
}

function feedbackFields(appointment: Appointment): AppointmentFeedbackState {
  const { feedback, key } = appointment;
  if (!feedback) {
    return { feedback_hash: key, feedback_given: "0", add_visit_status_feedback: Number(awaitsFeedback(appointment)) };
  }
  const daysAgo = Math.floor((Date.now() - feedback.givenAt) / DAY);
  return {
    feedback_hash: key,
    feedback_given: "1",
    add_visit_status_feedback: 0,
    visit_status: feedback.visited ? "Visited" : "Not Visited",
    recommended: Number(feedback.recommended),
    patient_feedback: feedback.comment,
    change_comment: Number(daysAgo < FEEDBACK_EDITABLE_DAYS),
    days_feedback_give: String(daysAgo),
  };
}

function sharedFields(call: Call, appointment: Appointment) {
  const { doctor, practice, hospital, specialty } = partiesOf(call.world, appointment);
  const { bill } = appointment;
  const created = createdAppointment(call, appointment);
  const payable = canPayOnline(call.world, appointment);
  const insured = bill.cover !== "none";
  return {
    ...created,
    ...feedbackFields(appointment),
    ...videoFields(call.origin, appointment),
    booking_type: bookingTypeOf(appointment),
    doc_city: homeOf(doctor).city,
    hospital_locality: hospital.locality,
    hospital_city: hospital.city,
    primary_specialty_id: specialty.id,
    primary_specialty_name: specialty.name,
    hide_cancel_reschedule_button_before_minutes: CUT_OFF_MINUTES,
    paid: created.is_paid,
    prepayment_allowed: Number(payable),
    prepayment_required: Number(payable && practice.prepayment === "required"),
    is_discounted_appointment: bill.offer > 0,
    discount_info: discountInfo(bill),
    cashless: bill.cover === "cashless",
    is_insured_appointment: insured,
    insurance_state: { text: insured ? "Covered by your health plan" : "", is_covered: insured },
    covered_by_campaign: false,
    covered_by_fit_plan: false,
  };
}

export function appointmentDetail(call: Call, appointment: Appointment): AppointmentDetailRecord {
  const { doctor, hospital, specialty } = partiesOf(call.world, appointment);
  const { bill } = appointment;
  const shared = sharedFields(call, appointment);
  return {
    ...shared,
    appt_id: shared.AppoId,
    doc_pic: portraitUrl(doctor, call.origin),
    doc_education: specialty.degree,
    doc_specialization: specialty.name,
    doc_fee: grouped(bill.fee),
    hosp_locality: hospital.locality,
    "clinic_ address": hospital.address,
    lat: String(hospital.position?.latitude ?? ""),
    lng: String(hospital.position?.longitude ?? ""),
    feedback_percentage: `${satisfactionOf(doctor)}%`,
    user_who_recommended: String(doctor.reviewCount),
    patient_consultation_link: shared.video_consultation_link,
    prepaid_appointment_cancellation_message: `${rupees(paidByPatient(bill))} will be refunded to your heliva wallet.`,
    is_follow_up_appointment: 0,
    paid_amount: paidByPatient(bill),
    receipt_link: receiptUrl(call.origin, appointment.key, bill.receipt),
    wallet_balance: call.account().wallet,
  };
}

export function legacyAppointment(call: Call, appointment: Appointment): LegacyAppointmentRecord {
  const { doctor } = partiesOf(call.world, appointment);
  const { payment_amount_str, payment_status, is_partial_payment, remaining } = paymentDetails(appointment);
  return {
    ...sharedFields(call, appointment),
    ...prescriptionButton(call.world, appointment),
    doc_Name: doctor.name,
    doc_locality: homeOf(doctor).locality,
    picture: portraitUrl(doctor, call.origin),
    PatientName: appointment.patientName,
    price: String(priceOf(appointment.bill)),
    payment_amount_str,
    payment_status,
    is_partial_payment,
    remaining_payment: remaining,
  };
}
