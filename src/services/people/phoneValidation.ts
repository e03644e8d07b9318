// The parser carries every country's numbering plan: import this file from forms only, never from start-up code.
import { parsePhoneNumberFromString } from "libphonenumber-js/min";

import { isPakistaniCallingCode } from "./phone";
import { isValid, ValidationKeys } from "./validation";

type Text = string | null | undefined;

/** The number must start with "+" and its country's code. */
export const isValidInternationalPhoneNumber = (number: Text) =>
  parsePhoneNumberFromString(number ?? "")?.isValid() ?? false;

/** No calling code counts as Pakistan's. A foreign number must include its code. */
export const validationForLocalAndInternationalNumber = (callingCode: Text, number: Text) =>
  !callingCode || isPakistaniCallingCode(callingCode)
    ? isValid(ValidationKeys.STRICT_PHONE, number)
    : isValidInternationalPhoneNumber(number);
