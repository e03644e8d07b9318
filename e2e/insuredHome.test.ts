/*
 * Checks the home screen of an insured patient: the plan cards and switching between them, visits
 * paid from the plan, the row of cards, failed and slow loading, and a forced update. Tests
 * prepare the sandbox's accounts, faults or remote settings before the step that reads them, then
 * compare what the home shows before and after an action. `planCard` finds one plan's card by
 * name, so that a balance or button is read from that plan and not from its neighbour. Layout is
 * judged by measured positions, since text alone would not show a wrong order.
 */
import { seededAccount } from "@sandbox/accounts/seed";
import { fullName } from "@sandbox/directory/doctors";
import { HOSPITALS } from "@sandbox/directory/seed/hospitals";
import { DOCTORS } from "@sandbox/directory/seed/namedDoctors";

import { expect, test } from "./support/fixtures";
import { openCoveredDoctors, planCard } from "./support/insuredHome";
import { signIn } from "./support/signIn";
import { openSlots, pickSlot } from "./support/slots";

test("an insured patient signs in, reads the plan in use and switches to another", async ({ app, page, sandbox }) => {
  await app.start();
  // Starting without `as` leaves the user signed out, so this test goes through the menu and the
  // sign-in form, unlike those that begin as the insured account.
  await app.button("Menu").click();
  await signIn(app, "insured");
  await app.see("OPD Limits", "Your Package Covers:", "Swipe to view available plans");
  await expect(planCard(app, "Gold Plan")).toContainText("Rs. 24,500 / Rs. 30,000");
  await planCard(app, "Gold Plan").getByRole("button", { name: "About Product Type" }).click();
  await app.see("Visits to covered doctors are paid from your OPD balance.");
  await app.screenshot("01-home");

  await planCard(app, "Family Basic").scrollIntoViewIfNeeded();
  await expect(planCard(app, "Family Basic")).toContainText("Expires in 9 days");
  await app.screenshot("02-other-plan");
  // The one-second delay keeps the first request open while the second click of the double click
  // lands. A single recorded request then shows that the second click sent nothing, and not that
  // the switch was simply too quick for it.
  sandbox.faults.push({ match: "switch_package", mode: "delay", ms: 1000 });
  await app.button("Switch to this plan").dblclick();
  await app.see("You are now using Family Basic.");
  expect(sandbox.requestsTo("switch_package")).toHaveLength(1);
  await expect(planCard(app, "Gold Plan")).toContainText("Switch to this plan");
  // The plan in use has to come first in document order. The locator is evaluated anew at each
  // check, so after the switch it finds Family Basic, with Rs. 800 left of Rs. 10,000.
  const inUse = page.getByRole("group").first();
  await expect(inUse).toContainText("OPD Limits (Low balance)Rs. 800 / Rs. 10,000");
  await expect(inUse).toBeInViewport({ ratio: 1 });

  await app.scrollBy(620);
  await app.screenshot("03-tiles");
  await app.scrollBy(2000);
  await app.see("Manage your Claims", "OPD Balance can be used for:", "Latest on Healthzone");
  await app.screenshot("04-foot");
});

test("a plan switch whose reply was lost leads to the new plan all the same", async ({ app, page }) => {
  await app.start({ as: "insured" });
  // `route.fetch()` lets the server carry out the switch, and the abort then drops its reply. The
  // app sees a failed request although the plan has changed, and must find that out for itself.
  // `times: 1` leaves later requests untouched.
  await page.route(/switch_package/, (route) => route.fetch().then(() => route.abort()), { times: 1 });
  await planCard(app, "Family Basic").getByRole("button", { name: "Switch to this plan" }).click();
  await expect(planCard(app, "Gold Plan")).toContainText("Switch to this plan");
  await expect(planCard(app, "Family Basic")).toBeInViewport({ ratio: 1 });
});

