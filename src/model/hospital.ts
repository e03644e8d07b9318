import type { DoctorRecord } from "./doctor";
import type { ServerId } from "./flags";

export interface HospitalSpeciality {
  speciality_id: ServerId;
  name: string;
  /** The `key` of a specialty shortcut. */
  icon?: string;
}

export interface HospitalOffer {
  /** An empty title means that there is no offer. */
  title?: string;
  details?: string;
  terms_and_conditions?: string[];
}

/** A hospital's profile, with one page of its doctors. */
export interface HospitalRecord {
  name: string;
  picture?: string;
  address?: string;
  city?: string;
  /** "latitude, longitude". */
  hosp_lat_lang?: string;
  timings?: string | null;
  /** HTML. */
  about?: string;
  /** Joined by ", ". */
  services?: string;
  facilities?: string;
  offer?: HospitalOffer | null;
  hospital_specialization?: HospitalSpeciality[];
  hospital_doctors?: DoctorRecord[];
  doc_count?: number;
  page_limit?: number;
}

/** A doctor of the partner clinic whose referral code the user entered. */
export interface CampaignDoctor {
  id: ServerId;
  name: string;
  specializations?: string;
  profile_image?: string;
}
