/*
 * Turns appointments, orders and queue entries into the items of the home cards, with one mapping
 * per card type. The functions neither filter nor store anything: the caller selects and sorts the
 * records first. Those that show a doctor resolve the appointment through partiesOf, and picture
 * addresses start from the call's origin. Field names and value types differ between cards because
 * each follows its own model type.
 */
import type {
  AppointmentReminderItem,
  MissingFeedbackItem,
  QueuedConsultationItem,
  UpcomingAppointmentItem,
  UpcomingLabItem,
  UpcomingMedicineItem,
  UpcomingSurgeryItem,
} from "@/model/homeCards";

import { isVideo, type Appointment } from "../appointments/appointment";
import { partiesOf } from "../appointments/parties";
import { videoFields } from "../appointments/views/olderViews";
import type { Call } from "../core/call";
import { inPakistan, serverTime } from "../core/time";
import { fullName, payableFee, portraitUrl } from "../directory/doctors";
import { findSpecialty } from "../directory/seed/specialties";
import type { QueueEntry } from "../instantCalls/queue";
import { validTill } from "../orders/bookingView";
import { pictureUrl, remainingDays, statusOf, totalOf, type Order } from "../orders/order";
import { rupees } from "../payments/money";

/**
 * The id and the video flag go out as strings, the flag as "1" or "0". The fields from videoFields
 * are spread last, so they would replace any of the same name.
 */
export function appointmentItem({ world, origin }: Call, appointment: Appointment): UpcomingAppointmentItem {
  const { doctor, specialty } = partiesOf(world, appointment);
  return {
    appt_id: String(appointment.id),
    doc_name: fullName(doctor),
    doc_pic: portraitUrl(doctor, origin),
    specializations: specialty.name,
    appt_date: serverTime(appointment.start),
    is_video_consultation: isVideo(appointment) ? "1" : "0",
    ...videoFields(origin, appointment),
  };
}

/**
 * Uses the doctor's plain name field, where the other appointment cards use fullName.
 */
export const feedbackItem = ({ world }: Call, appointment: Appointment): MissingFeedbackItem => ({
  appointmentId: String(appointment.id),
  appointmentHash: appointment.key,
  docName: partiesOf(world, appointment).doctor.name,
});

/**
 * appointment_date is the start of the appointment itself; the reminder's own date is not passed
 * in. Both the practice's fee and the amount payable are given.
 */
export function reminderItem({ world, origin }: Call, appointment: Appointment): AppointmentReminderItem {
  const { doctor, practice } = partiesOf(world, appointment);
  return {
    appointment_date: serverTime(appointment.start),
    doctor_id: doctor.id,
    doctor_name: fullName(doctor),
    doctor_picture: portraitUrl(doctor, origin),
    doctor_fee: practice.fee,
    payable_fee: payableFee(practice),
    reminder_note: "Take your last prescription and reports to the follow-up.",
  };
}

/**
 * is_paid goes out as 1 or 0. One line reads "1 test", and any other number, zero included, takes
 * the plural. Without a voucher the code is an empty string and the two discount texts are absent.
 */
export function labItem({ origin }: Call, order: Order): UpcomingLabItem {
  const { voucher, lines, prescriptions } = order;
  // A bare voucher is a visit to the lab rather than an order.
  const visitId = lines.length === 0 && !prescriptions ? voucher?.visitId : undefined;
  // visitId sets both reference fields together: a bare voucher for visit 31 gives APPOINTMENT and
  // 31, while order 12 with two lines gives LAB_ORDER and 12.
  return {
    id: order.id,
    lab_booking_id: order.id,
    reference_type: visitId ? "APPOINTMENT" : "LAB_ORDER",
    reference_id: visitId ?? order.id,
    lab_name: order.provider,
    city_name: "Lahore",
    profile_image_url: pictureUrl(order, origin),
    valid_till: validTill(order, inPakistan),
    remaining_days: remainingDays(order),
    is_paid: Number(order.paidOnline),
    tests_count: lines.length === 1 ? "1 test" : `${lines.length} tests`,
    tests_price: { formatted: rupees(totalOf(order)) },
    cashless: false,
    discount_code: voucher?.code ?? "",
    claim_text: { text: "Have you had your tests done?" },
    ...(voucher && {
      discount_code_text: { text: "Show this code at the lab" },
      discount_text: `${voucher.percent}% off`,
    }),
  };
}

export const medicineItem = ({ origin }: Call, order: Order): UpcomingMedicineItem => ({
  medicine_order_id: order.id,
  pharmacy_name: order.provider,
  status: statusOf(order),
  icon: pictureUrl(order, origin),
});

/**
 * Takes the order alone so that it can be passed straight to map; a second parameter would receive
 * the array index.
 */
export const surgeryItem = ({ title, dueAt }: Order): UpcomingSurgeryItem => ({
  surgery: title,
  surgery_date: serverTime(dueAt),
});

/**
 * An unknown specialty leaves the name undefined, and the icon falls back to the instant-call
 * picture.
 */
export const queueItem = ({ origin }: Call, { id, specialtyId }: QueueEntry): QueuedConsultationItem => ({
  queue_id: id,
  specialization_id: specialtyId,
  specialization_name: findSpecialty(specialtyId)?.name,
  specialization_icon: `${origin}/media/icons/${findSpecialty(specialtyId)?.icon ?? "instant-call"}.svg`,
  button_text: "Find a Doctor",
});
