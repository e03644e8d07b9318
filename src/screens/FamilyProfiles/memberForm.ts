import type { PatientForm } from "@/api/patients";
import type { PatientRecord } from "@/model/patient";
import { findRelationship } from "@/services/people/relationships";
import { buildDob, parseDob } from "@/widgets/person/birthDate";
import type { Person } from "@/widgets/person/person";
import { joinPhone, splitPatientPhone } from "@/widgets/person/splitPhone";

export const NEW_MEMBER: Partial<Person> = { gender: "Female" };

export const personOfPatient = (patient: PatientRecord, accountCallingCode: string | undefined): Partial<Person> => ({
  name: patient.name ?? "",
  relationship: findRelationship(patient.relationship)?.label ?? "",
  dob: parseDob(patient.dob),
  gender: patient.gender || "Male",
  ...splitPatientPhone(patient.patient_phone, accountCallingCode),
});

export const patientFormOf = (person: Person): PatientForm => ({
  name: person.name,
  patient_phone: joinPhone(person),
  gender: person.gender,
  age: buildDob(person.dob),
  relationShip: person.relationship,
});
