/*
 * Turns a patient record into the age, phone and name that the screens show and that a lab visit
 * carries. The display line and the visit both get the age the same way, from the stored age first
 * and then the date of birth.
 */
import type { LabVisit } from "@/api/labOrders";
import type { SelectedLocation } from "@/model/location";
import type { PatientRecord } from "@/model/patient";
import { familyPhoneOf } from "@/services/people/phone";
import { currentUser } from "@/state/store";
import { cityIdOf } from "@/widgets/cities/servedCities";

import type { ServiceMode } from "../params";

const MAX_AGE = 200;

/** Whole years, from an age or a date of birth. */
export function toAgeYears(value: number | string | undefined, now = Date.now()) {
  // Missing or non-numeric input gives NaN, which fails both comparisons and falls through to the
  // date. "34.7" gives 34, while 1990 is too large to pass for an age.
  const years = Number(value);
  if (years > 0 && years < MAX_AGE) return Math.floor(years);

  // Anchored only at the start, so a time after the date does no harm.
  const [, year, month, day] = /^(\d{4})-(\d\d?)-(\d\d?)/.exec(String(value).trim())?.map(Number) ?? [];
  if (year === undefined || !month || !day) return undefined;
  const today = new Date(now);
  // One year comes off while this year's birthday is still ahead: born 1990-05-20, on 2024-05-19
  // that is 2024 - 1990 - 1 = 33, and 34 from the next day.
  const age = today.getFullYear() - year - Number(new Date(today.getFullYear(), month - 1, day) > today);
  return age >= 0 && age < MAX_AGE ? age : undefined;
}

const ageOf = ({ age, dob }: PatientRecord, now?: number) => toAgeYears(age) ?? toAgeYears(dob, now);

export function formatPatientLine(patient: PatientRecord, today: number) {
  const age = ageOf(patient, today);
  return { ageLine: age === undefined ? undefined : `${age} yrs`, phoneLine: patient.patient_phone || undefined };
}

/** `number` takes the place of the patient's own phone. For one without a phone, such as a child, the lab calls the account's. */
export const visitOf = async (
  patient: PatientRecord,
  serviceMode: ServiceMode,
  location: SelectedLocation,
  number?: string,
): Promise<LabVisit> => ({
  patientId: patient.patient_id,
  name: patient.profile_name ?? "",
  phone: number ?? (patient.patient_phone || familyPhoneOf(currentUser())),
  age: String(ageOf(patient) ?? ""),
  cityId: await cityIdOf(location),
  homeSample: serviceMode === "HOME_SAMPLE",
  consent: false,
});
