import { isSameId, type ServerId } from "@/model/flags";
import { accountHolderIn, isAccountHolder, type PatientRecord } from "@/model/patient";
import type { UserRecord } from "@/model/user";

type ConsultationFor = "myself" | "family";

export interface PatientChoice {
  /** Missing while it is not known whose the earlier appointment is. */
  consultationFor?: ConsultationFor;
  /** The family member, once one is chosen. */
  memberId?: ServerId;
}

export const hasName = (user: UserRecord) => Boolean(user.name?.trim() || user.user_nicename?.trim());

export const findPatient = (patients: readonly PatientRecord[], id: ServerId | null | undefined) =>
  patients.find(({ patient_id }) => isSameId(patient_id, id));

/** The choice that a step opens on: the patient of an earlier appointment, or else the user. */
export function openingChoice(
  patients: readonly PatientRecord[] | undefined,
  earlierId: ServerId | undefined,
): PatientChoice {
  if (!patients && earlierId) return {};
  const earlier = findPatient(patients ?? [], earlierId);
  return earlier && !isAccountHolder(earlier)
    ? { consultationFor: "family", memberId: earlier.patient_id }
    : { consultationFor: "myself" };
}

export const chosenPatient = (patients: readonly PatientRecord[], { consultationFor, memberId }: PatientChoice) =>
  consultationFor === "myself" ? accountHolderIn(patients) : findPatient(patients, memberId);
