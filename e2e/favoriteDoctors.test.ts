/*
 * Checks the recent doctors list for an account with enough entries to need two pages, and for one
 * with none. The first account is filled in the sandbox before the app starts.
 */
import { seededAccount } from "@sandbox/accounts/seed";
import { fullName } from "@sandbox/directory/doctors";

import { expect, test } from "./support/fixtures";

test("recent doctors page in and lead to a profile", async ({ app, sandbox }) => {
  const doctors = sandbox.world.directory.doctors.slice(0, 12);
  seededAccount(sandbox.world.accounts, "regular").favoriteDoctorIds = doctors.map(({ id }) => id);
  // Removing ten names from index 1 leaves the first and the twelfth, the two ends of the list.
  const [first = "", last = ""] = doctors.map(fullName).toSpliced(1, 10);

  await app.start({ as: "regular" });
  await app.open("FavDoctors");
  await app.see("Recent Doctors", first);
  await app.screenshot("recent-doctors");

  await app.scrollTo(last);
  await app.press(last);
  await app.seeNo("Recent Doctors");
  // The full list of requests is compared, so a page fetched twice or out of order fails.
  expect(sandbox.requestsTo("favorite_doctors").map(({ url }) => url.split("?")[1])).toEqual([
    "page_number=1&",
    "page_number=2&",
  ]);
});

test("an account without recent doctors is told so", async ({ app }) => {
  await app.start({ as: "password" });
  await app.open("FavDoctors");
  await app.see("You have no bookmarked doctors");
  await app.screenshot("recent-doctors-empty");
});
