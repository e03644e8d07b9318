import type { RupeeAmount } from "./amount";
import type { DoctorRecord, PracticeLocationRecord } from "./doctor";
import type { ServerFlag, ServerId } from "./flags";
import type { ReviewRecord } from "./review";

/** A list of texts, or one text with the items separated by commas. */
export type TextList = string | string[];

export interface DoctorProfileTexts {
  /** HTML. */
  about?: string;
  star_rating?: string | number;
  specializations?: TextList;
  services?: TextList;
  conditions?: TextList;
  memberships?: string[];
  languages?: string[];
  educations?: { title?: string; year?: string }[];
  doc_exp?: { title?: string; institution?: string; year_start?: string; year_end?: string }[];
  awards?: { dwa_title?: string; dwa_year?: string }[];
}

export interface StickyButton {
  /** "WHATSAPP", "CALL_NOW" or "BOOK". */
  id?: string;
  name?: string;
  uri?: string;
}

/** Another doctor offered on a profile, identified by `ID`. */
export interface SuggestedDoctor extends DoctorRecord {
  ID: ServerId;
}

export interface AlternateDoctorGroup {
  title?: string;
  url?: string;
  doctors?: SuggestedDoctor[];
}

/** A doctor as the profile request returns it. */
export interface ProfileDoctor extends DoctorRecord {
  profile?: DoctorProfileTexts;
  services?: TextList;
  hospitals?: PracticeLocationRecord[];
  consultation_fee?: RupeeAmount;
  sticky_buttons?: StickyButton[];
  sticky_whatsapp_url?: string;
  /** The first few reviews; the reviews request continues from there. */
  text_reviews?: ReviewRecord[];
  /** Percentages. */
  feedback?: Partial<Record<"doctor_checkup" | "clinic_environment" | "staff_behaviour", string | number>>;
  /** Covered by the signed-in user's health plan. */
  is_insured?: ServerFlag;
  covered_by_insurance?: ServerFlag;
  alternate_doctors?: AlternateDoctorGroup[];
  alternate_doctors_no_of_doctors_to_show?: number;
}

export interface DoctorProfileResponse {
  /** Absent when the doctor does not exist. */
  doc?: ProfileDoctor;
  profile?: DoctorProfileTexts;
  /** Every practice location, bookable or not. */
  hospitals?: PracticeLocationRecord[];
  similar_doctors?: SuggestedDoctor[];
  insurance_text?: string;
  opd_balance?: RupeeAmount;
  opd_balance_status?: { value?: string; text?: string };
}
