/*
 * Takes instant video calls from choosing a speciality through payment to a doctor, a refund or a
 * booking. The helpers run in a fixed order: chooseSpeciality starts the app and grants the
 * permissions, payFromWallet confirms and pays, and join opens the waiting screen. Most of the
 * risk lies in money moving twice, so tests press twice, leave half-way or lose a reply, and then
 * compare the wallet or count the orders. The balance is read before the app starts, because later
 * steps change it.
 */
import { seededAccount } from "@sandbox/accounts/seed";
import type { Sandbox } from "@sandbox/core/sandbox";

import type { App } from "./support/App";
import { expect, test } from "./support/fixtures";
import { gateway, payAtGateway } from "./support/gateway";
import { choose, enterBirthDate } from "./support/personForm";

/**
 * Looks the balance up at each call, so a value kept earlier stays as it was and can be compared.
 */
const walletOf = ({ world }: Sandbox) => seededAccount(world.accounts, "regular").wallet;

async function allowCalls(app: App) {
  // Granted once the app is running but before anyone joins, so that no permission question stands
  // in the way of the call.
  for (const permission of ["camera", "microphone"]) await app.device({ permission, answer: "granted" });
}

async function chooseSpeciality(app: App, name: string) {
  await app.start({ as: "regular" });
  await allowCalls(app);
  // The name may be broken over two lines, so any whitespace between the words will do.
  await app.press(/^Instant\sDoctor$/);
  await app.see("Select your speciality", name);
  await app.screenshot("instant-specialities");
  await app.press(name);
  await app.see("Who is this consultation for?", "Myself", "Ayesha Khan");
}

async function payFromWallet(app: App) {
  await app.press("Confirm");
  await app.page.getByRole("switch", { name: "Use wallet balance" }).click();
  await app.screenshot("instant-payment");
  // Presses twice to see that one payment results. The delay is how long each press is held down,
  // not the pause between them.
  await app.button(/^Pay Rs\. \d+ from Wallet$/).dblclick({ delay: 125 });
  await app.see("Payment confirmed! You’re almost ready for your consultation.");
}

async function join(app: App) {
  await app.press("Join Video Consultation");
  await app.see(/^Connecting with a /);
}

test("a call is paid from the wallet, survives a restart, and is taken by a doctor", async ({ app, page, sandbox }) => {
  const before = walletOf(sandbox);
  await chooseSpeciality(app, "General Physician");
  await app.screenshot("instant-patient");
  await payFromWallet(app);
  await app.screenshot("instant-permissions");

  await page.reload();
  await app.see("Ongoing Activity");
  await app.press("Your instant call is waiting");
  await join(app);
  await app.screenshot("instant-connecting");
  // The doctor may accept only after the app has asked for one, so the test waits for that request
  // before it plays the doctor's part.
  await expect.poll(() => sandbox.requestsTo("instant-call/trigger")).not.toEqual([]);
  await expect(await page.request.post(`${app.origin}/_sandbox/instant-call/accept`)).toBeOK();

  await app.seeNo(/^Connecting with a /);
  await expect(app.button("End the call")).toBeVisible();
  expect(sandbox.world.appointments.at(-1)).toMatchObject({ instant: true, bill: { paid: { fromWallet: 500 } } });
  // A single fee of 500 has gone, despite the two presses and the restart.
  expect(walletOf(sandbox)).toBe(before - 500);
});

test("a wallet payment whose reply was lost is not made again", async ({ app, page, sandbox }) => {
  const before = walletOf(sandbox);
  await chooseSpeciality(app, "General Physician");
  await app.press("Confirm");
  await page.getByRole("switch", { name: "Use wallet balance" }).click();
  // The request reaches the server and is carried out, but the app sees a broken connection. It
  // happens once, so the next attempt gets its answer.
  await page.route(/create_instant_vc/, (route) => route.fetch().then(() => route.abort()), { times: 1 });
  await app.press("Pay Rs. 500 from Wallet");
  await expect(page.getByTestId("error-toast")).toBeVisible();

  // To the app this is a second payment, yet the server has already taken the first, and the
  // balance may drop by 500 only once.
  await app.button("Pay Rs. 500 from Wallet").click();
  await join(app);
  expect(walletOf(sandbox)).toBe(before - 500);
});

test("a call is paid once, though its gateway page was left before and after the payment", async ({ app, sandbox }) => {
  await chooseSpeciality(app, "General Physician");
  await app.press("Confirm");
  await app.press("Credit / Debit Card");
  await expect(gateway(app).getByText("To pay")).toBeVisible();
  await app.device({ back: true });
  await app.press("Credit / Debit Card");

  // Holds the payment back for a second, which leaves time to go back while it is still under way.
  sandbox.faults = [{ match: "/pay", mode: "delay", ms: 1000 }];
  await payAtGateway(app);
  await app.device({ back: true });
  // The app is no longer on the gateway's page, so the test asks the sandbox whether the payment
  // has gone through before the patient begins again.
  await expect.poll(() => sandbox.world.callOrders[0]?.isPaid).toBe(true);
  // The patient starts over instead of going on.
  for (let step = 0; step < 2; step++) await app.button("Back").click();
  await app.press("General Physician");
  await app.press("Confirm");
  // Another method is chosen, but the order is already paid, so this leads straight to the call
  // with no gateway and no second order.
  await app.press("JazzCash");
  await join(app);
  expect(sandbox.requestsTo("create_instant_vc")).toHaveLength(1);
});

