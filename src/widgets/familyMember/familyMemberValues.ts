/*
 * Translates between the host's flat values and the `Person` that the form edits, and sets the
 * rules for typing and for completeness.
 */
import { digitsOf } from "@/services/texts/text";

import { BLANK_PERSON, type Person, type PersonFilters } from "../person/person";

/** A person as the flow's host gives and takes one. */
export interface FamilyMemberValues {
  fullName: string;
  relationship: string;
  day: string;
  month: string;
  year: string;
  /** The dial code, such as "+92". */
  countryCode: string;
  phone: string;
  /**
   * Null while none is chosen, where `Person` has an empty string.
   */
  gender: string | null;
}

export const valuesOf = ({ name, relationship, dob, callingCode, number, gender }: Person): FamilyMemberValues => ({
  fullName: name,
  relationship,
  ...dob,
  countryCode: callingCode,
  phone: number,
  gender: gender || null,
});

/**
 * Fields the host leaves out come from the blank person. Whatever is not named in the
 * destructuring ends up in `dob`, so a new field of `FamilyMemberValues` must be named there.
 */
export function personFrom(given: Partial<FamilyMemberValues> | undefined): Partial<Person> {
  const { fullName, relationship, countryCode, phone, gender, ...dob } = { ...valuesOf(BLANK_PERSON), ...given };
  return { name: fullName, relationship, dob, callingCode: countryCode, number: phone, gender: gender ?? "" };
}

/**
 * Non-digits go before the cut, so they do not use up places. "September" is the longest English
 * month name.
 */
export const FILTERS: PersonFilters = {
  dob: ({ day, month, year }) => ({
    day: digitsOf(day).slice(0, 2),
    month: month.slice(0, "September".length),
    year: digitsOf(year).slice(0, 4),
  }),
  number: digitsOf,
};

/**
 * Tests lengths, not calendar dates: a month of "09" or "May" passes, "9" does not. The dial code
 * is not asked for.
 */
export const isComplete = ({ name, relationship, dob, number, gender }: Person) =>
  Boolean(name.trim() && relationship.trim() && gender) &&
  dob.day.length === 2 &&
  dob.month.length >= 2 &&
  dob.year.length === 4 &&
  number.length >= 7;
