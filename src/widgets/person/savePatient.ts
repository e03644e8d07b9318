import { Refusal } from "@/api/core/failures";
import type { PatientForm } from "@/api/patients";
import type { UserRecord } from "@/model/user";
import { addPatient } from "@/services/people/addPatient";

import { buildDob } from "./birthDate";
import type { Person } from "./person";
import { joinPhone } from "./splitPhone";

export const patientFormOf = (person: Person): PatientForm => ({
  name: person.name.trim(),
  gender: person.gender,
  age: buildDob(person.dob),
  relationShip: person.relationship,
  patient_phone: joinPhone(person),
  country_code: person.callingCode,
});

/** Adds a family member and gives the new record. `fields` are for a form that sends something its own way. */
export async function addFamilyMember(person: Person, user: UserRecord, fields?: Partial<PatientForm>) {
  const added = await addPatient({ ...patientFormOf(person), ...fields }, user);
  if (!added) throw new Refusal(undefined);
  return added;
}
