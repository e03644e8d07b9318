/*
 * Judges a phone number while it is typed, tests it as a whole, and gives it the form in which it
 * is stored.
 */
import { networkOf } from "@/services/people/networkProviders";
import { isPakistaniCallingCode } from "@/services/people/phone";
import { isValidInternationalPhoneNumber } from "@/services/people/phoneValidation";
import { ValidationKeys, validationMap } from "@/services/people/validation";
import { INVALID_PHONE_FORMAT_MESSAGE, PHONE_ERROR } from "@/services/texts/messages";
import type { SplitPhone } from "@/widgets/person/splitPhone";

/** What the field keeps of a typed number, and what its first digits already tell. */
export function readTypedPhone({ callingCode, number }: SplitPhone) {
  // The checks look at the number without leading zeros: 03451234567 is judged as 3451234567 but
  // returned as typed.
  const digits = number.replace(/^0+/, "");
  // Foreign numbers, and those of up to two digits, get no verdict yet.
  if (!isPakistaniCallingCode(callingCode) || digits.length <= 2) return { number: digits };
  if (!digits.startsWith("3")) return { number, error: INVALID_PHONE_FORMAT_MESSAGE };
  // So 361 is refused, while 345 goes on to the network lookup.
  if (Number(digits[1]) > 5) return { number, error: PHONE_ERROR };
  return { number, provider: networkOf(digits) };
}

export const hasSpecialChar = (number: string) => validationMap(ValidationKeys.STRICT_NUMBER_ONLY).test(number);

export const isAcceptable = ({ callingCode, number }: SplitPhone) =>
  isValidInternationalPhoneNumber(callingCode + number) && !hasSpecialChar(number);

/** Only a Pakistani number is stored with a leading zero. */
export const storedPhoneOf = ({ callingCode, number }: SplitPhone) =>
  isPakistaniCallingCode(callingCode) && !number.startsWith("0") ? `0${number}` : number;
