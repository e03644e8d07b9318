export const codeLength = (viaCall: boolean) => (viaCall ? 4 : 6);

/** The first whole word of six digits in a message. */
export const codeIn = (message: string) => /\b\d{6}\b/.exec(message)?.[0];

const SHOWN_DIGITS = 3;

export function getMaskedPhoneNumber(callingCode: string, number: string) {
  const hidden = number.length - 2 * SHOWN_DIGITS;
  if (hidden <= 0) return `${callingCode} ${number}`;
  return `${callingCode} ${number.slice(0, SHOWN_DIGITS)}${"*".repeat(hidden)}${number.slice(-SHOWN_DIGITS)}`;
}
