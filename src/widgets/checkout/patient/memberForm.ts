import { updateUserProfile } from "@/api/account";
import { createPatient, updatePatient } from "@/api/patients";
import type { PatientRecord } from "@/model/patient";
import type { UserRecord } from "@/model/user";
import { sanitizeDay, sanitizeYear } from "@/services/dates/age";
import { sanitizeName } from "@/services/people/names";
import { sanitizeLocalNumber } from "@/services/people/phone";

import { buildDob, parseDob } from "../../person/birthDate";
import { BLANK_PERSON, type Person } from "../../person/person";
import { joinPhone, splitPatientPhone } from "../../person/splitPhone";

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

/** What each field keeps of the text typed into it. */
export const INPUT_FILTERS: { [Field in keyof Person]?: (value: Person[Field]) => Person[Field] } = {
  name: sanitizeName,
  number: (typed) => sanitizeLocalNumber(typed),
  dob: ({ day, month, year }) => ({ day: sanitizeDay(day), month, year: sanitizeYear(year) }),
};

/** A warning only: it does not stop a save. */
export const validatePhone = (number: string) =>
  number.length === 10 && !number.startsWith("3") ? "Invalid phone number" : undefined;

export function canSubmit(person: Person, stored: Person) {
  const { name, relationship, dob, number, gender } = person;
  const isFilled = [name.trim(), relationship, dob.day, dob.month, number, gender].every(Boolean);
  return isFilled && dob.year.length === 4 && JSON.stringify(person) !== JSON.stringify(stored);
}

export async function saveMember(mode: MemberFormMode, person: Person, user: UserRecord, member?: PatientRecord) {
  const { gender, relationship } = person;
  const name = person.name.trim();
  const dob = buildDob(person.dob);
  const patient = { name, gender, age: dob, relationShip: relationship, patient_phone: joinPhone(person) };

  if (mode === "myself") await updateUserProfile(user, { name, gender, dob });
  else if (member) await updatePatient({ ...patient, patient_id: member.patient_id }, user);
  else await createPatient({ ...patient, country_code: person.callingCode }, user);
  return name;
}
