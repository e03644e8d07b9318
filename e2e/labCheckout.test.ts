/*
 * Follows lab orders through patient, payment and confirmation, and checks that each ends as a
 * single order whatever goes wrong on the way. `chooseTests` and `goToPayment` lead to the payment
 * screen, and the gateway helpers then pay or leave the payment pending. Failures are injected
 * just before the press they should hit, and the same button is then pressed again as a user
 * would. `bookingsSent` and `newestOrder` tell what the server was asked and what it kept, which
 * the confirmation screen alone cannot show.
 */
import { seededAccount } from "@sandbox/accounts/seed";
import { LABS } from "@sandbox/labs/catalogue";

import { doubleTap } from "./support/doubleTap";
import { photo, pickFiles } from "./support/files";
import { expect, test } from "./support/fixtures";
import { gateway, payAtGateway } from "./support/gateway";
import { bookingsSent, chooseLab, chooseTests, goToPayment, newestOrder, openLabs, pressButton } from "./support/labs";
import { choose, enterBirthDate } from "./support/personForm";

/**
 * Tests look for this text to know that the confirmation is open, and for its absence to know that
 * it has been left behind.
 */
const BOOKED = "Lab Test Booked Successfully";

test("a home sample is booked once, to be paid at the lab", async ({ app, page, sandbox }) => {
  await app.start({ as: "regular" });
  await chooseTests(app, LABS.usual.id, "Complete Blood Count", "Lipid Profile", "HbA1c");
  await app.press("Home Sample");
  await app.screenshot("lab-preference");
  await goToPayment(app);
  await app.see("3 Tests Selected - Home Sample - Ayesha Khan");
  await app.screenshot("lab-payment");

  // The booking gets one empty reply, which the app must treat as a failure. That attempt is
  // recorded too, which is why the check below skips the first request.
  sandbox.faults = [{ match: "lab-booking", mode: "empty", times: 1 }];
  await pressButton(app, "Proceed");
  await expect(page.getByTestId("error-toast")).toHaveText("Could not place the booking.");

  await doubleTap(app.button("Proceed"), 0);
  await app.see(BOOKED, "to be paid at lab");
  await app.see(`HLV-${newestOrder(sandbox)?.id}`, "Rs. 3,840");
  await app.screenshot("lab-booked");
  // Joining the fields into one line checks their order and that nothing else is sent. Only the
  // patient's id, number and age are left open. The list must hold exactly one line, so a second
  // order from the double tap would fail here.
  expect(
    bookingsSent(sandbox)
      .slice(1)
      .map((fields) => fields.map((pair) => pair.join("=")).join(" ")),
  ).toEqual([
    expect.stringMatching(
      /^patient_id=\d+ city_id=1 lab_id=1 name=Ayesha Khan number=\S+ visit_preference=HOME age=\d+ payment_type=CASH payment_method=CASH use_wallet=0 mr_consent=0 tests\[]=1 tests\[]=2 tests\[]=3$/,
    ),
  ]);
  await pressButton(app, "Done");
  await app.see("Lab Tests", LABS.usual.name);
  await app.seeNo(BOOKED);
});

test("an order is paid from the wallet and online, and its receipt is saved", async ({ app, sandbox }) => {
  await app.start({ as: "regular" });
  await chooseTests(app, LABS.usual.id, "Complete Blood Count", "Lipid Profile");
  await goToPayment(app);
  await app.press("Credit / Debit Card");
  await app.page.getByRole("switch").click();
  // The switch puts the whole wallet towards the order: Rs. 2,175 less Rs. 1,500 leaves Rs. 675
  // for the card, and the wallet must stand at 0 once that is paid.
  await app.see("-Rs. 1,500", "Rs. 675");
  await pressButton(app, "Proceed");
  await gateway(app).getByRole("button", { name: "Pay Rs. 675" }).click();
  await app.see("Paid", "Paid Online");
  await app.screenshot("lab-paid");
  expect(seededAccount(sandbox.world.accounts, "regular").wallet).toBe(0);
  // The server learns how the payment ended by this page.
  expect(sandbox.requestsTo("/booking-success")).toHaveLength(1);

  await pressButton(app, "View Receipt");
  await app.see("Receipt details");
  await app.settled();
  await app.screenshot("lab-receipt");
  await app.press("Share");
  // Sharing may end after the press has returned, so the device's record is polled.
  await expect.poll(() => sandbox.world.device.record.shared).toHaveLength(1);
  await app.press("Download");
  await app.see("PDF saved successfully");
  await pressButton(app, "Go back");
  await app.see("Lab Tests");
});

