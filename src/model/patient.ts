import type { ServerId } from "./flags";

/** Someone an account books for: the account holder (relationship "Self") or a family member. */
export interface PatientRecord {
  patient_id: ServerId;
  /** Set on the account holder's own profile. */
  user_id?: ServerId;
  name?: string;
  profile_name?: string;
  relationship?: string;
  gender?: string;
  /** "YYYY-MM-DD" */
  dob?: string;
  age?: number | string;
  phone?: string;
  patient_phone?: string;
  /** The partner lab takes no more orders for this patient's number. The two texts say so to the user. */
  dazizida_lab_order_limit_reached?: boolean;
  dazizida_lab_order_limit_alert?: string;
  dazizida_lab_order_limit_message?: string;
}

export const isAccountHolder = (patient: PatientRecord) => patient.relationship === "Self";
