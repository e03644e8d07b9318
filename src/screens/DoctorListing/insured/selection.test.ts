/*
 * Checks the selection as a chain of pure steps: a route opens it, first pages and presses change
 * it, and `searchOf` turns the result into request parameters. The cases compare with
 * `toMatchObject`, so a row names just the parameters it is about. The last test follows the same
 * selections into `shownPills`.
 */
import { DOMAIN } from "@/api/core/bases";
import type { DoctorSearch } from "@/api/doctorListings";

import type { DoctorListingParams } from "../params";
import type { PillValue } from "../search/pills";
import { afterFirstPage, afterPress, openingSelection, searchOf, type Selection, withNearMe } from "./selection";
import { shownPills } from "./shownPills";

const PUSH = { url: "https://example.com/pakistan/lahore/dentist", docId: "7", sortByRating: true };
const DENTISTS = openingSelection({ item: { type: "specialty", id: 3, name: "Dentist" } });
/**
 * Online now is pressed first so that the near-me case can show it being dropped.
 */
const NEARBY = withNearMe(afterPress(DENTISTS, "online_now"), { position: { latitude: 31, longitude: 74 } });
/**
 * The reply names the package, but the plan isn't applied yet: the first "insurance" press
 * switches it on and the second switches it off.
 */
const GP_PLAN = afterFirstPage(DENTISTS, { package_type: "gp", gp_specialization_id: 58 });
/**
 * The plan is on and the listing has moved on to the doctors it doesn't cover.
 */
const CONTINUED = { ...afterPress(GP_PLAN, "insurance"), excludeInsuredLocations: true };

// The last two cases ask for two filters at once, and the earlier check in `preselected` wins:
// Heliva care before online now, and video consultation before both.
test.each<[DoctorListingParams, DoctorSearch]>([
  [{}, { urlToSend: "", specialization: "", name: "" }],
  [{ item: { type: "speciality", id: 3 } }, { specialization: 3, service: "" }],
  [{ item: { type: "doctor", name: "Ali Raza" }, query: "ali" }, { name: "ali" }],
  [PUSH, { urlToSend: PUSH.url, docId: "7", sorting: "rating" }],
  [
    { firstParam: "lahore", secondParam: "dentist", "heliva-care": "true", "online-now": "true" },
    { urlToSend: `${DOMAIN}pakistan/lahore/dentist`, helivaCareFilterApplied: true, onlineNowFilterApplied: false },
  ],
  [
    { videoConsultationFilter: true, otherFilter: "online_now" },
    { videoConsultationParam: true, onlineNowFilterApplied: false },
  ],
])("opening with %j", (params, search) => {
  expect(searchOf(openingSelection(params))).toMatchObject(search);
});

// Each row gives a start, the pills pressed in order and the expected search. In the near-me sort
// case, latitude 31 is still sent although near me is off, because the position outlives the
// filter.
test.each<[string, Selection, PillValue[], DoctorSearch]>([
  ["one sort replaces another", DENTISTS, ["lowest_fee", "highest_rated"], { sorting: "rating" }],
  ["one gender replaces the other", DENTISTS, ["male", "female"], { gender: "female" }],
  ["a choice drops the pushed doctor", openingSelection(PUSH), ["female"], { docId: "" }],
  ["near me sorts by distance, in person", NEARBY, [], { sorting: "distance", onlineNowFilterApplied: false }],
  ["a sort ends near me", NEARBY, ["most_exp"], { nearMeParam: false, sorting: "experience", latitude: 31 }],
  [
    "a GP plan takes over",
    GP_PLAN,
    ["female", "insurance"],
    { specialization: "", insurancePackageType: "gp", gender: "" },
  ],
  [
    "leaving a GP plan lists GPs",
    GP_PLAN,
    ["insurance", "insurance"],
    { specialization: 58, insurancePackageType: "" },
  ],
  ["a sort returns to the covered doctors", CONTINUED, ["most_exp"], { excludeInsuredLocations: false }],
  ["so does any other pill", CONTINUED, ["platinum_doctor"], { excludeInsuredLocations: false, platinumDoc: 1 }],
])("%s", (_, start, presses, search) => {
  // Each press acts on the selection that the one before it left. An empty list of presses checks
  // the start itself.
  expect(searchOf(presses.reduce(afterPress, start))).toMatchObject(search);
});

test("the pills follow the replies, and an applied one is never hidden", () => {
  const labels = (selection: Selection, name = "Dentist") => shownPills(selection, name, "Acme").map(({ key }) => key);
  const noDiscounts = (selection: Selection) => afterFirstPage(selection, { show_discount_filter: false });

  // No reply has named a package for these dentists, so the plan pill is missing although a
  // company is given. The GP plan below has one, and a lab listing gets the pill without it.
  expect(labels(DENTISTS)[0]).toBe("Female Doctors");
  expect(labels(GP_PLAN)[0]).toBe("Acme health plan");
  expect(labels(DENTISTS, "Lab").slice(0, 3)).toEqual(["Acme health plan", "Discounts", "Labs Near Me"]);
  // Once a reply has hidden the discounts, a later reply that allows them doesn't bring the pill
  // back.
  expect(labels(afterFirstPage(noDiscounts(DENTISTS), { show_discount_filter: true }))).not.toContain("Discounts");
  // The discount was applied before the reply came, so the reply can't hide it.
  expect(labels(noDiscounts(afterPress(DENTISTS, "discount")))).toContain("Discounts");
  expect(labels(afterPress(DENTISTS, "platinum_doctor"))).toContain("Platinum Doctors");
});