test("an order that was left unpaid is paid from its confirmation, and counts once", async ({ app, sandbox }) => {
  await app.start({ as: "regular" });
  await chooseTests(app, LABS.usual.id, "HbA1c");
  await goToPayment(app);
  await app.press("JazzCash");
  await pressButton(app, "Proceed");
  // The order exists from here on, but is unpaid. What follows must pay this order and not place a
  // new one.
  await gateway(app).getByText("Leave the payment pending").click();
  await app.see(BOOKED, "Pending", "Pay Online");

  await doubleTap(app.button("Pay Now"), 150);
  await app.see("Payment");
  await app.page.getByLabel(/back/i).last().click();
  await app.see("Cancel Payment?");
  await app.screenshot("lab-cancel-payment");
  // Giving up the payment keeps the order, which goes back to its confirmation as pending and can
  // still be paid online.
  await app.press("Yes, Pay at Lab");
  await app.see(BOOKED, "Pending");

  await pressButton(app, "Pay Now");
  await payAtGateway(app);
  await app.see("Paid", "View Receipt");
  const { analytics } = sandbox.world.device.record;
  // Payment was begun three times for this order: left pending, cancelled and completed. The
  // booking must still be reported once to each of the two channels, in this order.
  const bookings = analytics.filter((event) => JSON.stringify(event).includes("booked_lab_test"));
  expect(bookings.map(({ channel }) => channel)).toEqual(["ga4", "webengage"]);
  await app.device({ back: true });
  await app.see("Lab Tests");
  await app.seeNo(BOOKED);
});

test("coming back to a prepaid lab's gateway makes no second order", async ({ app, sandbox }) => {
  await app.start({ as: "regular" });
  await chooseTests(app, LABS.prepaid.id, "HbA1c");
  await goToPayment(app);
  await app.seeNo("Cash at Lab");
  await pressButton(app, "Proceed");
  await gateway(app).getByText("Leave the payment pending").click();
  await app.press("Go Back");
  await pressButton(app, "Go back");
  await goToPayment(app);
  // With the wallet on, the order is no longer the one left at the gateway, so the app asks before
  // placing another. Switched off again, it is the same order as before, and Proceed returns to
  // its payment without a question.
  await app.page.getByRole("switch").click();
  await pressButton(app, "Proceed");
  await app.see("Order again?");
  await app.screenshot("lab-order-again");
  await pressButton(app, "Not now");
  await app.page.getByRole("switch").click();
  await pressButton(app, "Proceed");
  await payAtGateway(app);
  await app.see("Paid");
  // Proceed was pressed three times at payment, yet only the first press may have sent a booking.
  expect(bookingsSent(sandbox)).toHaveLength(1);
});

test("an order that the plan pays unasked says so beforehand", async ({ app, sandbox }) => {
  await app.start({ as: "insured" });
  await chooseTests(app, LABS.cashOnly.id, "HbA1c");
  await pressButton(app, "Proceed");
  // Nothing in this test chooses the plan as the way to pay, so the screen has to announce the
  // deduction before the last Proceed. The order must then show the same Rs. 1,710.
  await app.see("Cash at Lab", "Rs. 1,710 will be deducted from your OPD Balance.");
  await app.screenshot("lab-by-plan");
  await pressButton(app, "Proceed");
  await app.see(BOOKED);
  expect(newestOrder(sandbox)?.prepaid).toEqual({ from: "plan", amount: 1710 });
});

