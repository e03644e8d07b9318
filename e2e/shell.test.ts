/*
 * Checks the frame around the screens: onboarding and splash, tabs, drawer, links and pushes.
 * Whether a screen covers the tabs is told by "Bookings", a tab label that text lookups find only
 * while the tabs are uncovered. A link is tried both at launch, by loading its address, and in the
 * running app, by a device command, since going back differs between the two.
 */
import { APPOINTMENTS } from "@sandbox/appointments/seed";
import { DOCTORS } from "@sandbox/directory/seed/namedDoctors";

import type { App } from "./support/App";
import { doubleTap } from "./support/doubleTap";
import { expect, test } from "./support/fixtures";

const TABS = ["Home", "Bookings", "Records", "Fit"];
const DRAWER_ROWS = [
  "My Profile",
  "Family Profiles",
  "Wallet",
  "Recent Doctors",
  "Healthzone",
  "Give your Feedback",
  "Connect Health Plan",
  "Log Out",
];

/** A double tap, whose second half must not close the drawer again. */
async function openDrawer({ page }: App) {
  await doubleTap(page.getByRole("button", { name: /menu/i }), 150);
  // The rows can be in the page while the drawer is still off the edge, so the full button must be
  // in view before the drawer counts as open.
  await expect(page.getByRole("button", { name: "My Profile" })).toBeInViewport({ ratio: 1 });
}

async function expectTab(app: App, tab: string) {
  await expect(app.button(tab)).toHaveAttribute("aria-pressed", "true");
}

test("the first start shows the carousel, and later ones the splash", async ({ app, page, sandbox }) => {
  // Loads the page directly, because app.start would mark the onboarding as seen.
  await page.goto(app.origin);
  await app.see("A doctor, one tap away");
  await app.screenshot("onboarding-1");
  // Nothing is pressed here: the first slide has to move on by itself, within 6 seconds.
  await expect(app.text("Know your plate")).toBeVisible({ timeout: 6000 });

  for (const title of ["Track progress", "Lose weight"]) {
    await app.press("Next");
    await app.see(title);
    await app.screenshot(`onboarding-${title}`);
  }
  // The second tap must not end the carousel before its last slide is read.
  await doubleTap(app.button("Next"), 300);
  await app.see("Your health, covered");
  await app.screenshot("onboarding-last");
  await app.press("Let's Get Started");
  await app.see(...TABS);
  await app.screenshot("tabs");
  // An empty object: going through the onboarding has not registered this phone for pushes. After
  // the reload below there is exactly one entry, with null as its value.
  expect(sandbox.world.pushTokens).toEqual({});

  // Holds the registration's reply for 1.5 seconds, so the splash stays long enough to be seen. It
  // must be in place before the reload.
  sandbox.faults.push({ match: "register_for_notifications", mode: "delay", ms: 1500 });
  await page.reload();
  await expect(page.getByRole("img", { name: "Heliva" })).toBeVisible();
  await app.screenshot("splash");
  await app.see(...TABS);
  expect(Object.values(sandbox.world.pushTokens)).toEqual([null]);
});

test("the drawer shows the account and logs out", async ({ app, page, sandbox }) => {
  await app.start({ as: "regular" });
  await openDrawer(app);
  await app.see("Ayesha Khan", "Lahore", "Rs. 1,500", ...DRAWER_ROWS);
  await app.screenshot("drawer");
  await page.keyboard.press("Escape");
  await app.seeNo("My Profile");

  await openDrawer(app);
  await app.press("Log Out");
  await app.see("Logging Out?");
  await app.screenshot("logout");
  // The drawer's row is also called "Log Out", so the search is limited to the dialog.
  await page.getByRole("dialog").getByRole("button", { name: "Log Out" }).click();
  await app.see("You have successfully logged out.", "Hi, User");
  // The server's side has to forget the session too: no account may have a token left.
  expect(sandbox.world.accounts.flatMap((account) => account.tokens)).toEqual([]);
});

