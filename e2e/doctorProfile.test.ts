/*
 * Follows a seeded doctor's profile, reached from the listing or from a link, through its tabs and
 * on to the booking calendar. Expected names, review counts and clinic ids come from the seed
 * modules instead of being copied here. Calls, shares and directions end outside the app, so they
 * are checked in the sandbox's record of what the device was asked to do.
 */
import { fullName } from "@sandbox/directory/doctors";
import { HOSPITALS } from "@sandbox/directory/seed/hospitals";
import { DOCTORS } from "@sandbox/directory/seed/namedDoctors";
import { DERMATOLOGISTS } from "@test/screens/doctorListing";

import { expect, test } from "./support/fixtures";

const doctor = DOCTORS.threeClinics;

test("a profile is read from About to the last review, and a clinic is chosen", async ({ app, page, sandbox }) => {
  await app.start({ as: "regular" });
  await app.open("DoctorListing", DERMATOLOGISTS);
  await app.press(fullName(doctor));
  await app.see(fullName(doctor), "Experience", "Education", "Specialisation");
  await app.screenshot("profile-about");

  await app.press("Services");
  await app.see("Expertise", "Conditions Treated");
  await app.screenshot("profile-services");

  await app.press("Reviews");
  await app.see("50+ ratings");
  await expect(page.getByRole("article")).toHaveCount(doctor.reviewCount);
  await app.screenshot("profile-reviews");

  // The header's contact buttons hand over to the floating pair, which alone reports its presses.
  await app.scrollBy(600);
  // Header and floating buttons share a label, so the last match is the one measured; a y above
  // 600 means that it sits low on the screen.
  await expect.poll(async () => (await app.button("Call Now").last().boundingBox())?.y).toBeGreaterThan(600);
  await app.screenshot("profile-scrolled");
  await app.button("Call Now").click();
  await expect.poll(() => JSON.stringify(sandbox.world.device.record.opened)).toContain("tel:");

  await app.press("Clinic Visit");
  await app.see("Select your appointment location");
  await app.screenshot("profile-location-sheet");
  await page.getByRole("dialog").getByRole("button", { name: HOSPITALS.joharTown.locality }).click();
  await app.see("Select a day");
  // The first calendar request must already carry the clinic picked in the sheet.
  expect(sandbox.requestsTo("time_slots")[0]?.url).toContain(`hospital_id=${HOSPITALS.joharTown.id}`);
});

test("the Clinics tab shows hours and directions, and books online", async ({ app, sandbox }) => {
  await app.start({ link: `dr/${doctor.id}` });
  await app.press("Clinics");
  await app.screenshot("profile-clinics");
  await app.press("View Availability Hours");
  await app.see("Monday", /^\d+:\d\d [ap]m - \d+:\d\d [ap]m$/);
  await app.screenshot("profile-hours");

  await app.button("Share").click();
  // The character before "/dr" must not be a slash, so a base address joined with a doubled slash,
  // as in "//dr/1001", fails.
  await expect.poll(() => sandbox.world.device.record.shared[0]?.message).toMatch(/[^/]\/dr\/1001$/);

  await app.press("View on Map");
  await expect.poll(() => JSON.stringify(sandbox.world.device.record.opened)).toContain("maps/dir/");
  await app.see("Clinic locations");

  await app.press("Rs. 1,500");
  await app.see("Select a day", "Online Consultation");
});
