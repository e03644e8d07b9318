import { EMPTY_STRING } from "../constants";
import { A_STRING, AN_STRING } from "./labels";

type Text = string | null | undefined;

export const capitalize = (text?: Text) => (text ? text.charAt(0).toUpperCase() + text.slice(1) : "");

export const lowerCaseFirstLetter = (text: Text) => (text ? text.charAt(0).toLowerCase() + text.slice(1) : "");

/** Trims the end only. */
export const trimmedString = (text: Text) => text?.trimEnd() ?? EMPTY_STRING;

/** @public */
export const stringNotEmpty = (text: Text): text is string => Boolean(text);

export const digitsOf = (text: Text) => text?.replace(/\D/g, "") ?? "";

const WRITTEN_AMOUNT = /^(?:(?:rs|pkr)\.?)?\s*((?:\d{1,3}(?:,\d{2,3})*,\d{3}|\d*)(?:\.\d{1,2})?)(?:\/-)?$/i;

/**
 * The sum that a patient has written: "Rs. 1,500.50" gives "1500.50". Nothing for a sum of 0, and for one that can be read in
 * two ways, such as "1.500".
 */
export function writtenAmount(text: Text) {
  const amount = WRITTEN_AMOUNT.exec(text?.trim() ?? "")?.[1]?.replaceAll(",", "");
  return Number(amount) > 0 ? amount : undefined;
}

/** @public */
export const removeCharacterFromString = (text: Text, start = 0, end = 0) => text?.slice(start, end) ?? "";

export const getListDataFromString = (text: Text) => (text ? text.split(", ") : []);

/** "Skin Specialist" gives "skin-specialist". */
export const convertWhiteSpaceIntoDashAndLowerCase = (text: Text) => text?.replace(/\s+/g, "-").toLowerCase();

/** "skin-specialist?page=2" gives "Skin Specialist". */
export const convertDashIntoWhiteSpaceAndCapitalize = (slug: Text) =>
  slug?.split("?")[0]?.split("-").map(capitalize).join(" ");

/** Title case, but for the brand, which is always written in lower case. */
export const properCasingOfButtonText = (text: Text) =>
  text
    ?.toLowerCase()
    .split(" ")
    .map((word) => (word === "heliva" ? word : capitalize(word)))
    .join(" ");

/** Spelled with a vowel, spoken with a consonant. */
const CONSONANT_SOUNDS = new Set(["urologist", "uro-oncologist"]);

export function isVowel(word: Text) {
  const spelling = trimmedString(word).toLowerCase();
  return /^[aeiou]/.test(spelling) && !CONSONANT_SOUNDS.has(spelling);
}

export const articleFor = (word: Text) => (isVowel(word) ? AN_STRING : A_STRING);

export const handleSingularPlural = (count: number | string | null | undefined) => (Number(count) > 1 ? "s" : "");

/** 57 gives "50+". */
export const formatReviewCount = (count: number | string | null | undefined) =>
  Number(count) > 0 ? `${Math.floor(Number(count) / 10) * 10}+` : "0";

export const truncateText = (text: string, length: number) =>
  text.length > length ? `${text.slice(0, length)}...` : text;
