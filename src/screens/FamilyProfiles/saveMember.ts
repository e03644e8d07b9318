/*
 * Sends the member form to the server, either as a new member or as a change to an existing one.
 * Both functions return what the service returns and let its failures through to the caller.
 */
import type { PatientForm } from "@/api/patients";
import type { ServerId } from "@/model/flags";
import type { UserRecord } from "@/model/user";
import { AnalyticsManager } from "@/services/analytics/AnalyticsManager";
import { WebEngageEventNames } from "@/services/analytics/WebEngageEventNames";
import { getAge } from "@/services/dates/age";
import { addPatient } from "@/services/people/addPatient";
import { editPatient } from "@/services/people/editPatient";
import { trimmedString } from "@/services/texts/text";

/**
 * The event is logged only once addPatient has succeeded, so a failed try is not counted.
 */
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

/**
 * Trims the name, unlike addMember, so "Nasreen Khan " is sent as "Nasreen Khan".
 */
export const updateMember = (patientId: ServerId, member: PatientForm, user: UserRecord) =>
  editPatient({ ...member, name: trimmedString(member.name), patient_id: patientId }, user);
