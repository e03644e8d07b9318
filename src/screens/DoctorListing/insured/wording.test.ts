/*
 * Checks the title of a listing and the names derived from a link, through the public functions of
 * the wording module.
 */
import type { ListingItem } from "../params";
import { openingSelection } from "./selection";
import { listingNames, titleOf } from "./wording";

// A video consultation widens the place from Multan to Pakistan. The type in the last case has no
// listing wording, so the plain title appears.
test.each<[ListingItem, boolean, string]>([
  [{ type: "specialty", name: "Dentist" }, true, "Dentists in Pakistan"],
  [{ type: "disease", name: "Acne" }, false, "Doctors for Acne in Multan"],
  [{ type: "speciality", name: "Dentist" }, false, "Search Results"],
])("the title of %j", (item, videoConsultationFilter, title) => {
  expect(titleOf(item, openingSelection({ item, videoConsultationFilter }), "Multan")).toBe(title);
});

// The values are compared in the key order of `listingNames`. The query string and the locality
// after the slug must leave no trace.
test.each([
  ["eye-specialist?page=2", ["Specialty", "Eye Specialist", "an Eye Specialist", "Eye Specialists"]],
  ["condition/hair-loss/gulberg", ["Condition", "Hair Loss", "a doctor for Hair Loss", "doctors for Hair Loss"]],
])("a link to %s is named by its path", (path, names) => {
  expect(Object.values(listingNames(undefined, `https://example.com/pakistan/lahore/${path}`))).toEqual(names);
});
