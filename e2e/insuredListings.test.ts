/*
 * Checks the doctor listings an insured user gets, with covered doctors ahead of the rest, and the
 * narrower listing behind a covered tile. `DERMATOLOGISTS` holds the parameters that open the
 * listing and also names the speciality to enlarge, so screen and seed data stay on the same one.
 * Taps are checked by what appears and, where filters matter, by the last doctor search the
 * sandbox received. Emptying the directory in the middle of a test brings up the messages for no
 * results at the next search.
 */
import { growSpecialty } from "@sandbox/directory/seed/seedDirectory";
import { lastDoctorSearch } from "@test/doctorSearches";
import { DERMATOLOGISTS } from "@test/screens/doctorListing";

import { expect, test } from "./support/fixtures";
import { openCoveredDoctors } from "./support/insuredHome";

const STRIP = "Covered by your Northwind Textiles plan";
const NOT_COVERED = "Dermatologists not covered by health plan";

test("an insured user sees the covered doctors first, then the rest", async ({ app, sandbox }) => {
  await app.start({ as: "insured" });
  await app.open("DoctorListing", DERMATOLOGISTS);
  await app.see("Dermatologists in Lahore", STRIP, "PLATINUM DOCTORS");
  await app.screenshot("insured-listing");
  await app.scrollTo("View All");
  await app.scrollBy(300);
  await app.screenshot("insured-platinum");
  await app.scrollTo("Start consultation");
  await app.screenshot("insured-online-now");

  await app.press("Northwind Textiles health plan");
  await app.see("Male Doctors", "FREE", "Cashless");
  await expect(app.text("Dr. Mahnoor Kazmi").first()).toBeInViewport();
  await app.screenshot("insured-plan");
  await app.scrollTo(NOT_COVERED);
  await app.screenshot("insured-plan-end");
  await app.press(NOT_COVERED);
  await app.scrollTo("Dr. Taimur Lodhi");
  await app.screenshot("insured-not-covered");
  // The button has to disappear once it has been used; left in place, it would offer doctors who
  // are already listed.
  await expect(app.button(NOT_COVERED)).toHaveCount(0);
  expect(lastDoctorSearch(sandbox)).toMatchObject({ insurance_type: "opd", corporate_exclude_locations: "1" });
});

test("a platinum doctor is booked from the carousel", async ({ app }) => {
  await app.start({ as: "insured" });
  await app.open("DoctorListing", DERMATOLOGISTS);
  await app.see("PLATINUM DOCTORS");

  // `nth` counts from 0, so this is the second Book Appointment on the screen.
  await app.text("Book Appointment").nth(1).click();
  await app.see("Pick the appointment location");
  await app.screenshot("insured-platinum-sheet");
  await app.page
    .getByRole("dialog")
    .getByText(/Ravi Crest/)
    .click();
  await app.see("Select a Time Slot", /Ravi Crest/);
});

test("an insured user searches nearby, then the whole city", async ({ app, sandbox }) => {
  await app.start({ as: "insured" });
  await app.open("DoctorListing", DERMATOLOGISTS);
  await app.see(STRIP);
  await app.press("Doctors Near Me");
  // OK and Allow answer two prompts in turn, and distances can show only after both.
  await app.press("OK");
  await app.press("Allow");
  await app.see(/km away/);
  await app.screenshot("insured-near-me");
  await app.scrollTo("Expand search?");
  await app.press("Expand search?");
  // The wider search turns `near_me` off but keeps the order by distance and the position, so the
  // nearest doctors still come first. `toMatchObject` ignores the other fields of the search.
  await expect
    .poll(() => lastDoctorSearch(sandbox))
    .toMatchObject({ near_me: "0", sort_by: "distance", latitude: "31.5204" });

  await app.see(STRIP);
  // Doctors already on the screen are not touched by this. The next press starts a new search, and
  // that one finds nothing.
  sandbox.world.directory.doctors = [];
  await app.press("Most Experienced");
  await app.see("No results found", "Go back to search");
  await app.screenshot("insured-empty");
  await app.press("Northwind Textiles health plan");
  await app.see(/^Oops, We couldn’t find any doctors/, NOT_COVERED);
  await app.screenshot("insured-plan-empty");
});

test("a covered tile's listing pages and filters", async ({ app, sandbox }) => {
  // The speciality is enlarged before the start so that the listing has a second page to fetch.
  growSpecialty(sandbox.world.directory, DERMATOLOGISTS.item.id, 100);
  await app.start({ as: "insured" });
  await openCoveredDoctors(app, "Dermatologist");
  await app.see(/ in Lahore$/, STRIP, "Dr. Mahnoor Kazmi");
  await app.screenshot("insurance-listing");
  // A scroll may come before the list is long enough to reach its end, so scroll and check are
  // repeated together every 100 ms until the next page has been asked for. Here the page number
  // stands twice in the query, and the match needs both.
  await expect(async () => {
    await app.scrollBy(3000);
    expect(sandbox.requestsTo("page=1&page=2")).not.toEqual([]);
  }).toPass({ intervals: [100] });

  await app.button("More filters").click();
  await app.press("Male Doctors");
  await app.see("Dr. Shahzeb Gardezi");
  await app.seeNo("Dr. Mahnoor Kazmi");

  // The list is kept and replaced by a new empty array, not emptied in place, so the same doctors
  // can be put back before going home.
  const { doctors } = sandbox.world.directory;
  sandbox.world.directory.doctors = [];
  await app.press("Highest Rated");
  await app.see("We are sorry, No doctors are currently available in your current selection.");
  await app.screenshot("insurance-empty");
  sandbox.world.directory.doctors = doctors;
  await app.press("Go to Home");
  await app.see("Your Package Covers:");
});
