import type { RupeeAmount } from "./amount";
import type { ServerFlag, ServerId, ServerPhone } from "./flags";

export interface DialNumber {
  name?: string;
  phone: ServerPhone;
}

/** A day's opening hours: each span is two "HH:mm:ss" Pakistan times joined by a hyphen. */
export interface ScheduleDay {
  title: string;
  time?: string[] | null;
}

/** When a doctor can next be seen. Practice locations carry it, and so do suggested doctors. */
export interface NextAvailability {
  doc_online_available?: ServerFlag;
  /** The next free day as the server words it, in Pakistan time. */
  when_available?: string;
  when_available_timestamp?: string;
  doc_schedule?: string;
}

/** One clinic, hospital or online practice of a doctor. */
export interface PracticeLocationRecord extends NextAvailability {
  hospital_id: ServerId;
  subs_name?: string;
  locality?: string;
  city?: string;
  address?: string;
  latitude?: string | number | null;
  longitude?: string | number | null;
  /** "1" for an online consultation, "0" for a clinic visit. */
  video_consultation?: ServerFlag;
  is_bookable?: ServerFlag;
  allow_online_booking?: ServerFlag;
  /** The clinic's listing plan on the platform. */
  has_active_subs?: ServerFlag;

  fee?: RupeeAmount;
  /** The price through the app while a discount applies. */
  app_payable_fee?: RupeeAmount;
  /** A higher fee, shown struck through. */
  maximum_fee?: RupeeAmount;
  /** A ready-made price text: a bare number, "Rs…" or "free". */
  fee_text?: string;
  original_fee_text?: string;
  discount_available?: ServerFlag;
  app_discount_text?: string;
  hide_discount_icon?: ServerFlag;

  cashless?: ServerFlag;
  covered_by_insurance?: ServerFlag;
  covered_by_campaign?: ServerFlag;
  insurance_text?: string;

  weekly_schedule?: ScheduleDay[] | null;
  two_day_schedule?: { firstDay?: ScheduleDay | null; secondDay?: ScheduleDay | null } | null;
  numbers_to_dial?: DialNumber[];
  sticky_button_text?: string;
}

/** A doctor as the search returns it. Carousels send fewer fields, and any of them may be absent. */
export interface DoctorRecord extends NextAvailability {
  /** The doctor's id. */
  worker: ServerId;
  doc_name?: string;
  pic?: string;
  doc_profile_image?: string;
  /** Joined by ", ". */
  specializations?: string;
  primary_specialty_id?: ServerId;
  primary_specialty_name?: string;
  degree?: string;
  locality?: string;
  city?: string;

  /** In years. */
  experience?: string | number;
  star_rating?: string | number;
  users_who_recommended?: string | number;
  /** Carries its own per-cent sign. */
  feedback_percentage?: string;
  featured_review?: { text?: string; review_by?: string } | null;
  /** In minutes. */
  average_wait_time?: string | number;
  wait_time?: string;
  distance?: string;
  should_show_distance?: ServerFlag;

  /** Marks a platinum doctor. */
  is_partner?: ServerFlag;
  /** The doctor's listing plan on the platform. */
  has_active_subscription?: ServerFlag;
  book?: ServerFlag;
  call?: ServerFlag;
  sticky_button_text?: string;
  numbers_to_dial?: DialNumber[];

  /** 0 when the doctor has no online practice. */
  online_clinic_id?: ServerId;
  bookable_hospitals?: PracticeLocationRecord[];
  original_price?: RupeeAmount;
  discounted_price?: RupeeAmount;
  active_surgeon?: ServerFlag;

  // Only in the platinum carousel.
  name?: string;
  image?: string;
  verified_patients?: string;

  // Only in the online-now carousel.
  is_online?: boolean;
  primary_specialization?: string;
  pmdc_id?: string;
  fee?: RupeeAmount;
  fee_sort?: RupeeAmount;
}

/** What starts a booking: a doctor and one of that doctor's practice locations. */
export interface DoctorSelection {
  doctor: DoctorRecord;
  hospital: PracticeLocationRecord;
}
