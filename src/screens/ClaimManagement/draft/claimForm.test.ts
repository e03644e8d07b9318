/*
 * Checks what `draftOf` takes from a filled form, and when it gives no draft.
 */
import { BLANK_CLAIM, CATEGORIES, type ClaimForm, draftOf } from "./claimForm";

/**
 * Relies on the order of `CATEGORIES`.
 */
const [visit, lab, medicine] = CATEGORIES;

/**
 * Every category has its own texts, and a relation is set though the patient is "Myself", so
 * leftovers would show up in a draft.
 */
const FILLED: ClaimForm = {
  ...BLANK_CLAIM,
  patientName: "Sana",
  relation: "Mother",
  providers: { APPOINTMENT: "Amna", LAB_TEST: "City Lab" },
  amounts: { APPOINTMENT: "9000", LAB_TEST: "5000", MEDICINE: "5001" },
};

test("a draft holds only what belongs to the chosen category and patient", () => {
  expect(draftOf({ ...FILLED, category: lab }, 5000)).toEqual({
    patient_name: "Sana",
    patient_relation: "self",
    claim_type: "LAB_TEST",
    provider_id: "",
    provider_name: "City Lab",
    claim_amount: "5000",
  });
});

// Each row breaks one rule only: 5001 is one above 5000, while 9000 equals its balance.
test.each<[string, Partial<ClaimForm>, number]>([
  ["more than the balance", { category: medicine }, 5000],
  ["a visit without a speciality", { category: visit }, 9000],
  ["a family member without a relation", { category: lab, forFamily: true, relation: undefined }, 5000],
])("%s cannot be saved", (_, changes, balance) => {
  expect(draftOf({ ...FILLED, ...changes }, balance)).toBeUndefined();
});
