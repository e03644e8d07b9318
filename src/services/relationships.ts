export const RELATIONS = ["Mother", "Father", "Spouse", "Daughter", "Son", "Other"];

/** A patient's relation to the account holder, for the forms that send it as a word. */
export const RELATIONSHIPS_ARRAY = RELATIONS.map((word) => ({ label: word, value: word }));

/** The same relations for the forms that send a code, "1" to "6". */
export const RELATIONSHIPS_ARRAY_DROP_DOWN = RELATIONS.map((label, index) => ({ label, value: String(index + 1) }));

/** The server names a relation by its code or by its word, in any case. */
export function findRelationship(relation: string | number | null | undefined) {
  const wanted = String(relation ?? "").toLowerCase();
  return RELATIONSHIPS_ARRAY_DROP_DOWN.find(({ label, value }) => value === wanted || label.toLowerCase() === wanted);
}

/** The word for a relation; one that we do not know is shown as it came. */
export const relationshipLabel = (relation: string | number | null | undefined) =>
  findRelationship(relation)?.label ?? String(relation ?? "");
