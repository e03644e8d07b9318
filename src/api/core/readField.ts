import { phoneText } from "@/services/people/phone";
import { withoutGaps } from "@foundation/replies/withoutGaps";

const PHONES = ["phone", "user_phone", "patient_phone"];
const CALLING_CODES = ["country_code", "dialing_code"];

const dropGaps = withoutGaps();

/** Reads a reply's JSON, field by field: lists without gaps, and the numbers of people, which forms edit, as text. */
export function readField(name: string, value: unknown) {
  if (typeof value !== "number") return dropGaps(name, value);
  if (CALLING_CODES.includes(name)) return `+${value}`;
  return PHONES.includes(name) ? phoneText(value) : value;
}
