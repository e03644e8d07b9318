/*
 * Checks what Home shows to guests, patients and insured users, where its entries lead, and that
 * its services do not shift while late data arrives. Tests change the sandbox's world or faults
 * and then watch the page react. For the stillness tests, notePlaces runs inside the page and
 * leaves its list in a global, which standsStill reads back. Their stages build on one another:
 * the queue entry added early is the one that is later taken away and put back.
 */
import { ACCOUNTS } from "@sandbox/accounts/seed";
import { fullName } from "@sandbox/directory/doctors";
import { DOCTORS } from "@sandbox/directory/seed/namedDoctors";
import { SPECIALTY_IDS } from "@sandbox/directory/seed/specialties";

import { expect, test } from "./support/fixtures";
import { signIn } from "./support/signIn";
import { openSlots, pickSlot } from "./support/slots";

/**
 * Matches a whole text such as "5 Mar 2030 | 9:30 AM"; the anchors keep it from matching a longer
 * text that merely contains a time.
 */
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
  // Signing in must go on from where the guest was stopped, not drop them on Home, which is
  // reached by going back.
  await app.seeNo("Services");
  await app.device({ back: true });
  await app.see("Hi, Ayesha");
});

test("a patient sees the day's figures and everything in progress", async ({ app, sandbox }) => {
  // Queued before the app starts, so the waiting call is there when Home first loads.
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
  // Gives the distance from the top of the viewport, so both headings have to be measured without
  // scrolling in between.
  const topOf = async (heading: string) => (await app.text(heading).boundingBox())?.y;
  expect(await topOf("Ongoing Activity"), "it has come before the patient").toBeLessThan(
    (await topOf("Services")) ?? 0,
  );
  // The slot's time is brought into the card's form: "09:30 am" becomes "9:30 AM".
  await expect(app.text(APPOINTMENT_TIME)).toContainText(`| ${time.replace(/^0/, "").toUpperCase()}`);
  await app.press(APPOINTMENT_TIME);
  await app.see("Consultation Details", "Payment Summary");
});

/** Notes each place at which a button stands in view, from its first frame on. Runs in the page. */
function notePlaces(name: string) {
  let places: string[] = [];
  (function look() {
    const button = [...document.querySelectorAll("button")].find(({ textContent }) => textContent?.includes(name));
    const isInView = button?.checkVisibility() && !button.closest("[aria-hidden=true], [inert]");
    const { left, top } = button?.getBoundingClientRect() ?? {};
    const place = `${left}, ${top}`;
    // A button that is missing or hidden empties the list, so leaving Home starts a new count. One
    // that moves from "16, 300" to "16, 420" leaves two entries. Scrolling would add entries as
    // well, because the places are relative to the viewport.
    if (!isInView) places = [];
    else if (place !== places.at(-1)) places.push(place);
    // Clearing assigns a new array, so the global has to be set again in each frame or it would
    // keep pointing to the old one.
    Object.assign(globalThis, { places });
    requestAnimationFrame(look);
  })();
}

for (const [home, { as, tile, foot, part }] of Object.entries({
  Home: { as: "password", tile: "Medicines", foot: "See a specialist", part: "fetch-home-screen" },
  "the insured Home": { as: "insured", tile: "In-Clinic", foot: "Latest on Healthzone", part: "home/cards" },
} as const))
  test(`from the moment they show, the services of ${home} stand still`, async ({ app, page, sandbox }) => {
    const { instantQueue } = sandbox.world;
    const activity = { id: 2, accountId: ACCOUNTS[as].id, specialtyId: SPECIALTY_IDS.generalPractice };
    // Init scripts run on every load before the page's own, so each reload below is watched from
    // its start. The function is sent as text and can use nothing from this module but its
    // argument.
    await page.addInitScript(notePlaces, tile);
    // The faces come after the first frame.
    await page.route(/\.ttf/, async (route) => {
      await page.waitForTimeout(1000);
      await route.continue();
    });
    const standsStill = async () => {
      await app.see(tile, foot);
      // One entry means that the tile has stood in a single place since it last came into view.
      expect(await page.evaluate("places")).toHaveLength(1);
    };
    const leaveAndReturn = async (meanwhile: () => void) => {
      await app.open("SetLocation");
      await app.seeNo(tile);
      meanwhile();
      // Counted before going back; otherwise a quick reload of the cards could be counted already
      // and the poll below would wait for one more.
      const loads = sandbox.requestsTo("home/cards").length;
      await app.device({ back: true });
      await app.see(tile);
      await expect.poll(() => sandbox.requestsTo("home/cards").length).toBeGreaterThan(loads);
    };

    sandbox.faults = [{ match: "home/cards", mode: "delay", ms: 500 }];
    await app.start({ as });
    await standsStill();

    instantQueue.push(activity);
    await page.reload();
    await standsStill();

    sandbox.faults = [{ match: "home/", mode: "delay", ms: 3000 }];
    await page.reload();
    await app.see(tile);
    await app.screenshot(`slow-${as}`);
    await app.see("Your instant call is waiting");
    await standsStill();
    await app.screenshot(`late-${as}`);

    sandbox.faults = [{ match: "home/", mode: "delay", ms: 500 }];
    // Empties the array in place, since the sandbox's world holds the same one.
    await leaveAndReturn(() => instantQueue.splice(0));
    await app.seeNo("Your instant call is waiting");
    await standsStill();
    await app.screenshot(`gone-${as}`);

    await leaveAndReturn(() => instantQueue.push(activity));
    await app.see("Your instant call is waiting");
    await standsStill();
    await app.screenshot(`new-${as}`);

    // The fault is set while Home is out of view, so it first shows its earlier content and then
    // fails to refresh it.
    await leaveAndReturn(() => (sandbox.faults = [{ match: "home", mode: "http-500" }]));
    await app.see(/^We couldn’t (load your latest activity|bring your plan up to date)$/);
    await standsStill();
    const heights = [page.getByRole("alert"), app.button("Try again")].map((part) => part.boundingBox());
    const [message, remedy] = await Promise.all(heights);
    // A precision of -1 allows a difference of less than 5 pixels, enough to tell one line from
    // two. Without a box for the message, NaN makes the check fail.
    expect(remedy?.y, "one line").toBeCloseTo(message?.y ?? NaN, -1);
    await app.screenshot(`failed-${as}`);

    // This is the loop's request for the kind of Home under test, not the locator of the same name
    // above. After the reload it fails from the very first load.
    sandbox.faults = [{ match: part, mode: "http-500" }];
    await page.reload();
    await app.see("We couldn’t load your latest activity");
    await standsStill();
    await app.screenshot(`broken-${as}`);
  });
