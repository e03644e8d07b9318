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

export const isAbroad = ({ country_code }: UserRecord) =>
  Boolean(country_code) && !isPakistaniCallingCode(country_code);

/** What is unknown stays empty: a default would be saved as the patient's own. */
export const valuesOf = ({ name = "", gender = "", dob = "" }: Partial<PatientRecord> = {}): PatientValues => ({
  name,
  gender,
  dob: isValidDate(dob) ? dob : "",
});
