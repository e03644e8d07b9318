import * as flagDrawings from "country-flag-icons/string/3x2";
import { getCountryCallingCode, isSupportedCountry } from "libphonenumber-js/min";

// Hermes has no `Intl.DisplayNames`, so the names ship with the app, in alphabetical order.
import countryNames from "./countryNames.json";

export interface Country {
  /** The two-letter code, such as "PK". */
  cca2: string;
  name: string;
  /** Without "+". The first is the one to dial. */
  callingCode: string[];
}

const COUNTRIES = Object.entries(countryNames).flatMap(([cca2, name]): Country[] =>
  isSupportedCountry(cca2) ? [{ cca2, name, callingCode: [getCountryCallingCode(cca2)] }] : [],
);

const OTHER_NAMES: Record<string, string> = { AE: "uae", GB: "uk", SA: "ksa", TR: "turkey", US: "usa" };

const plain = (text: string) =>
  text
    .normalize("NFD")
    .replace(/[\u0300-\u036f]/g, "")
    .toLowerCase();

/** How well a country fits a search, best first; -1 when it does not. */
function rank({ cca2, name, callingCode }: Country, search: string) {
  const digits = search.replace(/^(\+|00)/, "");
  return [
    callingCode.includes(digits) || OTHER_NAMES[cca2] === search,
    plain(name).startsWith(search) || callingCode.some((code) => code.startsWith(digits)),
    plain(name).includes(search) || plain(cca2) === search || OTHER_NAMES[cca2]?.startsWith(search),
  ].indexOf(true);
}

/** Finds countries by name or calling code. Without a search it gives all of them, the `selected` one first. */
export function findCountries(query: string, selected?: string) {
  const search = plain(query.trim());
  const rankOf = (country: Country) => (search ? rank(country, search) : Number(country.cca2 !== selected));
  return [0, 1, 2].flatMap((place) => COUNTRIES.filter((country) => rankOf(country) === place));
}

const FLAGS = new Map<string, unknown>(Object.entries(flagDrawings));

/** A flag as SVG text. */
export function flagOf(cca2: string) {
  const drawing = FLAGS.get(cca2.toUpperCase());
  return typeof drawing === "string" ? drawing : undefined;
}
