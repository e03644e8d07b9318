import { isAccountHolder, type PatientRecord } from "@/model/patient";

export const RELATIONS = ["Mother", "Father", "Spouse", "Daughter", "Son", "Other"];

/** A patient's relation to the account holder, for the forms that send it as a word. @public */
export const RELATIONSHIPS_ARRAY = RELATIONS.map((word) => ({ lable: word, value: word }));

/** The same relations for the forms that send a code, "1" to "6". */
export const RELATIONSHIPS_ARRAY_DROP_DOWN = RELATIONS.map((label, index) => ({ label, value: String(index + 1) }));

/** The server names a relation by its code or by its word, in any case. */
export function findRelationship(relation: string | number | null | undefined) {
  const wanted = String(relation ?? "").toLowerCase();
  return RELATIONSHIPS_ARRAY_DROP_DOWN.find(({ label, value }) => value === wanted || label.toLowerCase() === wanted);
}

/** A patient's relation as the user reads it. */
export const relationOf = (patient: PatientRecord, ownWord: "Me" | "You" = "Me") =>
  isAccountHolder(patient) ? ownWord : (patient.relationship ?? "");
