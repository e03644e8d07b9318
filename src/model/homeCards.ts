import type { ServerFlag, ServerId } from "./flags";

export interface UpcomingAppointmentItem {
  appt_id: ServerId;
  doc_name?: string;
  doc_pic?: string;
  specializations?: string;
  /** Pakistan time, like the window in which a video consultation can be joined. */
  appt_date?: string;
  window_start?: string;
  window_end?: string;
  is_video_consultation?: ServerFlag;
  patient_consultation_hash?: string;
  video_consultation_link?: string;
  surgery_name?: string;
}

export interface UpcomingLabItem {
  id?: ServerId;
  lab_booking_id?: ServerId;
  /** "APPOINTMENT" when `reference_id` names an appointment; otherwise it names a lab order. */
  reference_type?: string;
  reference_id: ServerId;
  lab_name?: string;
  title?: string;
  city_name?: string;
  profile_image_url?: string;
  /** "{date}" in `text` stands for `date`. */
  valid_till?: { text?: string; date?: string };
  remaining_days?: number;
  is_paid?: ServerFlag;
  discount_code?: string;
  discount_code_text?: { text?: string; styled_text?: string };
  discount_text?: string;
  claim_text?: { text?: string };
  tests_count?: string;
  tests_price?: { formatted?: string };
  cashless?: boolean;
}

export interface UpcomingMedicineItem {
  medicine_order_id: ServerId;
  pharmacy_name?: string;
  status?: string;
  icon?: string;
}

export interface UpcomingSurgeryItem {
  surgery?: string;
  surgery_date?: string;
}

export interface MissingFeedbackItem {
  appointmentId: ServerId;
  appointmentHash?: string;
  /** Without the title. */
  docName?: string;
}

export interface AppointmentReminderItem {
  appointment_date?: string;
  doctor_id?: ServerId;
  doctor_name?: string;
  doctor_picture?: string;
  doctor_fee?: number;
  payable_fee?: number;
  reminder_note?: string;
}

export interface MarketingItem {
  id?: ServerId;
  title?: string;
  description?: string;
  image?: string;
  background_image?: string;
  background?: string;
  discount?: string | number;
  /** "FLAT" when `discount` is not a percentage. */
  discount_type?: string;
  cta_text?: string;
  cta_color?: string;
  cta_link?: string;
}

export interface QueuedConsultationItem {
  queue_id: ServerId;
  specialization_id: ServerId;
  specialization_name?: string;
  specialization_icon?: string;
  button_text?: string;
}

interface ItemsByBannerType {
  upcoming_appointment: UpcomingAppointmentItem;
  upcoming_lab_appointment: UpcomingLabItem;
  upcoming_medicine: UpcomingMedicineItem;
  upcoming_surgery: UpcomingSurgeryItem;
  missing_feedback: MissingFeedbackItem;
  reminder_appointment: AppointmentReminderItem;
  marketing_banner: MarketingItem;
}

export type ListedType = keyof ItemsByBannerType;

export type ListedGroup<Type extends ListedType = ListedType> = {
  [Each in Type]: { banner_type: Each; data?: ItemsByBannerType[Each] | ItemsByBannerType[Each][] | null };
}[Type];

export type ListedBanner<Type extends ListedType = ListedType> = {
  [Each in Type]: ItemsByBannerType[Each] & { banner_type: Each };
}[Type];

/** One entry of the home-cards reply: a list of items, a single item, or the instant queue. */
export type HomeCardGroup =
  | ListedGroup
  | {
      banner_type: "instant_consultations_queue";
      data?: { heading?: string; consultations?: QueuedConsultationItem[] } | QueuedConsultationItem[] | null;
    };

/** One card: an item together with its group's type (and heading). */
export type HomeBanner =
  | ListedBanner
  | (QueuedConsultationItem & { banner_type: "instant_consultations_queue"; heading?: string });
