import type { PatientForm } from "@/api/patients";
import type { PatientRecord } from "@/model/patient";
import type { UserRecord } from "@/model/user";
import { AnalyticsManager } from "@/services/analytics/AnalyticsManager";
import { WebEngageEventNames } from "@/services/analytics/WebEngageEventNames";
import { getAge } from "@/services/dates/age";
import { addPatient } from "@/services/people/addPatient";
import { editFromForm } from "@/services/people/editPatient";
import { trimmedString } from "@/services/texts/text";
import type { Person } from "@/widgets/person/person";

import { memberFormOf, personOfPatient } from "./memberForm";

export async function addMember(member: PatientForm, user: UserRecord) {
  const added = await addPatient(member, user);
  AnalyticsManager.logWebEngageEvent(WebEngageEventNames.ADDED_PROFILE, {
    Name: member.name,
    Relationship: member.relationShip,
    Phone: member.patient_phone,
    Age: Number(getAge(member.age)),
    Gender: member.gender,
  });
  return added;
}

export function updateMember(patient: PatientRecord, person: Person, user: UserRecord) {
  const formOf = (entered: Person) => ({ ...memberFormOf(entered), name: trimmedString(entered.name) });
  const stored = personOfPatient(patient, user.country_code);
  return editFromForm(patient, { from: formOf(stored), to: formOf(person) }, user);
}
