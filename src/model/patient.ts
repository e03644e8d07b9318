import type { ServerId } from "./flags";

/** Someone an account books for: the account holder (relationship "Self") or a family member. */
export interface PatientRecord {
  patient_id: ServerId;
  /** The account's id. */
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

/** The server writes "Self" in any case. Ids tell nothing: the `user_id` may stand on every patient of the account. */
export const isAccountHolder = ({ relationship }: PatientRecord) => String(relationship).toLowerCase() === "self";

export const accountHolderIn = (patients: readonly PatientRecord[]) => patients.find(isAccountHolder);

/** Whom a form that always shows a patient opens on. Only `accountHolderIn` says whose profile that is. */
export const openingPatientIn = (patients: readonly PatientRecord[]) => accountHolderIn(patients) ?? patients[0];
