import { PAKISTAN_CALLING_CODE } from "@/services/people/phone";
import { digitsOf } from "@/services/texts/text";

export interface FamilyMemberValues {
  fullName: string;
  relationship: string;
  day: string;
  month: string;
  year: string;
  /** The dial code, such as "+92". */
  countryCode: string;
  phone: string;
  gender: string | null;
}

export type FamilyMemberField = keyof FamilyMemberValues;

export const DEFAULT_VALUES: FamilyMemberValues = {
  fullName: "",
  relationship: "",
  day: "",
  month: "",
  year: "",
  countryCode: PAKISTAN_CALLING_CODE,
  phone: "",
  gender: null,
};

const FILTERS: Partial<Record<FamilyMemberField, (text: string) => string>> = {
  day: (text) => digitsOf(text).slice(0, 2),
  month: (text) => text.slice(0, "September".length),
  year: (text) => digitsOf(text).slice(0, 4),
  phone: digitsOf,
};

export const withTyped = (values: FamilyMemberValues, field: FamilyMemberField, text: string) => ({
  ...values,
  [field]: FILTERS[field]?.(text) ?? text,
});

export const isComplete = ({ fullName, relationship, day, month, year, phone, gender }: FamilyMemberValues) =>
  Boolean(fullName.trim() && relationship.trim() && gender) &&
  day.length === 2 &&
  month.length >= 2 &&
  year.length === 4 &&
  phone.trim().length >= 7;
