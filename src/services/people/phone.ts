import type { ServerPhone } from "@/model/flags";
import type { UserRecord } from "@/model/user";
import { settings } from "@platform/settings";

import { digitsOf } from "../texts/text";

type Text = string | null | undefined;

/** As it is dialled and shown. One with more digits than a local number begins with its calling code. */
export const phoneText = (phone: ServerPhone) =>
  typeof phone === "number"
    ? String(phone)
        .replace(/^\d{10}$/, "0$&")
        .replace(/^[1-9]\d{10,}$/, "+$&")
    : phone;

export const PAKISTAN_CALLING_CODE = "+92";

/** What a Pakistani mobile number may start with after its zero. */
export const pakistaniPhoneCodes = ["30", "31", "32", "33", "34", "35", "37"];

export const isPakistaniCallingCode = (callingCode: Text) => callingCode === PAKISTAN_CALLING_CODE;

/** The account holder's number as a booking carries it. */
export function accountPhoneOf({ phone, country_code }: UserRecord) {
  if (!phone) return "";
  if (!country_code) return phone.replace(/^0?/, "0");
  return isPakistaniCallingCode(country_code) ? phone.replace(PAKISTAN_CALLING_CODE, "0") : phone;
}

/** Where a patient without a phone, such as a child, is reached. */
export const familyPhoneOf = (user: UserRecord) => user.user_phone || accountPhoneOf(user);

export const dynamicPhoneNumberPlaceholder = (callingCode: Text) =>
  `Mobile number e.g ${isPakistaniCallingCode(callingCode) ? settings.EXAMPLE_MOBILE_NUMBER : "+1 XXX XXX XXXX"}`;

/** @public */
export const extractPhoneParts = (number: Text) => ({
  countryCode: PAKISTAN_CALLING_CODE,
  local: digitsOf(number).replace(/^92/, ""),
});

/** The digits that follow the calling code. */
export const sanitizeLocalNumber = (text: Text, maxLength = 10) => digitsOf(text).replace(/^0/, "").slice(0, maxLength);

/** "+923001234567" gives "03001234567". @public */
export const removeCountryCodeWithZero = (number: Text, callingCode: Text) =>
  callingCode ? number?.replace(callingCode, "0") : (number ?? undefined);
