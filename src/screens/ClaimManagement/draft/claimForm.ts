/*
 * Holds the choices of the claim form and the rules that turn its state into a draft.
 * `amountError` judges the amount alone and gives the text shown under the field; `draftOf` calls
 * it too, and then checks that nothing required is absent.
 */
import type { ClaimDraft, ClaimType } from "@/model/claim";
import type { SpecializationRecord } from "@/model/doctorSearch";
import { writtenAmount } from "@/services/texts/text";

export const RELATIONS = ["Father", "Mother", "Spouse", "Son", "Daughter"];

/**
 * `value` is the key under which the typed texts are kept, and `provider` holds the heading and
 * then the placeholder of its field.
 */
export const CATEGORIES = [
  {
    text: "Doctor Consultation Fee",
    value: "APPOINTMENT",
    provider: ["Doctor name", "e.g. Ali Raza"],
    amount: "Doctor Fee",
  },
  { text: "Lab Tests Bill", value: "LAB_TEST", provider: ["Lab name", "e.g. City Lab"], amount: "Lab Test Bill" },
  { text: "Medicine Bill", value: "MEDICINE", provider: undefined, amount: "Medicine Bill" },
] as const;

export interface ClaimForm {
  forFamily: boolean;
  relation?: string;
  patientName: string;
  category?: (typeof CATEGORIES)[number];
  speciality?: SpecializationRecord;
  /** What was typed under each category stays with it. */
  providers: Partial<Record<ClaimType, string>>;
  amounts: Partial<Record<ClaimType, string>>;
}

export const BLANK_CLAIM: ClaimForm = { forFamily: false, patientName: "", providers: {}, amounts: {} };

/** What is wrong with the amount that was written. Where the balance is unknown, it is left to the server to say. */
export function amountError({ category, amounts }: ClaimForm, balance = Infinity) {
  // An amount not yet written is no error, so an untouched field shows no message; `draftOf` makes
  // its own check for it.
  const written = category && amounts[category.value];
  if (!written) return undefined;
  const amount = writtenAmount(written);
  if (!amount) return "Please enter a valid amount.";
  // The whole balance may be claimed: with 5000 left, "5000" passes and "5001" does not.
  return Number(amount) > balance ? "Entered amount exceeds the OPD balance. Please enter a valid amount." : undefined;
}

/** Nothing until the form may be saved. */
export function draftOf(claim: ClaimForm, balance: number | undefined): ClaimDraft | undefined {
  const { category, speciality, patientName } = claim;
  // For a family member without a relation this is undefined, which stops the draft below.
  const relation = claim.forFamily ? claim.relation : "self";
  if (!category || !relation || !patientName.trim() || amountError(claim, balance)) return undefined;

  const provider = claim.providers[category.value] ?? "";
  const amount = writtenAmount(claim.amounts[category.value]);
  const isVisit = category.value === "APPOINTMENT";
  // A medicine bill has no provider field, so its empty provider is accepted; the other categories
  // need one.
  if (!amount || (category.provider && !provider) || (isVisit && !speciality)) return undefined;

  return {
    patient_name: patientName,
    patient_relation: relation,
    claim_type: category.value,
    provider_id: "",
    provider_name: provider,
    claim_amount: amount,
    ...(isVisit && speciality?.specialization_id ? { speciality: speciality.specialization_id } : null),
  };
}
