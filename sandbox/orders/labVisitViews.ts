// A lab voucher as the version 5 services show it: an appointment whose doctor and clinic are the lab.
import { LAB_VISIT_BOOKING, type AppointmentDetailRecord, type LegacyAppointmentRecord } from "@/model/appointment";

import type { Call } from "../core/call";
import { serverTime } from "../core/time";
import { grouped, rupees } from "../payments/money";
import { isOpen, pictureUrl, remainingDays, totalOf, type VoucherOrder } from "./order";

/**
 * Fields that the list row and the detail have in common. A voucher has no visit time, so start
 * repeats the time of the order. The status is COMPLETED as soon as the voucher is claimed or its
 * validity ends, while remaining_days looks at the validity alone and rounds up: half a day left
 * counts as 1, a past date as 0. Tests of 800 and 3200 give the price "4000", and a bare voucher
 * without tests gives "0".
 */
const sharedFields = (order: VoucherOrder) => ({
  AppoId: String(order.voucher.visitId),
  booking_type: String(LAB_VISIT_BOOKING),
  status: isOpen(order) ? "PENDING" : "COMPLETED",
  start: serverTime(order.placedAt),
  booked_at: serverTime(order.placedAt),
  doc_id: "0",
  worker: "0",
  doc_title: "",
  doc_city: "Lahore",
  hospital_id: "0",
  hospital_name: order.provider,
  hospital_locality: "",
  hospital_city: "Lahore",
  primary_specialty_id: "253",
  primary_specialty_name: "Lab",
  patient_id: String(order.patientId),
  is_video_consultation: "0",
  price: String(totalOf(order)),
  paid: "0",
  paid_from: "CASH",
  fee_after_discount: 0,
  payment_url: "",
  prepayment_allowed: 0,
  prepayment_required: 0,
  is_discounted_appointment: false,
  lab_booking_id: String(order.id),
  discount_code: order.voucher.code,
  discount_percentage: order.voucher.percent,
  discount_type: "UPTO",
  remaining_days: remainingDays(order),
  is_claimed: Number(order.voucher.claimed),
  show_lab_discount: remainingDays(order) > 0 ? "1" : "0",
});

/**
 * Needs just the origin from the call, for the picture's address; the amount is the full total.
 */
export const labVisitRow = ({ origin }: Call, order: VoucherOrder): LegacyAppointmentRecord => ({
  ...sharedFields(order),
  doc_Name: order.provider,
  doc_locality: "",
  picture: pictureUrl(order, origin),
  PatientName: order.patientName,
  payment_amount_str: rupees(totalOf(order)),
  payment_status: "",
  is_partial_payment: "0",
  remaining_payment: 0,
  show_prescription_request_button: false,
  enable_prescription_request_button: false,
});

/**
 * Reads the caller's account for the wallet balance, so unlike the row it depends on who asks. The
 * order's title stands in for the doctor's specialization.
 */
export const labVisitDetail = (call: Call, order: VoucherOrder): AppointmentDetailRecord => ({
  ...sharedFields(order),
  appt_id: String(order.voucher.visitId),
  doc_name: order.provider,
  doc_pic: pictureUrl(order, call.origin),
  doc_specialization: order.title,
  doc_fee: grouped(totalOf(order)),
  hosp_locality: "",
  patient_name: order.patientName,
  is_paid: "0",
  discount: 0,
  discount_text: "",
  wallet_balance: call.account().wallet,
});
