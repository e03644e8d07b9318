/*
 * Builds the lists of queries that are sent together as one multi-search, and the place filter for
 * them. A filter from makeLocationFacetFilter goes into getTypeSenseSearchConfig, which applies it
 * to doctors and, slightly rewritten, to hospitals. The other builders take the text alone and do
 * not narrow by place.
 */
import type { SelectedLocation } from "@/model/location";
import type { SearchCollectionQuery } from "@/model/search";
import { CITY, LOCALITY, VIDEO_CONSULTATION_AS_CITY } from "@/services/constants";

/**
 * One such character anywhere in a name makes filterValue quote the whole name. Without a g flag,
 * test keeps no position between calls.
 */
const FILTER_SYNTAX = /[,"`[\](){}&|:*!<>=\\]/;

/** Between backticks the server reads a name literally; a backtick or backslash could break out of them. */
const filterValue = (name = "", quote = "") =>
  FILTER_SYNTAX.test(name) ? `\`${name.replace(/[`\\]/g, "")}\`` : `${quote}${name}${quote}`;

/** Narrows a search to a place. In a city, doctors who consult by video are found as well. */
export function makeLocationFacetFilter(place: SelectedLocation | null | undefined) {
  // The text has to begin with "cities", because getTypeSenseSearchConfig rewrites that prefix for
  // hospitals.
  if (place?.type === CITY) return `cities:[${filterValue(place.name, '"')}, "${VIDEO_CONSULTATION_AS_CITY}"]`;
  // No place, or one of another type, gives undefined, which getTypeSenseSearchConfig reads as
  // video-only doctors and unfiltered hospitals.
  if (place?.type !== LOCALITY) return undefined;
  return `locality:[${filterValue(place.locality_name)}] && city:[${filterValue(place.city_name)}]`;
}

const specializations = (q: string) => ({
  collection: "prod_specializations",
  q,
  query_by: "name, alternate_name, tag0, tag1, tag2, tag3, tag4, tag5",
});
const doctors = (q: string) => ({ collection: "prod_doctors", q, query_by: "title,name" });
const byName = (collection: string, q: string) => ({ collection, q, query_by: "name" });

/**
 * The hospital rewrite touches a leading "cities" alone, so cities:["Lahore"] becomes
 * city:["Lahore"], while a locality filter passes unchanged.
 */
export const getTypeSenseSearchConfig = (q: string, locationFilter?: string): SearchCollectionQuery[] => [
  { ...specializations(q), per_page: 7 },
  {
    ...doctors(q),
    filter_by: locationFilter ?? "is_vc_only:1",
    per_page: 8,
    sort_by: "is_bookable:desc",
    include_fields: "id, title, name, image, city,type, locality, primary_specialization, slug",
  },
  { ...byName("prod_diseases", q), per_page: 2, include_fields: "id, name, slug, type" },
  { ...byName("prod_services", q), per_page: 2, include_fields: "id, name, slug,type" },
  {
    ...byName("prod_hospitals", q),
    // A doctor works in several cities, a hospital stands in one.
    ...(locationFilter && { filter_by: locationFilter.replace(/^cities/, "city") }),
    per_page: 20,
    include_fields: "id, name, image, city, type, locality, slug, address",
  },
];

export const getTypeSenseSearchLocation = (q: string): SearchCollectionQuery[] => [
  { collection: "prod_localities", q, query_by: "locality_name", per_page: 7 },
  { ...byName("prod_cities", q), per_page: 8 },
];

/**
 * Has no filter_by, so the is_vc_only fallback of the directory search does not apply here.
 */
export const getTypeSenseDoctorMedicalRecord = (q: string): SearchCollectionQuery[] => [
  { ...doctors(q), per_page: 8, sort_by: "is_bookable:desc" },
];

export const getTypeSenseSpecializationMedicalRecord = (q: string): SearchCollectionQuery[] => [
  { ...specializations(q), per_page: 8 },
];
