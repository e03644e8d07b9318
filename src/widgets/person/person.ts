import { PAKISTAN_CALLING_CODE } from "@/services/people/phone";
import { validationForLocalAndInternationalNumber } from "@/services/people/phoneValidation";
import { isValid, ValidationKeys } from "@/services/people/validation";
import { FIELD_NOT_EMPTY_ERROR, NAME_ERROR, PHONE_ERROR } from "@/services/texts/messages";

import { isValidDob, NO_BIRTH_DATE, type BirthDate } from "./birthDate";
import { joinPhone, type SplitPhone } from "./splitPhone";

/** What the app's forms ask about a person. Each form shows the fields that it needs. */
export interface Person extends SplitPhone {
  name: string;
  email: string;
  /** The relation's word, such as "Mother". */
  relationship: string;
  dob: BirthDate;
  gender: string;
}

export type PersonField = keyof Person;
export type PersonErrors = Partial<Record<PersonField, string>>;

/** For each field that a form checks: the message when it is wrong. */
export type PersonRules = { [Field in PersonField]?: (person: Person) => string | undefined };

/** What each field keeps of the text typed into it. */
export type PersonFilters = { [Field in PersonField]?: (value: Person[Field]) => Person[Field] };

export const genderButtons = ["Male", "Female"];

export const INVALID_DOB_ERROR = "Enter a valid date of birth";

export const BLANK_PERSON: Person = {
  name: "",
  email: "",
  relationship: "",
  dob: NO_BIRTH_DATE,
  gender: "",
  callingCode: PAKISTAN_CALLING_CODE,
  number: "",
};

/** The usual checks. A form takes those of its own fields. */
export const personRules = {
  name: ({ name }) => (isValid(ValidationKeys.STRICT_NAME, name) ? undefined : NAME_ERROR),
  relationship: ({ relationship }) => (relationship ? undefined : "Please select a relationship"),
  dob: ({ dob }) => {
    if (isValidDob(dob)) return undefined;
    return dob.day || dob.month || dob.year ? INVALID_DOB_ERROR : FIELD_NOT_EMPTY_ERROR;
  },
  gender: ({ gender }) => (gender ? undefined : "Please select a gender"),
  number: (person) =>
    validationForLocalAndInternationalNumber(person.callingCode, joinPhone(person)) ? undefined : PHONE_ERROR,
} satisfies PersonRules;

export const errorsOf = (person: Person, rules: PersonRules): PersonErrors =>
  Object.fromEntries(Object.entries(rules).map(([field, rule]) => [field, rule(person)]));
