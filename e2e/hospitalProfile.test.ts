/*
 * Follows a patient through a hospital's page, from search, a link or a referral, to a booking,
 * directions or a chosen doctor. The seeded hospital and doctors supply the names and ids, and the
 * sandbox shows which requests, opened addresses and completions resulted. Many checks ask whether
 * a section is in the viewport, because the tabs and the scroll position have to agree.
 */
import { fullName } from "@sandbox/directory/doctors";
import { PARTNER_CLINIC_CODE } from "@sandbox/directory/hospitalRoutes";
import { HOSPITALS } from "@sandbox/directory/seed/hospitals";
import { DOCTORS } from "@sandbox/directory/seed/namedDoctors";

import { expect, test } from "./support/fixtures";
import { signIn } from "./support/signIn";

const { large } = HOSPITALS;

test("a hospital found by search leads through a speciality to a booking", async ({ app, sandbox }) => {
  await app.start();
  await app.press("Search");
  await app.field(/^Find Doctors/).fill("Gulmohar");
  await app.press(large.name);
  await app.see("Find Doctor By Speciality", "15% off lab tests");
  await app.screenshot("hospital");

  await app.press("View More Specializations");
  await app.see("Search For Specializations");
  await app.press("Dermatologist");
  // Being on the page is not enough here: choosing a speciality must also scroll its doctors into
  // view and select their tab.
  await expect(app.text(`Dermatologists in ${large.name}`)).toBeInViewport();
  await expect(app.text(fullName(DOCTORS.threeClinics))).toBeInViewport();
  await expect(app.page.getByRole("tab", { name: "Doctors" })).toHaveAttribute("aria-selected", "true");
  await app.screenshot("hospital-doctors");

  await app.button("Platinum doctor").first().click();
  await app.see("What is a Platinum Doctor?");
  await app.screenshot("platinum");
  await app.press("Done");

  // This doctor is not in the first batch, so the call below is reached only by loading more.
  await app.seeNo(fullName(DOCTORS.callOnly));
  await app.press("View more doctors");
  await app.press("Call Now");
  await app.see("Select clinic number to dial");
  await app.screenshot("call-numbers");
  await app.device({ back: true });

  await app.press("Book Appointment");
  await app.see("Select a day", fullName(DOCTORS.threeClinics));
  // The doctor works at several clinics, so the request for slots has to name the hospital from
  // which the booking began.
  expect(sandbox.requestsTo("time_slots")[0]?.url).toContain(`hospital_id=${large.id}`);
  // Counts the whole journey, so an extra load after going back would show up here.
  expect(sandbox.requestsTo("hv/hospital")).toHaveLength(2);
});

test("the tabs follow the page, and the page follows the tabs", async ({ app, page, sandbox }) => {
  const tab = (name: string) => page.getByRole("tab", { name });
  // Hidden tabs are left out, so the checks below concern only what the user can see. The locator
  // is looked up anew at each use and follows the highlight.
  const highlighted = page.getByRole("tab", { selected: true }).filter({ visible: true });

  await app.start({ link: `pakistan/lahore/h/gulmohar/${large.id}/s/skin-specialist` });
  await expect(app.text(`Skin Specialists in ${large.name}`)).toBeInViewport();
  await expect(highlighted).toHaveText("Doctors");
  // Lets the page come to rest at the linked section before a tab asks it to scroll elsewhere.
  await app.settled();

  await tab("Offers").click();
  await expect(app.text(`Discount offers by ${large.name}`)).toBeInViewport();
  await app.press("More details");
  await app.see("Terms & Conditions");
  await app.screenshot("hospital-offers");

  await app.press("Show 2 more");
  // Far more than the page is long, so it stops at the very end; the same distance upwards returns
  // to the top.
  await app.scrollBy(5000);
  await expect(highlighted).toHaveText("About");
  // The tab bar has to bring its last tab into view by itself, as nothing here scrolls it
  // sideways.
  await expect(highlighted).toBeInViewport();
  await app.screenshot("hospital-end");

  await app.scrollBy(-5000);
  await expect(highlighted).toHaveText("Specializations");
  await app.button("Get directions").click();
  const { latitude, longitude } = large.position ?? {};
  await expect
    .poll(() => sandbox.world.device.record.opened.at(-1))
    .toContain(`travelmode=driving&destination=${latitude}%2C${longitude}`);

  // The link had already narrowed the doctors to this speciality, so pressing it lifts the filter
  // and the heading speaks of doctors in general.
  await app.button("Dermatologist").click();
  await expect(app.text(`Doctors in ${large.name}`)).toBeInViewport();
});

test("a referred user has to say which doctor they came to see", async ({ app, sandbox }) => {
  await app.start();
  await app.button("Menu").click();
  await signIn(app, "new");
  await app.device({ link: "/user/completeUserInfo" });
  await app.see("Set up your Profile");
  await app.settled();
  await app.field("Your Name").fill("Hira Shah");
  await app.field("Referral Code").fill(PARTNER_CLINIC_CODE);
  await app.press("Save");
  await app.see("Select the doctor you want to see");

  // Going back must not skip the choice: a reminder appears, and the list is still there behind
  // it.
  await app.device({ back: true });
  await app.see("Please select a doctor");
  await app.screenshot("campaign-reminder");
  await app.press("Ok");

  await app.press(fullName(DOCTORS.cashless));
  await app.screenshot("campaign");
  await app.press("Finish");
  await app.see("Bookings");
  // Exactly one completion is expected, with the doctor's numeric id turned into a string.
  expect(sandbox.world.directory.campaignCompletions).toMatchObject([{ doctorId: String(DOCTORS.cashless.id) }]);
});
