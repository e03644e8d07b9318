/**
 * Defines what a record search consists of, with "" for anything not set, and completes partial
 * parameters into full criteria. The two groups can be spread over criteria to clear one part and
 * keep the other.
 */
export const ANY_PATIENT = { patientId: "", patientName: "" };
/** A doctor and a specialty exclude each other. */
export const ANY_SOURCE = { doctorId: "", doctorName: "", specialtyId: "", specialtyName: "" };
export const NO_CRITERIA = { ...ANY_PATIENT, ...ANY_SOURCE };

export type Criteria = typeof NO_CRITERIA;

/**
 * A name without an id counts as well.
 */
export const hasCriteria = (criteria: Criteria) => Object.values(criteria).some(Boolean);

export function criteriaIn(params: Partial<Criteria> = {}): Criteria {
  const {
    patientId = "",
    patientName = "",
    doctorId = "",
    doctorName = "",
    specialtyId = "",
    specialtyName = "",
  } = params;
  // A doctor's name is enough without an id, but a patient's name alone gives `NO_CRITERIA`.
  const isSearch = patientId || doctorId || specialtyId || doctorName;
  return isSearch ? { patientId, patientName, doctorId, doctorName, specialtyId, specialtyName } : NO_CRITERIA;
}
