import { ACCOUNTS } from "@sandbox/accounts/seed";
import { fullName } from "@sandbox/directory/doctors";
import { DOCTORS } from "@sandbox/directory/seed/namedDoctors";
import { SPECIALTY_IDS } from "@sandbox/directory/seed/specialties";

import { expect, test } from "./support/fixtures";
import { signIn } from "./support/signIn";
import { openSlots, pickSlot } from "./support/slots";

const APPOINTMENT_TIME = /^\d{1,2} [A-Z][a-z]{2} \d{4} \| \d{1,2}:\d\d [AP]M$/;

test("a guest is greeted, sees the services and offers, and must sign in for lab tests", async ({ app, sandbox }) => {
  sandbox.world.home.offersSurgeries = false;
  await app.start();
  await app.see("Hi, User", "Fit by heliva", "Services", "Instant Doctor", "See a specialist");
  await app.seeNo("Scan Meal", "Ongoing Activity");
  await app.screenshot("home-guest");

  await app.press("See a specialist");
  await app.see("Dermatologists in Lahore");
  await app.device({ back: true });

  await app.press("Procedures & Surgeries");
  await app.see("Surgeries are not available in Lahore right now.");

  await app.press("Laboratory Tests");
  await app.see("Login");
  await signIn(app);
  await app.seeNo("Services");
  await app.device({ back: true });
  await app.see("Hi, Ayesha");
});

test("a patient sees the day's figures and everything in progress", async ({ app, sandbox }) => {
  sandbox.world.instantQueue.push({
    id: 2,
    accountId: ACCOUNTS.regular.id,
    specialtyId: SPECIALTY_IDS.generalPractice,
  });

  await app.start({ as: "regular" });
  await app.see(
    "Hi, Ayesha",
    "Scan Meal",
    "6420",
    "Ongoing Activity",
    APPOINTMENT_TIME,
    "Your instant call is waiting",
  );
  await app.screenshot("home-signed-in");
  await app.scrollBy(600);
  await app.screenshot("home-signed-in-2");
  await app.scrollBy(900);
  await app.screenshot("home-signed-in-3");
});

test("a new booking shows on Home, and its card opens it", async ({ app }) => {
  const doctor = fullName(DOCTORS.oneClinic);
  await app.start({ as: "smallWallet" });
  await app.see("Services");
  await app.seeNo("Ongoing Activity");

  await openSlots(app, DOCTORS.oneClinic);
  const time = await pickSlot(app);
  await app.see("Myself");
  await app.press("Proceed");
  await app.press("Cash at Clinic");
  await app.press("Proceed");
  await app.press("View All Appointments");
  await app.press("Home");

  await app.see("Ongoing Activity", doctor);
  await expect(app.text(APPOINTMENT_TIME)).toContainText(`| ${time.replace(/^0/, "").toUpperCase()}`);
  await app.press(APPOINTMENT_TIME);
  await app.see("Consultation Details", "Payment Summary");
});

/** Notes each height at which a button stands, from its first frame on. Runs in the page. */
function noteHeights(name: string) {
  const heights: number[] = [];
  Object.assign(globalThis, { heights });
  (function look() {
    const button = [...document.querySelectorAll("button")].find(({ textContent }) => textContent?.includes(name));
    const top = button?.getBoundingClientRect().top;
    if (top !== undefined && top !== heights.at(-1)) heights.push(top);
    requestAnimationFrame(look);
  })();
}

for (const [home, { as, tile, foot }] of Object.entries({
  Home: { as: "password", tile: "Medicines", foot: "See a specialist" },
  "the insured Home": { as: "insured", tile: "In-Clinic", foot: "Latest on Healthzone" },
} as const))
  test(`from the moment they show, the services of ${home} stand still`, async ({ app, page, sandbox }) => {
    const activity = { id: 2, accountId: ACCOUNTS[as].id, specialtyId: SPECIALTY_IDS.generalPractice };
    await page.addInitScript(noteHeights, tile);
    const standsStill = async () => {
      await app.see(tile, foot);
      expect(await page.evaluate("heights")).toHaveLength(1);
    };

    sandbox.faults = [{ match: "home/cards", mode: "delay", ms: 1000 }];
    await app.start({ as });
    await standsStill();

    sandbox.world.instantQueue.push(activity);
    await page.reload();
    await standsStill();

    sandbox.world.instantQueue.pop();
    await page.reload();
    await standsStill();

    sandbox.faults.push({ match: "fetch-home-screen", mode: "http-500" });
    await page.reload();
    await standsStill();
  });
