/*
 * Runs the directory and location searches against the sandbox's search server, and checks the
 * hits, the filters and the handling of failed queries. One config serves the whole suite, and the
 * two small builders make the places to search in. The filter test calls the query builders
 * directly and sends nothing.
 */
import ApiCall from "typesense/lib/Typesense/ApiCall";

import type { SelectedLocation } from "@/model/location";
import { DOCTORS } from "@sandbox/directory/seed/namedDoctors";
import { searchServerConfig } from "@sandbox/search/routes";
import { sandbox } from "@test/sandbox";

import { Refusal } from "./core/failures";
import { searchDirectory, searchLocations } from "./search";
import { getTypeSenseSearchConfig, makeLocationFacetFilter } from "./searchQueries";

// Frozen, as it is in the store.
const config = searchServerConfig("http://localhost:4000");
// Object.freeze is shallow: the nodes are locked, but the config and its list are not.
config.nodes.forEach(Object.freeze);

const city = (name: string) => ({ type: "city", name });
/**
 * For a locality, name holds the city; the filter reads locality_name and city_name instead.
 */
const locality = (name: string) => ({ type: "locality", name: "Lahore", locality_name: name, city_name: "Lahore" });
const names = (hits: { name: string }[]) => hits.map(({ name }) => name);

test("one request finds every kind of hit, with the key kept out of the address", async () => {
  const results = await searchDirectory(config, "car", city("Lahore"));

  expect(results.specialty[0]).toMatchObject({ type: "specialty", id: "6", name: "Cardiologist" });
  expect(names(results.service)).toHaveLength(2);
  expect(names(results.disease)).toContain("Cardiomyopathy");
  expect(names(results.doctor)).toEqual([DOCTORS.cardiologist.name]);
  expect(names(results.hospital)).toEqual(["Carnation Specialist Hospital"]);
  // The bare path proves both claims: the five queries shared one request, and no key was appended
  // as a query string.
  expect(sandbox.requests.map(({ url }) => url)).toEqual(["/multi_search"]);
});

// In the row with filter syntax, an unquoted comma would split "Shadman, Gulberg" into two values,
// and Gulberg would match. Quoted, it is one name that fits no clinic. Without a place the search
// falls back to video-only doctors, so threeClinics is not found.
test.each([
  ["in his city", DOCTORS.oneClinic, city("Lahore"), true],
  ["in another city", DOCTORS.oneClinic, city("Karachi"), false],
  ["in another city, by video", DOCTORS.threeClinics, city("Karachi"), true],
  ["in his locality", DOCTORS.oneClinic, locality("Gulberg"), true],
  ["through a name that holds filter syntax", DOCTORS.oneClinic, locality("Shadman, Gulberg"), false],
  ["without a place", DOCTORS.threeClinics, null, false],
  ["without a place, when video-only", DOCTORS.onlineOnly, null, true],
])("whether a doctor is found %s", async (_, doctor, place, found) => {
  const results = await searchDirectory(config, doctor.name, place);
  expect(names(results.doctor)).toEqual(found ? [doctor.name] : []);
});

// The second city loses its backtick and is wrapped in backticks instead of double quotes. "Twin
// cities" shows that the rewrite for hospitals leaves the word "cities" inside a name alone.
test.each<[SelectedLocation, string, string]>([
  [city("Lahore"), 'cities:["Lahore", "Video Consultation"]', 'city:["Lahore", "Video Consultation"]'],
  [city('A"`] || b'), 'cities:[`A"] || b`, "Video Consultation"]', 'city:[`A"] || b`, "Video Consultation"]'],
  [locality("Twin cities"), "locality:[Twin cities] && city:[Lahore]", "locality:[Twin cities] && city:[Lahore]"],
])("the filters for %j", (place, doctors, hospitals) => {
  // The results follow the order of the queries: specializations, doctors, diseases, services,
  // hospitals. An undefined entry is a query without a filter.
  const filters = getTypeSenseSearchConfig("x", makeLocationFacetFilter(place)).map((query) => query.filter_by);
  expect(filters).toEqual([undefined, doctors, undefined, undefined, hospitals]);
});

test("a reply in which every query failed is a failure, not an empty result", async () => {
  const failed = { code: 404, error: "Not found." };
  // One failed result for each of the two location queries. The mock answers a single post.
  jest.spyOn(ApiCall.prototype, "post").mockResolvedValueOnce({ results: [failed, failed] });
  await expect(searchLocations(config, "gu")).rejects.toBeInstanceOf(Refusal);
});

test("cities come before localities", async () => {
  const hits = await searchLocations(config, "gu");
  expect(hits.map(({ type }) => type)).toEqual(["city", "locality", "locality", "locality"]);
});
