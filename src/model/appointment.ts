import type { Reply } from "./envelope";
import type { DiscountInfo, PaymentDetails } from "./payment";

// In these records times are Pakistan time ("YYYY-MM-DD HH:mm:ss") and text flags are "1" or "0".

/** `booking_type` values that are not a plain appointment. */
export const LAB_VISIT_BOOKING = 5;
export const INSTANT_CONSULTATION_BOOKING = 7;

type OfKind = { booking_type?: string | number };

export const isLabVisit = ({ booking_type }: OfKind) => Number(booking_type) === LAB_VISIT_BOOKING;
export const isInstantConsultation = ({ booking_type }: OfKind) =>
  Number(booking_type) === INSTANT_CONSULTATION_BOOKING;

/** What every form of an appointment says. */
interface AppointmentBasics {
  AppoId: string;
  /** "TENTATIVE" while payment is pending, "PENDING" once confirmed. */
  status: string;
  start: string;
  doc_id: string;
  /** The doctor's id again. */
  worker: string;
  doc_title: string;
  hospital_id: string;
  hospital_name: string;
  patient_id?: string;
  is_video_consultation: string;
  /** "CASH" for a cash booking. */
  paid_from: string;
  price: string;
  /** What is due when paying online; 0 means nothing. */
  fee_after_discount: number;
  payment_url: string;
}

/** The `appo` of a booking reply. */
export interface CreatedAppointment extends AppointmentBasics {
  doc_name: string;
  patient_name: string;
  is_paid: string;
  discount: number;
  /** The label of the offer to pay online; empty when there is none. */
  discount_text: string;
  payment_details?: PaymentDetails;
}

export interface AppointmentFeedbackState {
  feedback_given?: string;
  /** "Visited" once the patient said they went. */
  visit_status?: string;
  recommended?: number;
  patient_feedback?: string;
  /** 0 when the feedback can no longer be edited. */
  change_comment?: number;
  /** 1 when the patient is to be asked whether they went. */
  add_visit_status_feedback?: number;
  /** Days since the feedback; "0" is today. */
  days_feedback_give?: string;
  feedback_hash?: string;
}

/** The discount voucher of a lab visit. */
export interface LabVoucherFields {
  lab_booking_id?: string;
  discount_code?: string;
  discount_percentage?: number;
  /** "UPTO" when the percentage is a maximum. */
  discount_type?: string;
  remaining_days?: number;
  is_claimed?: number;
  show_lab_discount?: string;
  show_discount_button?: string;
  booked_at?: string;
  pro_tip?: string;
}

/** What the detail and the older list both add to the basics. */
interface AppointmentFacts extends AppointmentFeedbackState, LabVoucherFields {
  booking_type: string;
  doc_city: string;
  hospital_locality: string;
  hospital_city: string;
  primary_specialty_id: string;
  primary_specialty_name: string;
  /** When a video consultation can be joined. */
  window_start?: string;
  window_end?: string;
  patient_consultation_hash?: string;
  video_consultation_link?: string;
  hide_cancel_reschedule_button_before_minutes?: number;
  paid: string;
  /** The numbers 1 or 0. */
  prepayment_allowed: number;
  prepayment_required: number;
  is_discounted_appointment: boolean;
  discount_info?: DiscountInfo;
  cashless?: boolean;
  is_insured_appointment?: boolean;
  insurance_state?: { text: string; is_covered: boolean };
  covered_by_campaign?: boolean;
  covered_by_fit_plan?: boolean;
}

/** The whole body of the appointment-detail reply. */
export interface AppointmentDetailRecord extends CreatedAppointment, AppointmentFacts {
  appt_id: string;
  doc_pic?: string | null;
  doc_education?: string;
  doc_specialization: string;
  /** May hold thousands commas. */
  doc_fee?: string;
  hosp_locality: string;
  /** The server spells this key with a blank. */
  "clinic_ address"?: string;
  lat?: string;
  lng?: string;
  feedback_percentage?: string;
  user_who_recommended?: string;
  patient_consultation_link?: string;
  prepaid_appointment_cancellation_message?: string;
  is_follow_up_appointment?: number;
  paid_amount?: number;
  receipt_link?: string;
  wallet_balance: number;
}

/** A row of the older appointments list. */
export interface LegacyAppointmentRecord extends AppointmentBasics, AppointmentFacts {
  doc_Name: string;
  doc_locality: string;
  picture?: string;
  PatientName: string;
  payment_amount_str: string;
  payment_status: string;
  is_partial_payment: string;
  remaining_payment: number;
  show_prescription_request_button: boolean;
  enable_prescription_request_button: boolean;
}

export interface UserAppointmentsResponse extends Reply {
  "recent-appointments"?: LegacyAppointmentRecord[];
  "old-appointments"?: LegacyAppointmentRecord[];
}
