/*
 * Drives the doctor listing from a user's side and checks it twice over: by what the screen shows
 * and by the search requests the sandbox has recorded. The tests start the app, open the listing
 * for one specialty or tap their way to it, then change filters, scroll or book. Sandbox state
 * such as a delayed answer, an enlarged specialty or an emptied directory is set before the step
 * whose request it has to affect. Requests follow a press with some delay, so they are mostly
 * polled for rather than read once.
 */
import { growSpecialty } from "@sandbox/directory/seed/seedDirectory";
import { doctorSearches, lastDoctorSearch } from "@test/doctorSearches";
import { DERMATOLOGISTS } from "@test/screens/doctorListing";

import { expect, test } from "./support/fixtures";
import { watchListRenders } from "./support/listRenders";

/**
 * Leaves the number open but fixes the city and both ends of the line, so it no longer matches
 * once the listing has moved to Karachi.
 */
const COUNT_LINE = /^\d+ Dermatologists available in Lahore$/;

test("a specialty is paged, narrowed and sorted", async ({ app, page, sandbox }) => {
  // Matches a subset of the last search: parameters left out of the argument go unchecked, which
  // is why the absence of gender needs an assertion of its own further down.
  const expectSearch = (query: Record<string, string>) =>
    expect.poll(() => lastDoctorSearch(sandbox)).toMatchObject(query);
  await app.start();
  // Queued before the screen opens, so that the first search is held for 1500 ms and the loading
  // state lasts long enough for its screenshot. With times at 1, the searches for later pages are
  // not delayed.
  sandbox.faults.push({ match: "search_doctors", mode: "delay", times: 1, ms: 1500 });
  await app.open("DoctorListing", DERMATOLOGISTS);
  await app.screenshot("listing-loading");
  await app.see("Dermatologists in Lahore", COUNT_LINE, "Dr. Mahnoor Kazmi");
  await app.screenshot("listing");

  // A single scroll may come before there is enough list to move, so scrolling is repeated every
  // 100 ms until page 2 has been asked for.
  await expect(async () => {
    await app.scrollBy(2000);
    expect(lastDoctorSearch(sandbox)?.page).toBe("2");
  }).toPass({ intervals: [100] });
  await expect(app.text("Dermatologists in Lahore")).not.toBeInViewport();
  await app.screenshot("listing-collapsed");

  await app.press("Female Doctors");
  await app.press("Lowest Fee");
  // The last search was for page 2, so page 1 here shows that a changed filter starts the paging
  // again. Both choices must arrive in the same query.
  await expectSearch({ gender: "female", sort_by: "lowest_fee", page: "1" });
  await expect(app.text(COUNT_LINE)).toBeInViewport();
  await app.see("Dr. Nighat Leghari");
  await app.seeNo("Dr. Taimur Lodhi");
  await app.screenshot("listing-filtered");

  await app.button("Filters").click();
  // Given an array, toHaveText also checks the number and order of the matches, so the drawer must
  // show these two filters as checked and no others.
  await expect(page.getByRole("checkbox", { checked: true })).toHaveText(["Female Doctors", "Lowest Fee"]);
  await app.screenshot("listing-drawer");
  await app.press("Reset Filter");
  await expect(page.getByRole("checkbox", { checked: true })).toHaveCount(0);
  await app.press("Special Discounts");
  await app.press("Apply Filter");
  await expectSearch({ discount_available: "1" });
  // Read only after the discount search has been polled for, as an earlier read could still see
  // the old query. The reset must drop the parameter altogether, not send it empty.
  expect(lastDoctorSearch(sandbox)).not.toHaveProperty("gender");
  await app.seeNo("Apply Filter");

  await app.button("Filters").click();
  // Drags the drawer shut with the mouse, starting on a filter row 320 px from its left edge and
  // ending at x 20. The 12 steps produce moves in between, where a single jump would give a
  // gesture little to follow.
  await page.getByRole("checkbox", { name: "Highest Rated" }).hover({ position: { x: 320, y: 20 } });
  await page.mouse.down();
  await page.mouse.move(20, 500, { steps: 12 });
  await page.mouse.up();
  await app.seeNo("Apply Filter");
});

