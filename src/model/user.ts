import { isSet, type ServerFlag, type ServerId } from "./flags";
import type { CampaignDoctor } from "./hospital";

/** The signed-in user as the server sent it. An empty record means that nobody is signed in. */
export interface UserRecord {
  ID?: ServerId;
  token?: string;
  user_nicename?: string;
  name?: string;
  user_email?: string;
  phone?: string;
  user_phone?: string;
  /** The calling code, such as "+92". */
  country_code?: string;
  dialing_code?: string;
  gender?: string;
  /** "YYYY-MM-DD" */
  dob?: string;
  age?: number | string;
  city?: { name?: string };
  pic?: string;
  is_insured?: ServerFlag;
  package_name?: string;
  insurance_covered_by?: string;
  is_lab_covered?: ServerFlag;
  is_medicine_covered?: ServerFlag;
  opd_balance?: number | string;
  wallet_amount?: number | string;
  app_new_user?: ServerFlag;
  user_consent?: ServerFlag;
  /** Seconds of waiting for an instant call before leaving is offered. */
  leaveCallInterval?: number;
  /** Seconds of waiting before the user is told that the doctors are busy. */
  nudgeInterval?: number;
}

/** The server's copy of the details that profile completion edits. */
export interface UserInfo {
  user_nicename?: string;
  email?: string;
  dob?: string;
  gender?: string;
  user_phone?: string;
  company_name?: string;
}

/** What completing the profile has earned the user. */
export interface ProfileIncentive {
  /** Not empty when the user now belongs to an employer's plan. */
  corporate_user_id?: ServerId | null;
  insurance_covered_by?: string;
  referral_data?: {
    campaign_type?: string;
    hospital_name?: string;
    doctors?: CampaignDoctor[];
    type?: string;
    /** When the referral bonus lapses, as "YYYY-MM-DD HH:mm:ss". */
    expiration_date?: string;
  } | null;
}

/** What signing in agrees to, and the addresses behind its links. */
export interface ConsentText {
  label?: string;
  url?: { terms_of_use?: string; privacy_policy?: string };
}

export interface PhoneCheckResult {
  response?: { existing_user?: ServerFlag; enable_voice_otp?: ServerFlag };
  /** 1: the back end sends the code; 2: the phone sign-in service does. */
  otp_type?: number | string;
  otp_sent?: boolean;
  terms_and_conditions?: ConsentText;
}

export const isInsured = (user: UserRecord) => isSet(user.is_insured);