test("a covered visit booked from its tile lowers the balance until it is cancelled", async ({ app, sandbox }) => {
  const doctor = fullName(DOCTORS.cashless);
  await app.start({ as: "insured" });
  await openCoveredDoctors(app, "Dermatologist");
  await app.scrollTo(doctor);
  // The pattern ties clinic, fee and Cashless to one button in that order, so a button for the
  // same clinic at another fee does not match.
  await app.page
    .getByRole("button", { name: new RegExp(`^${HOSPITALS.partnerClinic.name}.*Rs. 2,000.*Cashless`) })
    .first()
    .click();
  await app.see("Select a Time Slot", doctor);
  await pickSlot(app);

  await app.see("Rs. 2,000 will be deducted from your OPD Balance.");
  await app.screenshot("16-confirm");
  // As with the plan switch, the delay lets the second click arrive while the booking is pending.
  // Two bookings at Rs. 2,000 would leave Rs. 20,500 of the Rs. 24,500, and not the Rs. 22,500
  // expected on the card.
  sandbox.faults.push({ match: "create_appointment", mode: "delay", ms: 1000 });
  await app.button("Confirm Booking").dblclick();
  await app.see("Booking Confirmed!");
  await app.press("Done");

  await expect(planCard(app, "Gold Plan")).toContainText("Rs. 22,500 / Rs. 30,000");
  await app.screenshot("17-back-home");
  await app.press(doctor);
  await app.button("More options").click();
  await app.button("Cancel").click();
  // The search is limited to the alert dialog because the button that opened it is also called
  // Cancel.
  await app.page.getByRole("alertdialog").getByRole("button", { name: "Cancel" }).click();
  await expect(planCard(app, "Gold Plan")).toContainText("Rs. 24,500 / Rs. 30,000");

  await app.press("Add Medical Records");
  // The home has to be gone before Home is pressed, or the last check could be met by text that
  // never left the screen.
  await app.seeNo("Your Package Covers:");
  await app.press("Home");
  await app.see("Your Package Covers:");
});

test("the plan's balance is never offered as wallet money for an uncovered visit", async ({ app, sandbox }) => {
  // The wallet is set before the app starts, so no older amount is loaded. At 300 it is far
  // smaller than the plan's Rs. 24,500, which would cover the visit outright; the Rs. 1,700 still
  // to pay shows that the plan's money was not counted.
  seededAccount(sandbox.world.accounts, "insured").wallet = 300;
  await app.start({ as: "insured" });
  await openCoveredDoctors(app, "Dermatologist");
  await app.see(fullName(DOCTORS.threeClinics), "Most Experienced");
  await openSlots(app, DOCTORS.oneClinic);
  await pickSlot(app);
  await app.see("Use wallet balance", "Rs. 1,700");
});

test("the cards lead to a claimed voucher and to the free doctors", async ({ app }) => {
  const showCard = async (text: string | RegExp, shot: string) => {
    // `inline: "center"` moves the row of cards sideways until this one is in the middle, and
    // `block: "nearest"` scrolls the page up or down no further than needed.
    await app.text(text).evaluate((node) => node.scrollIntoView({ block: "nearest", inline: "center" }));
    await app.screenshot(shot);
  };
  await app.start({ as: "insured" });
  await showCard("Find a Doctor", "05-instant");
  await showCard(/^Were you able to see Dr\. /, "06-feedback");
  await showCard("Take your last prescription and reports to the follow-up.", "07-reminder");
  // `\d` takes a single digit, so the text matches from 0 to 9 days and a visit 10 days back would
  // fail.
  await app.see(/^Visited \d days ago$/);
  await showCard("Lab tests for less", "08-offer");
  await showCard("HLV-3310", "09-voucher");

  await app.press("Neem Diagnostics, Lahore");
  await app.seeNo("Your Package Covers:");
  await app.see(/Neem Diagnostics/);
  await app.screenshot("09-visit");
  await app.device({ back: true });

  await app.press("HLV-3310");
  await app.screenshot("10-question");
  await app.button("Yes").first().click();
  await app.seeNo("Neem Diagnostics, Lahore");

  await app.press("See free doctors");
  await app.see("Select a doctor");
  await app.screenshot("11-free-doctors");
  await app.page.getByRole("dialog").getByText(fullName(DOCTORS.covered)).click();
  await app.see(`Reviews of ${fullName(DOCTORS.covered)}`);
});

