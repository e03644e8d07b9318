import type { PatientRecord } from "@/model/patient";
import type { UserRecord } from "@/model/user";
import { isValidDate } from "@/services/dates/age";
import { isPakistaniCallingCode } from "@/services/people/phone";

/** What the form holds about the chosen patient. */
export interface PatientValues {
  name: string;
  gender: string;
  /** "YYYY-MM-DD", or empty. */
  dob: string;
}

const DEFAULT_LAB_BIRTH_DATE = "1990-06-15";

export const isAbroad = ({ country_code }: UserRecord) =>
  Boolean(country_code) && !isPakistaniCallingCode(country_code);

/** Defaults stand in only for fields that are shown: nothing is saved that the user did not see. */
export function valuesOf(
  patient: Partial<PatientRecord> = {},
  shown: { gender: boolean; dob: boolean },
): PatientValues {
  const { name = "", gender, dob = "" } = patient;
  const defaultDob = shown.dob ? DEFAULT_LAB_BIRTH_DATE : "";
  return { name, gender: gender || (shown.gender ? "Female" : ""), dob: isValidDate(dob) ? dob : defaultDob };
}