test("the header collapses and returns without the list being rendered again", async ({ app, page }) => {
  const listRenders = await watchListRenders(page);
  const title = app.text("Dermatologists in Lahore");
  await app.start();
  await app.open("DoctorListing", DERMATOLOGISTS);
  await app.see(COUNT_LINE);
  await app.settled();
  await app.text(COUNT_LINE).hover();
  // The baseline is taken once loading has settled and the pointer is in place, so renders that
  // belong to loading are not blamed on the scrolling.
  const atRest = await listRenders();

  await app.scrollBy(400);
  await expect(title).not.toBeInViewport();
  await app.scrollBy(-400);
  await expect(title).toBeInViewport();
  expect(await listRenders()).toBe(atRest);

  // Proves that the counter still works: with a dead counter, the equality above would hold for
  // any amount of rendering.
  await app.press("Discounts");
  await expect.poll(listRenders).toBeGreaterThan(atRest);
});

test("booking asks for the location only when there are several", async ({ app, sandbox }) => {
  // Looks up the newest time_slots request at each poll, so the second booking is compared with
  // its own request (1002) and not with the one left by the first (1001).
  const calendarOf = () => sandbox.requestsTo("time_slots").at(-1)?.url;
  await app.start();
  await app.press("Clinic Consultation");
  await app.press("Skin Specialist");

  await app.press("Book Consultation");
  await app.see("Select your appointment location", "with Dr. Mahnoor Kazmi");
  await app.screenshot("listing-location-sheet");
  await expect(app.page.getByRole("dialog").getByText("Online Consultation")).toBeInViewport();
  await app.page.getByRole("dialog").getByText("Online Consultation").click();
  await app.seeNo(COUNT_LINE, "Select your appointment location");
  await expect.poll(calendarOf).toContain("1001");

  await app.device({ back: true });
  await app.see(COUNT_LINE);
  // The index is zero-based, so this is the second booking button. Waiting for the calendar
  // request first gives the location sheet its chance to appear before its absence is checked.
  await app.text("Book Consultation").nth(1).click();
  await expect.poll(calendarOf).toContain("1002");
  await app.seeNo("Select your appointment location");

  await app.device({ back: true });
  await app.press("Dr. Taimur Lodhi");
  await app.see("Clinic Visit");
});

test("near me needs the permission, and an empty result offers another city", async ({ app, sandbox }) => {
  await app.start();
  await app.open("DoctorListing", DERMATOLOGISTS);
  await app.press("Doctors Near Me");
  await app.press("Allow");
  await expect.poll(() => lastDoctorSearch(sandbox)).toMatchObject({ near_me: "1", latitude: "31.5204" });

  await app.press("Doctors Near Me");
  await app.device({ permission: "location", answer: "blocked" });
  await app.press("Doctors Near Me");
  await app.see("Location Permission Required");
  await app.press("Cancel");
  // One entry for each search: "0" on opening, "1" once location is allowed, "0" when the filter
  // is switched off. The press with the permission blocked must add no fourth entry.
  expect(doctorSearches(sandbox).map((query) => query.near_me)).toEqual(["0", "1", "0"]);

  // The doctors already listed stay on screen until something searches again, so the directory is
  // emptied first and a sort option is pressed to cause that search.
  sandbox.world.directory.doctors = [];
  await app.press("Most Experienced");
  await app.see("No Doctors found!");
  await app.screenshot("listing-empty");
  await app.press("Change City");
  await app.press("Karachi");
  await app.see("Dermatologists in Karachi");
});

for (const as of ["regular", "insured"] as const) {
  test(`a thousand doctors keep few cards mounted for a ${as} user`, async ({ app, page, sandbox }) => {
    test.slow();
    growSpecialty(sandbox.world.directory, DERMATOLOGISTS.item.id, 1100);
    await app.start({ as });
    await app.open("DoctorListing", DERMATOLOGISTS);
    await app.see(COUNT_LINE);

    // Keeps jumping 20,000 px until more than 50 searches have gone out, so the cards are counted
    // with a long list behind them.
    await expect(async () => {
      await app.scrollBy(20_000);
      expect(doctorSearches(sandbox).length).toBeGreaterThan(50);
    }).toPass({ intervals: [50] });
    await app.settled();

    // One label stands for one card. The exact match keeps texts such as "Most Experienced" out of
    // the count, and the lower bound stops a blank list from passing.
    const cards = page.getByText("Experience", { exact: true });
    expect(await cards.count()).toBeGreaterThan(0);
    expect(await cards.count()).toBeLessThanOrEqual(30);

    await app.open("FavDoctors");
    await app.see("Recent Doctors");
    await app.settled();
    // The locator counts hidden elements too, so cards kept mounted beneath the new screen are
    // still held to 30.
    expect(await cards.count(), "under another screen").toBeLessThanOrEqual(30);
  });
}
