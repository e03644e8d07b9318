import { updateUserProfile } from "@/api/account";
import type { PatientRecord } from "@/model/patient";
import type { UserRecord } from "@/model/user";
import { sanitizeDay, sanitizeYear } from "@/services/dates/age";
import { editPatient } from "@/services/people/editPatient";
import { sanitizeName } from "@/services/people/names";
import { isPakistaniCallingCode, sanitizeLocalNumber } from "@/services/people/phone";
import { digitsOf } from "@/services/texts/text";
import { mergeUser } from "@/state/slices/user";
import { isSignedIn, store } from "@/state/store";

import { buildDob, monthNameToNum, parseDob } from "../../person/birthDate";
import { BLANK_PERSON, personRules, type Person, type PersonFilters, type PersonRules } from "../../person/person";
import { addFamilyMember, patientFormOf } from "../../person/savePatient";
import { isSamePhone, splitPatientPhone } from "../../person/splitPhone";

export type MemberFormMode = "add" | "update" | "myself";

const UPDATE = { button: "Update", busyButton: "Updating..." };

export const MEMBER_FORM_TEXTS = {
  add: { title: "Add a new family member", button: "Add", busyButton: "Adding...", done: "Patient added successfully" },
  update: { ...UPDATE, title: "Update a family member", done: "Patient updated successfully" },
  myself: { ...UPDATE, title: "Your details", done: "" },
};

export const MEMBER_RELATIONS = ["Father", "Mother", "Brother", "Sister", "Spouse", "Child"];

export const personOf = (member: PatientRecord | undefined, user: UserRecord): Person => ({
  ...BLANK_PERSON,
  ...(member && {
    name: member.name ?? "",
    relationship: member.relationship ?? "",
    dob: parseDob(member.dob),
    gender: member.gender ?? "",
    ...splitPatientPhone(member.patient_phone, user.country_code),
  }),
});

export const INPUT_FILTERS: PersonFilters = {
  name: sanitizeName,
  // Not cut to the ten digits of a Pakistani number: one abroad can be longer, and its country may be chosen after it.
  number: (typed) => sanitizeLocalNumber(typed, Infinity),
  dob: ({ day, month, year }) => ({ day: sanitizeDay(day), month, year: sanitizeYear(year) }),
};

const INVALID_PHONE = "Invalid phone number";

/** Shown while typing, so it waits for all ten digits of a Pakistani number. */
export function validatePhone({ callingCode, number }: Person) {
  const digits = digitsOf(number);
  const isWrong = isPakistaniCallingCode(callingCode) && digits.length >= 10 && !/^3\d{9}$/.test(digits);
  return isWrong ? INVALID_PHONE : undefined;
}

/** A stored number is let through as it is: the form may not even be able to change it. */
export const memberRules = (stored: Person): PersonRules => ({
  dob: personRules.dob,
  number: (person) =>
    !isSamePhone(person, stored) && (validatePhone(person) ?? personRules.number(person)) ? INVALID_PHONE : undefined,
});

export function canSubmit(person: Person, stored: Person) {
  const { name, relationship, dob, number, gender } = person;
  const isFilled = [name.trim(), relationship, dob.day, dob.month, number, gender].every(Boolean);
  return isFilled && dob.year.length === 4 && JSON.stringify(person) !== JSON.stringify(stored);
}

export async function saveMember(mode: MemberFormMode, person: Person, user: UserRecord, member?: PatientRecord) {
  const { year, month, day } = person.dob;
  // This form sends the day as it was typed, without a leading zero.
  const age = `${year}-${monthNameToNum(month)}-${day}`;
  if (mode === "add" || !member) return addFamilyMember(person, user, { age });

  const patient = { ...patientFormOf(person), age };
  if (mode === "myself") {
    const { name, gender } = patient;
    await updateUserProfile(user, { name, gender, dob: age });
    // Here rather than in `onSuccess`, which does not run for a user who has left the booking meanwhile.
    if (isSignedIn(user)) store.dispatch(mergeUser({ user_nicename: name, gender, dob: buildDob(person.dob) }));
    return { ...member, name, gender, dob: age };
  }
  const patient_phone = (isSamePhone(person, personOf(member, user)) && member.patient_phone) || patient.patient_phone;
  return editPatient({ ...patient, patient_phone, patient_id: member.patient_id }, user);
}