test("a call for a new family member is paid by card, and refunded for a time slot", async ({ app, sandbox }) => {
  const before = walletOf(sandbox);
  await chooseSpeciality(app, "Pediatrician");
  await app.press("Family Member");
  await app.press("Add a new family member");
  await app.field("Full Name").fill("Zara Khan");
  await choose(app, "Relationship", "Child");
  await enterBirthDate(app, "5", "March", "2019");
  await app.page.getByRole("radio", { name: "Female" }).click();
  // Too short to be a phone number, so the form must stay open with its other answers kept for the
  // second try.
  await app.field("Phone no.").fill("30012");
  await app.press("Add");
  await app.see("Invalid phone number");
  await app.screenshot("instant-member-form");
  await app.field("Phone no.").fill("3001234567");
  await app.press("Add");
  await app.see("Patient added successfully");
  await app.press("Zara Khan");
  await app.screenshot("instant-family");
  await app.press("Confirm");
  await app.see("Pediatrician for Zara Khan");
  await app.press("Credit / Debit Card");
  await app.screenshot("instant-gateway");
  await payAtGateway(app);
  await join(app);

  await app.text("Book Time Slot").waitFor();
  await app.screenshot("instant-leave-or-book");
  await app.press("Book Time Slot");
  await app.see("Switch to Booking?");
  await app.screenshot("instant-switch");
  // The second press must not refund again: a double refund would add 1600 instead of 800.
  await app.button("Proceed to Booking").dblclick({ delay: 125 });
  await app.see("Refund Successful");
  await app.screenshot("instant-refunded");
  await app
    .text(/Pediatricians? /)
    .first()
    .waitFor();
  await app.seeNo("Refund Successful");
  // The call was paid by card, but the refund goes to the wallet, which therefore ends 800 above
  // where it began.
  expect(walletOf(sandbox)).toBe(before + 800);
  // The finished call must not be reachable by going back, which leads to the specialities
  // instead.
  await app.device({ back: true });
  await app.see("Select your speciality");
});

test("nobody comes: the user waits on, then leaves and hears of the refund", async ({ app, sandbox }) => {
  test.slow();
  const before = walletOf(sandbox);
  await chooseSpeciality(app, "Pediatrician");
  await payFromWallet(app);
  await join(app);

  // The message comes only after a long wait for a doctor, hence the longer limit here and the
  // slow mark on the test.
  await app.text("Doctors are currently busy").waitFor({ timeout: 30_000 });
  await app.screenshot("instant-busy");
  await app.press("Keep Waiting");
  await app.press("Leave Call");
  await app.see("Leave call without seeing a doctor");
  await app.screenshot("instant-leave");
  // The refund goes through, but its reply is lost.
  await app.page.route(/instant_vc_refund/, (route) => route.fetch().then(() => route.abort()), { times: 1 });
  // The screen behind has a button of the same name, so the search is limited to the dialog.
  await app.page.getByRole("dialog").getByRole("button", { name: "Leave Call" }).click();
  await app.see("You've Left the Call");
  // Payment and refund cancel out exactly, even though the app never received the first reply to
  // the refund.
  expect(walletOf(sandbox)).toBe(before);
  await app.press("Back to Home");
  await app.see("Bookings");
  await app.seeNo("Your instant call is waiting");
});

test("an insured user calls without paying, and books instead", async ({ app, sandbox }) => {
  test.slow();
  await app.start({ as: "insured" });
  await allowCalls(app);
  await app.press("Day and night");
  await app.see("Start call");
  await app.screenshot("instant-listing");
  await app.button("Start call, Pediatrician").click();
  await app.screenshot("instant-start");
  // No payment step comes between choosing the speciality and joining, unlike in the wallet and
  // card journeys.
  await app.press("Join Now");
  await app.see("Connecting with a Pediatrician");
  await app.screenshot("instant-insured-connecting");

  await app.text("Doctors are currently busy").waitFor({ timeout: 30_000 });
  await app.screenshot("instant-insured-busy");
  await app.press("Book Appointment");
  // The query shows that the booking was opened from the video call and for a video visit.
  await expect.poll(() => sandbox.requestsTo("insurance_type=vc&via=vc_button&specialization=")).not.toEqual([]);
  await app.settled();
  await app.screenshot("instant-insured-booking");
  // Choosing to book must also withdraw the waiting call, or a doctor could still answer it.
  expect(sandbox.world.instantQueue).toEqual([]);
});
