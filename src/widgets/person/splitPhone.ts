import { parsePhoneNumberFromString } from "libphonenumber-js/min";

import { isPakistaniCallingCode, PAKISTAN_CALLING_CODE } from "@/services/people/phone";

export interface SplitPhone {
  /** "+" and its digits. */
  callingCode: string;
  number: string;
}

const stripLocalZero = ({ callingCode, number }: SplitPhone) => ({
  callingCode,
  number: isPakistaniCallingCode(callingCode) ? number.replace(/^0/, "") : number,
});

/** A code that no country has is cut after four digits, so that the phone can still be put together unchanged. */
function foreignCodeOf(phone: string) {
  const digits = parsePhoneNumberFromString(phone)?.countryCallingCode;
  return digits ? `+${digits}` : phone.slice(0, Math.min(5, phone.length - 1));
}

function split(phone: string, homeCode: string): SplitPhone {
  const after = (prefix: string, callingCode = prefix) => ({ callingCode, number: phone.slice(prefix.length) });
  const homeDigits = homeCode.replace(/^\+/, "");

  if (phone.startsWith(homeCode)) return after(homeCode);
  if (/^\+\d{2,}$/.test(phone)) return after(foreignCodeOf(phone));
  if (phone.startsWith(homeDigits)) return after(homeDigits, homeCode);
  return { callingCode: homeCode, number: phone.replace(/^\+\d*/, "") };
}

/** Takes a stored phone apart for a form. One in local form belongs to the account's own calling code. */
export const splitPatientPhone = (phone: string | null | undefined, accountCode: string | null | undefined) =>
  stripLocalZero(split(phone ?? "", String(accountCode || PAKISTAN_CALLING_CODE)));

/** A foreign number is often typed with its country's own leading zero, with which nobody can dial it from elsewhere. */
export function joinPhone({ callingCode, number }: SplitPhone) {
  const phone = number && callingCode + number;
  return (!isPakistaniCallingCode(callingCode) && parsePhoneNumberFromString(phone)?.number) || phone;
}

/** Compares what is typed: taking a wrong leading zero away is a change, though both join to the same phone. */
export const isSamePhone = (one: SplitPhone, other: SplitPhone) =>
  one.number === other.number && (!one.number || one.callingCode === other.callingCode);
