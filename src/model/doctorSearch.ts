import type { DoctorRecord } from "./doctor";
import type { Reply } from "./envelope";
import type { ServerFlag, ServerId, ServerPhone } from "./flags";

/** Whether the listed doctors are covered by the user's health plan, and the strip that says so. */
export interface InsuranceState {
  is_covered?: boolean;
  text?: string;
}

export interface OnlineNowBlock {
  online_now_doctors?: DoctorRecord[];
  online_now_doctors_count?: number;
  /** The row after which the carousel stands. */
  mobile_show_online_now_list_after_doctor_cards?: number;
  carousal_type?: "online_now" | "video_carousal";
}

/** One page of the doctor search. */
export interface DoctorSearchResponse extends Reply {
  doctors?: DoctorRecord[];
  records_per_page?: number;
  total_records?: number | string;
  max_limit_near_me?: number;
  listing_title?: string;
  search_results_string?: string;
  call_center_number?: ServerPhone;
  url?: string;
  show_discount_filter?: ServerFlag;
  show_online_now_filter?: ServerFlag;

  insurance_state?: InsuranceState;
  package_type?: string;
  gp_specialization_id?: ServerId;
  platinum_doctors_carousal?: DoctorRecord[];
  online_now_config_and_doctors?: OnlineNowBlock | null;
  heliva_care_clinic_config_and_doctors?: { heliva_care_clinic_doctors?: DoctorRecord[] } | null;
  /** Listings asked for by a server-given address may be wrapped. */
  data?: Pick<DoctorSearchResponse, "doctors" | "insurance_state">;
}

/** A doctor who is free of charge under the user's health plan. */
export interface FreeDoctorRecord {
  doctor_id: ServerId;
  doctor_name?: string;
  doctor_profile_image?: string;
  specializations?: string;
  degree?: string;
  experience?: string;
  users_who_recommended?: string;
  feedback_percentage?: string;
}

export interface SpecializationRecord {
  specialization_id: ServerId;
  specialization_name: string;
}
