/*
 * Converts between a stored patient and the person that the form edits: personOfPatient on the way
 * in, memberFormOf on the way out.
 */
import type { PatientForm } from "@/api/patients";
import type { PatientRecord } from "@/model/patient";
import { findRelationship } from "@/services/people/relationships";
import { parseDob } from "@/widgets/person/birthDate";
import type { Person } from "@/widgets/person/person";
import { patientFormOf } from "@/widgets/person/savePatient";
import { splitPatientPhone } from "@/widgets/person/splitPhone";

export const NEW_MEMBER: Partial<Person> = { gender: "Female" };

/**
 * The relationship takes its listed label, so "mother" becomes "Mother" and an unknown one is left
 * blank. `||` makes an empty gender "Male" as well as a missing one.
 */
export const personOfPatient = (patient: PatientRecord, accountCallingCode: string | undefined): Partial<Person> => ({
  name: patient.name ?? "",
  relationship: findRelationship(patient.relationship)?.label ?? "",
  dob: parseDob(patient.dob),
  gender: patient.gender || "Male",
  ...splitPatientPhone(patient.patient_phone, accountCallingCode),
});

/** Here the name goes as typed, and the calling code only within the phone number. */
export const memberFormOf = (person: Person): PatientForm => ({
  ...patientFormOf(person),
  name: person.name,
  country_code: undefined,
});
