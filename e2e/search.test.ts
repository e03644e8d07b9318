/*
 * Follows a guest's search through shortcuts, typed words, recent entries and a change of place.
 * Pressing a hit is what puts it among the recent searches, so the tests leave the search and come
 * back to see it there. For empty results, the last multi_search request is read as well, because
 * the screen alone does not show which filter was sent.
 */
import { DOCTORS } from "@sandbox/directory/seed/namedDoctors";

import { expect, test } from "./support/fixtures";

/**
 * Fixes only how the label begins; the rest may vary.
 */
const SEARCH_FIELD = /^Find Doctors/;

test("a specialty shortcut opens its listing and is remembered until the list is cleared", async ({ app }) => {
  await app.start();
  await app.press("Clinic Consultation");
  await app.see("Search", "Specialities", "Pain Management Specialist");
  await app.seeNo("Recent Searches", "Psychologist");

  await app.press("Skin Specialist");
  await app.see(/^\d+ .+ available in Lahore$/);
  await app.device({ back: true });
  // One step back from the listing lands on Home, past the search screen.
  await app.see("Services");

  await app.press("Search");
  await app.see("Recent Searches");
  // Once among the recent searches and once among the speciality shortcuts.
  await expect(app.button("Skin Specialist")).toHaveCount(2);
  await app.press("Clear all");
  await app.seeNo("Recent Searches");
});

test("no speciality's name is cut short on a narrow phone", async ({ app, page }) => {
  // Set before the start, so that the app is laid out at this width from the beginning.
  await page.setViewportSize({ width: 360, height: 740 });
  await app.start();
  await app.press("Search");
  await app.see("Specialities");
  await app.screenshot("search-narrow");

  // Text is cut when its content is wider than its box, or more than 4 pixels taller: 22 in a box
  // of 18 passes, 23 does not. evaluateAll does not wait for anything, so the list must already be
  // on the screen.
  const cutShort = await app
    .text(/\w/)
    .evaluateAll((texts) =>
      texts
        .filter((text) => text.scrollWidth > text.clientWidth || text.scrollHeight > text.clientHeight + 4)
        .map((text) => text.textContent),
    );
  expect(cutShort).toEqual([]);
});

test("typing finds every kind of hit, and back from a doctor's profile skips the search", async ({ app }) => {
  // A string would have to match the whole text. The pattern also finds the name inside a longer
  // one, such as after a title.
  const doctor = new RegExp(DOCTORS.cardiologist.name);
  await app.start();
  await app.press("Search");
  await app.field(SEARCH_FIELD).fill("car");
  await app.see("Speciality", "Service", "Condition", "Doctors", "Hospitals / Clinics");
  await app.screenshot("search-hits");

  await app.press(doctor);
  await app.see("Professional Memberships");
  await app.device({ back: true });
  await app.see("Services");

  await app.press("Search");
  await app.see("Recent Searches", doctor);
  await app.screenshot("search-recent");
});

test("a search without results is run again in another city, and in the city around a locality", async ({
  app,
  sandbox,
}) => {
  // A function, so that each call reads the newest request at that moment.
  const lastFilter = () => JSON.stringify(sandbox.requestsTo("multi_search").at(-1)?.json);
  await app.start();
  await app.press("Search");
  await app.field(SEARCH_FIELD).fill("zzz");
  await app.see("No results found in Lahore");
  await app.screenshot("search-empty");

  await app.press("Search results in another city");
  await app.see("Search Location", "Top Cities", "Bahawalpur");
  await app.seeNo("Sialkot");
  await app.screenshot("location");
  await app.press("Karachi");
  await app.see("No results found in Karachi");
  // Read after the new city's message has appeared, when its request is certain to have been made.
  expect(lastFilter()).toContain("Karachi");

  // The city's name on the search screen is itself the way back to the choice of place.
  await app.press("Karachi");
  await app.field("Search locality or City").fill("qqq");
  await app.see("This almost never happens");
  await app.screenshot("location-empty");
  await app.field("Search locality or City").fill("guj");
  await app.see("Gujranwala", "City");
  await app.field("Search locality or City").fill("gul");
  await app.see("Gulberg", "Locality");
  await app.screenshot("location-hits");
  await app.press("Gulberg");
  await app.see("No results found in Gulberg");
  // Karachi was chosen before, yet the filter says Lahore: a locality brings its own city along.
  expect(lastFilter()).toContain("locality:[Gulberg] && city:[Lahore]");

  await app.press("Expand your search to Lahore");
  await app.see("No results found in Lahore");
});

test("the current location picks the city, once the permission is there", async ({ app }) => {
  await app.start();
  await app.device({ position: { latitude: 33.6844, longitude: 73.0479 } });
  // A blocked permission can't be asked for again, so the app points to the settings instead.
  await app.device({ permission: "location", answer: "blocked" });
  await app.press("Search");
  await app.press("Lahore");
  await app.see("Karachi");
  await app.press("Use current location");
  await app.see("Enable location in settings");
  await app.press("CANCEL");

  // Makes the permission askable again, so the same button now leads to the phone's question.
  await app.device({ permission: "location", answer: "ask" });
  await app.press("Use current location");
  await app.press("Allow");
  await app.see("Specialities", "Islamabad");
});
