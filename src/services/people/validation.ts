export const ValidationKeys = {
  NAME: "name",
  STRICT_NAME: "strict_name",
  STRICT_EMAIL: "strict_email",
  STRICT_PHONE: "strict_phone",
  STRICT_NUMBER_ONLY: "strict_number_only",
} as const;

type ValidationKey = (typeof ValidationKeys)[keyof typeof ValidationKeys];

// These run on every keystroke. Each can match a text in one way only, so a long text that fails late stays cheap.
const RULES: Record<ValidationKey, RegExp> = {
  name: /^(?:[a-z](?:[a-z]|[',. -][a-z ])*)?$/i,
  strict_name: /^(?:[a-z]*\.)?[a-z ]*$/i,
  strict_email: /^\w+(?:[.-]\w+)*@\w+(?:[.-]\w+)*\.\w{2,3}$/,
  strict_phone: /^(?:(?:\+92|0092)-?\d{3}-?\d{7}|\d{4}-?\d{7})$/,
  // Inverted: it matches a text with a symbol that a number field must refuse.
  strict_number_only: /[ `!@#$%^&*()_+\-=[\]{};':"\\|,.<>/?~]/,
};

export const validationMap = (key: ValidationKey) => RULES[key];

/** White space at the end is ignored; a text with nothing else is never valid. */
export function isValid(key: ValidationKey, text: string | null | undefined) {
  const trimmed = text?.trimEnd();
  return trimmed ? validationMap(key).test(trimmed) : false;
}
