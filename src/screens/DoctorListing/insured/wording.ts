/*
 * Builds the texts that name an insured listing: its title, the strip above uncovered doctors and
 * the properties sent to the marketing service. The title depends on the item, the applied filters
 * and the city. The marketing names come from the item, or from the path of a link when there is
 * no item.
 */
import { DISEASE, SERVICE, SPECIALITY } from "@/services/constants";
import { CONDITION, TREATMENT } from "@/services/texts/labels";
import { articleFor, convertDashIntoWhiteSpaceAndCapitalize } from "@/services/texts/text";

import { PLAIN_TITLE } from "../classic/useListingHeader";
import type { ListingItem } from "../params";
import type { Selection } from "./selection";

type Item = ListingItem | undefined;

const SPECIALTY = "Specialty";
const LISTING_TYPES: Record<string, string> = { [SPECIALITY]: SPECIALTY, [SERVICE]: TREATMENT, [DISEASE]: CONDITION };

/** "Dentists", or "Doctors for Acne". */
function doctorsOf(item: Item) {
  if (!item?.name) return "Doctors";
  return item.type === SERVICE || item.type === DISEASE ? `Doctors for ${item.name}` : `${item.name}s`;
}

export const getStripTextForNotInsuredLocation = (item: Item) => `${doctorsOf(item)} not covered by health plan`;

/**
 * Video consultation wins over near me. With near me or distance applied the city comes from the
 * position search, and until one has named a city the result is undefined, which makes `titleOf`
 * use the plain title.
 */
function placeOf({ applied, nearMeCity }: Selection, city: string | undefined) {
  if (applied.includes("video_consultation")) return "Pakistan";
  return applied.includes("near_me") || applied.includes("distance") ? nearMeCity : city;
}

export function titleOf(item: Item, selection: Selection, city: string | undefined) {
  const place = placeOf(selection, city);
  return item && item.type in LISTING_TYPES && place ? `${doctorsOf(item)} in ${place}` : PLAIN_TITLE;
}

function subjectOfLink(url: string) {
  // Dropping empty parts removes the gap after "https:" and any trailing slash, so `at(-1)` is a
  // real word.
  const words = url.replace(/\?.*/, "").split("/").filter(Boolean);
  const type = [CONDITION, TREATMENT].find((kind) => words.includes(kind.toLowerCase()));
  // In ".../lahore/condition/hair-loss/gulberg" the slug is the word after "condition", so the
  // locality is ignored. A path with neither kind counts as a specialty and takes its last word:
  // "eye-specialist" becomes "Eye Specialist".
  const slug = type ? words[words.indexOf(type.toLowerCase()) + 1] : words.at(-1);
  return { type: type ?? SPECIALTY, name: convertDashIntoWhiteSpaceAndCapitalize(slug) };
}

/** How the marketing service speaks of a listing. */
export function listingNames(item: Item, url: string | undefined) {
  // With nothing to name, the four keys are still sent, as empty strings.
  if (!item && !url) return { "Listing type": "", "Listing name": "", "Singular list": "", "Plural list": "" };
  const { type, name = "" } = item ? { type: LISTING_TYPES[item.type], name: item.name } : subjectOfLink(url ?? "");
  // An item whose type has no listing wording, such as a doctor, sends its name alone.
  if (!type) return { "Listing name": name };
  return {
    "Listing type": type,
    "Listing name": name,
    "Singular list": type === SPECIALTY ? `${articleFor(name)} ${name}` : `a doctor for ${name}`,
    "Plural list": type === SPECIALTY ? `${name}s` : `doctors for ${name}`,
  };
}
