/*
 * Checks the pure parts of the insured profile: reading a reply, building text lines, choosing
 * footer buttons and paging reviews. The fixtures hold one covered and one uncovered hospital, and
 * each profile case overrides only the doctor fields it is about. The paging test drives the
 * paging functions in the order the screen's hook uses them, without a network.
 */
import type { ProfileDoctor } from "@/model/doctorProfile";

import { getVisibleStickyButtons } from "./footer/footerButtons";
import { infoListsOf } from "./infoLists";
import { readProfile } from "./insuredProfile";
import { offsetToFetch, revealMore, startPaging, withPage } from "./reviews/reviewPaging";

const covered = { hospital_id: 1, covered_by_insurance: true };
const hospitals = [covered, { hospital_id: 2, covered_by_insurance: false }];
/**
 * The overrides are spread last, so a case can replace any of the default doctor fields.
 */
const profileOf = (doc: Partial<ProfileDoctor>) =>
  readProfile({
    doc: { worker: 1, book: 1, bookable_hospitals: hospitals, ...doc },
    hospitals,
    insurance_text: "Covered",
  });

test("a full profile lists only the covered locations of a covered doctor, and only tabs with content", () => {
  // This doctor is not marked as insured, so the uncovered hospital stays in the list.
  expect(profileOf({ has_active_subscription: "1" })?.locations).toEqual(hospitals);
  // Arrays must match in length here too, so the single heading also proves that the tabs without
  // content are gone.
  expect(profileOf({ has_active_subscription: "1", is_insured: true })).toMatchObject({
    locations: [covered],
    headings: [{ value: "Clinic Details" }],
  });
});

test("a reduced profile offers no booking, cover or reviews", () => {
  expect(profileOf({ has_active_subscription: "0", is_insured: true, text_reviews: [{}] })).toMatchObject({
    locations: hospitals,
    bookableHospitals: [],
    insuranceText: "",
    reviews: [],
  });
});

test("lines leave out what the server has not filled in", () => {
  const lists = infoListsOf({
    educations: [
      { title: "MBBS", year: "0" },
      { title: "FCPS", year: "2006" },
    ],
    doc_exp: [
      { year_start: "2006", year_end: "2016", title: "Registrar", institution: "Salt Range" },
      { year_end: "2016", institution: "Salt Range" },
    ],
  });
  // A year of "0" counts as not filled in and leaves no trailing comma.
  expect(lists.education).toEqual(["MBBS", "FCPS, 2006"]);
  expect(lists.experience).toEqual(["2006 - 2016, Registrar, Salt Range", "Salt Range"]);
});

test("the footer keeps known buttons in the server's order, whatever their case", () => {
  const offered = [
    { id: "book", name: " " },
    { id: "WHATSAPP", uri: "" },
    { id: "FAX" },
    { id: "call_now", name: "Ring" },
  ];
  // The blank name falls back to the default label, while WHATSAPP without a link and the unknown
  // FAX disappear.
  expect(getVisibleStickyButtons(offered).map(({ label }) => label)).toEqual(["Book Appointment", "Ring"]);
});

// With 3 loaded and 2 shown, one is left, so the first press fetches from 3 and shows 7. With 8
// loaded, six are left, so the first press shows 7 without fetching.
test.each([
  [3, ["7 after fetching 3", "12", "17 after fetching 13", "22", "23 after fetching 23"]],
  [8, ["7", "12 after fetching 8", "17", "22 after fetching 18", "23"]],
])("23 reviews, %i of them in the profile, are each revealed once", (inProfile, expected) => {
  const all = Array.from({ length: 23 }, (_, index) => ({ time: String(index) }));
  const presses: string[] = [];
  let paging = startPaging(all.slice(0, inProfile));

  while (paging.shown < paging.loaded.length) {
    const offset = offsetToFetch(paging);
    // The slice plays a server with pages of ten; from offset 18 it returns five rows, a short
    // page that ends the fetching.
    if (offset) paging = withPage(paging, offset, { text_reviews: all.slice(offset, offset + 10) });
    paging = revealMore(paging);
    presses.push(`${Math.min(paging.shown, paging.loaded.length)}${offset ? ` after fetching ${offset}` : ""}`);
  }
  expect(presses).toEqual(expected);
  // The loaded reviews must equal the source list, which rules out gaps, repeats and a changed
  // order.
  expect(paging.loaded).toEqual(all);
});