test("a swipe from the edge opens the drawer for a signed-in user, and a swipe back closes it", async ({
  app,
  page,
}) => {
  // Moves sideways at one height. The steps send intermediate moves, so that the page sees a drag
  // and not a jump.
  async function swipe(from: number, to: number) {
    await page.mouse.move(from, 380);
    await page.mouse.down();
    await page.mouse.move(to, 380, { steps: 5 });
    await page.mouse.up();
  }

  await app.start({ as: "regular" });
  // The drawer is drawn a moment after Home.
  await expect(page.getByText("My Profile")).toBeAttached();
  await app.settled();
  // Starts 4 pixels from the left edge, where the opening gesture begins.
  await swipe(4, 200);
  await expect(app.button("My Profile")).toBeInViewport({ ratio: 1 });
  await swipe(280, 100);
  await app.seeNo("My Profile");
  await app.see("Hi, Ayesha");
});

test("links open their screens at launch and while running, and back ends on Home", async ({ app, page }) => {
  // Has no leading slash, because app.start adds one. The device command further down puts it in
  // itself.
  const doctorLink = `dr/${DOCTORS.oneClinic.id}`;
  const profile = new RegExp(`Doctor Profile|${DOCTORS.oneClinic.name}`);

  await app.start({ as: "regular", link: doctorLink });
  await app.see(profile);
  await app.seeNo("Bookings");
  await app.screenshot("linked");
  // The app was launched on the doctor's screen, so no earlier screen exists, and back has to
  // arrive on Home.
  await page.goBack();
  await expectTab(app, "Home");

  await app.device({ link: "/appts" });
  await expectTab(app, "Bookings");
  await app.device({ link: "/user/wallet" });
  await app.see("Current Balance");
  await app.seeNo("Bookings");

  // The tabs beneath are out of the keyboard's reach.
  await page.keyboard.press("Tab");
  await expect(app.button("Back")).toBeFocused();
  await page.keyboard.press("Enter");
  // The wallet was opened while the app was running on Bookings, so back returns there and not to
  // Home.
  await expectTab(app, "Bookings");

  await app.device({ link: `/${doctorLink}` });
  await app.see(profile);
  await app.seeNo("Bookings");

  // Loading the address is a new launch, unlike the links sent to the running app above.
  await page.goto(`${app.origin}/appts`);
  await expectTab(app, "Bookings");
  // The tabs are drawn a moment before they listen for the back key.
  await app.see("Video Consultation");
  await page.keyboard.press("Escape");
  await expectTab(app, "Home");

  // At launch nothing lies beneath the wallet, so its Back button leads to Home.
  await page.goto(`${app.origin}/user/wallet`);
  await app.button("Back").click();
  await expectTab(app, "Home");
});

test("a call push rings until it is answered, and a tapped push opens its screen", async ({ app }) => {
  // The caller's name contains markup on purpose. It has to appear letter by letter, tags
  // included, and not as italics.
  const call = {
    push: { data: { type: "call_patient", name: "Dr. <i>Sara</i>", appointment_id: "7" } },
    state: "foreground",
  };
  await app.start({ as: "regular" });
  // Granted first, so that accepting the call is not held up by a question.
  for (const permission of ["camera", "microphone"]) await app.device({ permission, answer: "granted" });

  await app.device(call);
  await app.see("Dr. <i>Sara</i> is calling ...", "Incoming Video Call", "Accept", "Decline");
  await app.screenshot("incoming-call");
  await app.press("Decline");
  await app.seeNo("Incoming Video Call");

  // The same call comes a second time, as declining ended the first.
  await app.device(call);
  await app.press("Accept");
  await app.seeNo("Incoming Video Call", "Bookings");
  await app.device({ back: true });
  await app.see("Bookings");

  // "opened" stands for a push that was tapped, so no notification is pressed here. The id is
  // turned into a string, like the other values in a push's data.
  await app.device({
    push: { data: { type: "Appointment_Detail", apptId: `${APPOINTMENTS.paidVisit}` } },
    state: "opened",
  });
  await app.see("Appointment Details", "Paid Online");
});
