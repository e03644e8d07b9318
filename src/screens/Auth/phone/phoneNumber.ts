import { isValidPhoneNumber, parsePhoneNumberWithError } from "libphonenumber-js/min";

import { isPakistaniCallingCode, pakistaniPhoneCodes } from "@/services/people/phone";
import { isValid, ValidationKeys } from "@/services/people/validation";

export interface TypedPhone {
  callingCode: string;
  /** As typed, leading zeros included. */
  number: string;
}

const PREFIX_LENGTH = 2;

/** The number as the back end takes it. */
export const getFormattedPhoneNumberWithoutZero = ({ callingCode, number }: TypedPhone) =>
  (isPakistaniCallingCode(callingCode) ? number.replace(/^0+/, "") : number).trimEnd();

/** The full number as the phone sign-in service takes it. */
export function getFormatedNumber({ callingCode, number }: TypedPhone) {
  const parsed = parsePhoneNumberWithError(callingCode + number);
  return isPakistaniCallingCode(callingCode) ? parsed.number : parsed.formatInternational();
}

/** Whether a Pakistani number belongs to no mobile network. Nothing is judged until its prefix has been passed. */
export function hasUnknownPrefix(phone: TypedPhone, storedPrefixes?: readonly string[] | null) {
  const core = getFormattedPhoneNumberWithoutZero(phone);
  if (!isPakistaniCallingCode(phone.callingCode) || core.length <= PREFIX_LENGTH) return false;
  const prefixes = storedPrefixes?.length ? storedPrefixes : pakistaniPhoneCodes;
  return !core.startsWith("3") || !prefixes.includes(core.slice(0, PREFIX_LENGTH));
}

const hasSymbols = (number: string) => isValid(ValidationKeys.STRICT_NUMBER_ONLY, number);

export const isNumberValid = ({ callingCode, number }: TypedPhone) =>
  number !== "" && !hasSymbols(number) && isValidPhoneNumber(callingCode + number.trimEnd());