test("a prescription is an order only once it has arrived", async ({ app, page, sandbox }) => {
  await openLabs(app);
  await chooseLab(app, LABS.prescriptionsOnly);
  // Without a file there is nothing to order, so the button stays disabled until a prescription
  // has been attached.
  await expect(app.button("Quick Booking Now")).toBeDisabled();
  await pressButton(app, "Upload prescription");
  await pickFiles(page, () => app.press("Upload from Gallery"), photo("front"), photo("back"));
  await expect(app.button(/^Remove /)).toHaveCount(2);
  await app.screenshot("lab-prescription");

  // A refused upload has to stop the booking before it is finalized, or the lab would get an order
  // without its prescription.
  sandbox.faults = [{ match: "upload-prescription", mode: "refuse", times: 1 }];
  await pressButton(app, "Quick Booking Now");
  await expect(page.getByTestId("error-toast")).toBeVisible();
  expect(sandbox.requestsTo("finalize")).toEqual([]);

  // This time the files arrive and the last step fails, which leaves a draft on the server for the
  // next press to finish.
  sandbox.faults = [{ match: "finalize", mode: "http-500", times: 1 }];
  await pressButton(app, "Quick Booking Now");
  await app.see("The server ran into a problem.");

  await doubleTap(app.button("Quick Booking Now"), 250);
  await app.see(BOOKED);
  await app.see(`HLV-${newestOrder(sandbox)?.id}`);
  await app.screenshot("lab-prescription-booked");
  // Had only the first reply been lost, another draft would have become a second order.
  const [first, ...again] = sandbox.requestsTo("finalize").map(({ url }) => url);
  // This needs exactly two calls to the same address: the one that failed and the one that
  // succeeded. It rules out a new draft, and also a third call from the double tap.
  expect(again).toEqual([first]);
  // Front and back are the two files. Sending them again after the refusal must not attach either
  // of them twice.
  expect(newestOrder(sandbox)?.prescriptions).toHaveLength(2);
  await pressButton(app, "View Booking Details");
  await app.seeNo(BOOKED);
  await app.see(LABS.prescriptionsOnly.name);

  await app.device({ back: true });
  await app.press("Home");
  await app.press(LABS.prescriptionsOnly.name);
  await app.see("Lab Test Details");
});

test("a family member is added and gets the order", async ({ app, page, sandbox }) => {
  await app.start({ as: "regular" });
  await chooseTests(app, LABS.usual.id, "HbA1c");
  await app.press("Family Member");
  await app.press("Add a new family member");
  await app.field("Full Name").fill("Hina Khan");
  await choose(app, "Relationship", "Sister");
  // No year has a 31 February, so the form must refuse the date as a whole although day, month and
  // year are each possible. Changing only the day to 05 then gives 1995-02-05.
  await enterBirthDate(app, "31", "February", "1995");
  await app.field("Phone no.").fill("3001234567");
  await app.press("Female");
  await pressButton(app, "Add Member");
  await app.see("Enter a valid date of birth");
  await app.screenshot("lab-member");

  await app.field("Day").fill("05");
  // The refusal meets the first valid attempt. The form has to keep its values, since the next tap
  // sends them without any being typed again.
  sandbox.faults = [{ match: "patient/save", mode: "refuse", times: 1 }];
  await pressButton(app, "Add Member");
  await expect(page.getByTestId("error-toast").first()).toBeVisible();
  await doubleTap(app.button("Add Member"), 0);
  await app.see("Family member added", "Hina Khan");
  await app.screenshot("lab-family");
  await goToPayment(app);
  await pressButton(app, "Proceed");
  await app.see(BOOKED);

  // The account starts with two relatives, so the slice holds only those added here.
  // `toMatchObject` also compares the length of arrays, so a relative saved twice by the double
  // tap would fail. The phone typed as 3001234567 is stored with +92 in front.
  const added = seededAccount(sandbox.world.accounts, "regular").family.slice(2);
  expect(added).toMatchObject([{ dob: "1995-02-05", phone: "+923001234567", id: newestOrder(sandbox)?.patientId }]);
});

// Registers one test for each way to pay, because the limit comes to light at a different point in
// each.
for (const method of ["Cash at Lab", "JazzCash"]) {
  test(`a capped patient books under another number: ${method}`, async ({ app, sandbox }) => {
    await app.start({ as: "regular" });
    await chooseTests(app, LABS.partner.id, "HbA1c");
    await app.press("Family Member");
    await app.press("Nasreen Khan");
    await goToPayment(app);
    await app.press(method);
    await pressButton(app, "Proceed");
    await app.see("Order limit reached", "Enter New Mobile Number *");
    // For cash the limit is noticed before anything is sent. For JazzCash one booking has already
    // gone out, and the prompt answers its refusal.
    expect(bookingsSent(sandbox)).toHaveLength(method === "JazzCash" ? 1 : 0);

    // This number does not settle the matter: the prompt stays open and now offers "Change & Book
    // Now". The next number is accepted.
    await app.field("New mobile number").fill("03000000101");
    await pressButton(app, "Update & Book Now");
    await app.see("Change & Book Now");
    await app.screenshot("lab-cap");
    await app.field("New mobile number").fill("03007654321");
    await pressButton(app, "Update & Book Now");
    if (method === "JazzCash") await payAtGateway(app);
    await app.see(BOOKED);
    // The last request is the one that counts, since with JazzCash an earlier one carried the old
    // number.
    expect(bookingsSent(sandbox).at(-1)).toContainEqual(["number", "03007654321"]);
  });
}
