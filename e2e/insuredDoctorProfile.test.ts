/*
 * Takes an insured user through doctor profiles, from reading and scrolling to dialling and
 * booking. Each test starts the app on the insured account, opens `DoctorDetail` by the id of a
 * seeded doctor, and presses what a patient would press through `app`. The `sandbox` records
 * requests and device effects and can make a request fail. Effects that do not show on the screen,
 * such as a dialled number or the hospital in a query, are polled there, because they can come
 * after the press has returned.
 */
import { fullName } from "@sandbox/directory/doctors";
import { HOSPITALS } from "@sandbox/directory/seed/hospitals";
import { DOCTORS } from "@sandbox/directory/seed/namedDoctors";

import { expect, test } from "./support/fixtures";

test("a covered doctor's profile is read, rung past the warning, and booked", async ({ app, page, sandbox }) => {
  const name = fullName(DOCTORS.threeClinics);
  // Playwright matches names by substring and ignores case unless `exact` is set, so a longer tab
  // label holding the same word would match as well.
  const tab = (label: string) => page.getByRole("tab", { name: label, exact: true });
  await app.start({ as: "insured" });
  await app.open("DoctorDetail", { id: DOCTORS.threeClinics.id });
  await app.see(name, /covered/i);
  await app.screenshot("insured-1-top");

  await app.scrollBy(400);
  await tab("Feedback").click();
  await expect(app.text(`Reviews of ${name}`)).toBeInViewport();
  await app.screenshot("insured-2-feedback");
  await tab("Clinic Details").click();
  await app.press("View all timings");
  await app.see("View less timings");
  await app.screenshot("insured-3-clinics");
  await tab("Services").click();
  await app.screenshot("insured-4-services");

  await tab("Reviews").click();
  await expect(app.text(`Reviews about ${name}`)).toBeInViewport();
  // Two reviews show before Load More and seven after it, so the press has to add five to the list
  // and not replace it with another page of two.
  await expect(page.getByRole("article")).toHaveCount(2);
  await expect(app.text("Similar Doctors")).toBeInViewport();
  await expect(tab("Reviews")).toHaveAttribute("aria-selected", "true");
  await app.screenshot("insured-5-reviews");
  await app.press("Load More");
  await expect(page.getByRole("article")).toHaveCount(7);

  // The answer to the phone permission has to be in place before Call Now, or the request could
  // come up with nothing to answer it.
  await app.device({ permission: "phone", answer: "granted" });
  await app.press("Call Now");
  await app.see("Alert");
  await app.screenshot("insured-6-warning");
  await app.press("Call Anyway");
  await expect.poll(() => JSON.stringify(sandbox.world.device.record.opened)).toContain("tel:");

  await app.button("Book Appointment").last().click();
  await app.see("Pick the appointment location");
  await app.screenshot("insured-7-picker");
  await page.getByRole("dialog").getByText(HOSPITALS.joharTown.name).click();
  await app.see("Select a Time Slot");
  // The `=` and `&` pin the whole id: for an id of 12, `=12&` is not found in `=123&` or `=512&`.
  await expect.poll(() => sandbox.requestsTo("time_slots")[0]?.url).toContain(`=${HOSPITALS.joharTown.id}&`);
});

test("a reduced profile offers other doctors and the hospital's own list", async ({ app, page, sandbox }) => {
  await app.start({ as: "insured" });
  await app.open("DoctorDetail", { id: DOCTORS.reducedProfile.id });
  await app.see("View Best Dermatologist", /^Top verified Dermatologists in/);
  await app.screenshot("insured-8-reduced");

  await app.press(fullName(DOCTORS.discounted));
  await app.see("Similar Doctors");
  await app.press(/ AM - /);
  await app.screenshot("insured-9-discounted");
  await page.goBack();

  await app.press("View all Dermatologists in");
  // `at(-1)` reads the newest request to this path on every poll, so an earlier one cannot stand
  // in for the list just asked for.
  await expect.poll(() => sandbox.requestsTo("hv/hospital").at(-1)?.url).toContain(`=${HOSPITALS.joharTown.id}&`);
  await app.see(fullName(DOCTORS.discounted));
});

test("a profile that failed to load is tried again, and one of its clinics is rung", async ({ app, page, sandbox }) => {
  await app.start({ as: "insured" });
  await app.device({ permission: "phone", answer: "granted" });
  // With `times: 1` the fault is used up by the first load of the profile, and the press on Try
  // again gets a real reply. It has to be pushed before the profile opens.
  sandbox.faults.push({ match: "provider/profile", mode: "empty", times: 1 });
  await app.open("DoctorDetail", { id: DOCTORS.callOnly.id });
  await app.see("Try again");
  await app.settled();
  await app.screenshot("insured-10-failure");

  await app.press("Try again");
  await app.see("View Best Dermatologist");
  await app.button("Call Now").last().click();
  await app.see("Select clinic number to dial");
  await app.screenshot("insured-11-numbers");
  await page.getByRole("dialog").getByText(HOSPITALS.outOfTown.name).click();
  await expect.poll(() => JSON.stringify(sandbox.world.device.record.opened)).toContain("tel:");
});