test("a tile outside the plan lists every doctor of the speciality", async ({ app }) => {
  await app.start({ as: "insured" });
  await app.press("Specialists");
  await app.screenshot("12-specialities");
  await app.button("Dermatologist").click();
  await app.see(/Dermatologists available in Lahore$/, "PLATINUM DOCTORS");
});

test("a home that fails to load says so, and loads on a second try as on the first", async ({ app, sandbox }) => {
  // These faults have no `times`, so they go on failing both requests until the list is replaced
  // further down.
  sandbox.faults = ["v5/hv/user", "home/cards"].map((match) => ({ match, mode: "http-500" }));
  await app.start({ as: "insured" });
  await app.see("The server ran into a problem.");
  await expect(app.button("Menu")).toBeEnabled();
  await app.screenshot("13-failed");

  // Assigning a new list ends the failures and sets two delays. If both are asked for together,
  // the cards come about 500 ms after the insurance home, and they must still end up above
  // services that were ready first.
  sandbox.faults = [
    { match: "insurance/home", mode: "delay", ms: 1500 },
    { match: "home/cards", mode: "delay", ms: 2000 },
  ];
  await app.press("Try again");
  await app.screenshot("14-loading");
  await app.see("Your Package Covers:", "Upcoming Appointment");
  const [cards, services] = await Promise.all(
    ["Upcoming Appointment", "Your Package Covers:"].map((text) => app.text(text).first().boundingBox()),
  );
  // `y` grows downwards, so the smaller value stands higher. If the services have no box, the
  // fallback of 0 makes the check fail for cards in view.
  expect(cards?.y, "the cards stand above the services").toBeLessThan(services?.y ?? 0);
});

test("without cards, the services stand right beneath the plan, also when that is known a little later", async ({
  app,
  page,
}) => {
  // The empty list of cards is answered from the browser after 500 ms, so for that time the home
  // cannot know that there are no cards to show.
  await page.route(/home\/cards/, async (route) => {
    await page.waitForTimeout(500);
    await route.fulfill({ json: [] });
  });
  await app.start({ as: "insured" });
  // Both waits start together, and each position is measured as soon as its own text shows.
  // Measuring after everything had loaded would miss services that first appear lower down and
  // then jump up. A missing box gives NaN, which fails the comparison.
  const tops = ["Swipe to view available plans", "Your Package Covers:"].map(async (text) => {
    await app.see(text);
    return (await app.text(text).boundingBox())?.y ?? NaN;
  });
  const [plan = NaN, services = NaN] = await Promise.all(tops);
  // The distance is between the tops of the two texts: 300 and 370 differ by 70 and pass, while
  // 300 and 390 fail.
  expect(services - plan).toBeLessThan(80);
});

test("a forced update cannot be dismissed", async ({ app, page, sandbox }) => {
  const forced = { value: true, heading: "Time to update", text: "This version of Heliva is no longer supported." };
  // The values of the remote config are strings, so the object for the forced update is put in as
  // JSON text. It is set before the start so that the app finds it on launch.
  sandbox.world.device.settings.remoteConfig = { show_update_banner: "true", force_update: JSON.stringify(forced) };
  await app.start({ as: "insured" });
  await app.see(forced.heading, forced.text, "Update Now");
  await app.screenshot("15-update");

  // Escape and a click near the top of the page are two usual ways to dismiss a dialog. The press
  // on Close App after them succeeds only if the dialog is still there.
  await page.keyboard.press("Escape");
  await page.mouse.click(195, 100);
  await app.press("Close App");
  await app.see("Heliva has closed");
});

test("the question about a visit opens its feedback", async ({ app }) => {
  await app.start({ as: "insured" });
  await app.text(/^Were you able to see Dr\. /).evaluate((node) => node.scrollIntoView({ inline: "center" }));
  await app.press("Yes");
  await app.see("I’m satisfied");
});
