import { DOMAIN } from "@/api/core/bases";

import { PAKISTAN_SLUG, SLASH } from "../constants";
import { convertWhiteSpaceIntoDashAndLowerCase } from "../texts/text";

type Text = string | null | undefined;

/** The web address of a specialty's doctors in a city; empty when either name is missing. */
export function constructSpecialtyUrl(city: Text, specialty: Text) {
  if (!city || !specialty) return "";
  return DOMAIN + [PAKISTAN_SLUG, city, specialty].map(convertWhiteSpaceIntoDashAndLowerCase).join(SLASH);
}

function decoded(value: string) {
  try {
    return decodeURI(value);
  } catch {
    // Links come from outside, and a stray "%" must not stop the app from opening them.
    return value;
  }
}

/** The last value of a query key. Escapes of reserved characters stay as they are. */
export function queryParam(url: Text, key: string) {
  const pairs = Array.from(url?.matchAll(/[?&]([^=?&#]+)=([^&#]*)/g) ?? []);
  const value = pairs.filter((pair) => pair[1] === key).at(-1)?.[2];
  return value === undefined ? undefined : decoded(value);
}

/** Like `queryParam`, but an absent key gives the text "undefined". @public */
export const extractParamFromUrl = (url: Text, key: string) => String(queryParam(url, key));

/** What follows the last slash. */
export const getLastIndexOfUrl = (url: Text) => url?.split(SLASH).at(-1) ?? "";
