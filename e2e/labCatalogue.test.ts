/*
 * Follows lab tests and bundles from the catalogue to a placed order, for cash, online, from the
 * wallet and from a health plan. A cart belongs to one lab and one city, and several tests change
 * either to see that nothing is carried over. `checkOutBundle` brings two of the tests to the same
 * confirmation screen, while others open a bundle directly by its id. Double taps are used where a
 * second tap could hit a screen that has just changed, and the orders and requests kept by the
 * sandbox show what was really sent.
 */
import { LABS } from "@sandbox/labs/catalogue";

import { App } from "./support/App";
import { doubleTap } from "./support/doubleTap";
import { pdf, pickFiles } from "./support/files";
import { expect, test } from "./support/fixtures";
import { gateway } from "./support/gateway";
import { bookingsSent, chooseLab, newestOrder, openLabs, pressButton } from "./support/labs";

test("tests are found, paged and collected from one lab at a time", async ({ app, sandbox }) => {
  await app.start({ as: "regular" });
  await app.press("Laboratory Tests");
  await app.see("Labs", "Exclusive Test Bundles", "Select your Lab", LABS.partner.name);
  await app.screenshot("labs");
  await chooseLab(app, LABS.usual);
  await app.see("Select a booking method");
  await app.screenshot("labs-method");
  // The second tap falls on a test of the screen that the first opens.
  await doubleTap(app.text("Select Lab Tests"), 300);
  await app.see("Complete Blood Count");
  // This comes after the list has shown, because while the screen was still opening the absence
  // would prove nothing.
  await app.seeNo(/ Selected$/);

  // This test has the id of the bundle above it.
  await app.press("Complete Blood Count");
  await app.press("Lipid Profile");
  // The two prices are the total before and after the discount: Rs. 2,900 less 20 percent is Rs.
  // 2,320.
  await app.see("Full Body Checkup", "2 Tests Selected", "Rs. 2,900", "Rs. 2,320");
  await app.screenshot("labs-tests");
  await app.scrollTo("Serum Electrolytes");

  await app.field("Search lab test").fill("heart");
  await app.see("Showing Results for ''heart''");
  await app.settled();
  // In these results the row is found by its count of tests. It belongs to Heart Health, as the
  // Deselect button shows once the search is cleared, and it brings the two earlier choices to
  // three.
  await app.press("Tests Included: 3 tests");
  await pressButton(app, "Clear search");
  await app.see("Explore lab test", "3 Tests Selected");
  await expect(app.button("Deselect Heart Health")).toBeAttached();
  // `fill` enters the whole word at once, so the first request already asks for "heart". The
  // search has to be limited to the chosen lab and its city, or it would offer tests that cannot
  // join this cart.
  expect(sandbox.requestsTo("api/v5//common/search/lab_tests")[0]?.json).toEqual({
    q: "heart",
    limit: 8,
    page: 1,
    cities: ["Lahore"],
    lab_ids: [1],
    labs: [LABS.usual.name],
  });

  // `Tests?` lets one pattern fit both "1 Test Selected" and "3 Tests Selected".
  await pressButton(app, /^\d Tests? Selected/);
  await app.screenshot("labs-cart");
  await pressButton(app, "Remove Heart Health");
  await app.see("2 Tests Selected");
  await pressButton(app, /^\d Tests? Selected/);

  await pressButton(app, "Go back");
  await chooseLab(app, LABS.prepaid);
  await app.press("HbA1c");
  await app.see("Adding this lab test/bundle will empty your cart. Do you want to proceed?");
  await app.screenshot("labs-other-lab");
  await pressButton(app, "Add Item");
  // Two tests from the first lab were in the cart, so a count of 1 shows that they were dropped; a
  // mixed cart would say 3.
  await app.see("1 Test Selected");
});

test("a double tap on the last bin in the cart chooses none of the tests beneath it", async ({ app }) => {
  await app.start({ as: "regular" });
  await app.open("TestListing", { labId: LABS.usual.id });
  await app.press("Complete Blood Count");
  await pressButton(app, /^\d Tests? Selected/);
  // Removing the only test empties the cart. If the second tap reached the list beneath, it would
  // choose a test and the count would come back.
  await doubleTap(app.button("Remove Complete Blood Count"), 250);
  await app.seeNo(/ Selected$/);
});

test("another city empties the cart and has labs of its own", async ({ app }) => {
  await openLabs(app);
  await chooseLab(app, LABS.prepaid);
  await app.press("HbA1c");
  await pressButton(app, "Go back");

  await pressButton(app, /^Change location/);
  await pressButton(app, "Allow");
  await app.see("Search Location", "Top Cities", "Karachi");
  // Quetta is not among the cities first offered, so its appearance after typing "que" comes from
  // the search.
  await app.seeNo("Quetta");
  await app.screenshot("labs-cities");
  await app.field("Search locality or City").fill("que");
  await app.press("Quetta");
  await app.see("No labs in your area");
  await app.screenshot("labs-none");

  await app.press("Select another city");
  await app.press("Use Current Location");
  await chooseLab(app, LABS.prepaid);
  await app.see("HbA1c");
  // The same lab is opened again, so a cart that had only been hidden by the change of city would
  // show its one test here.
  await app.seeNo("1 Test Selected");
});

test("a locality gets its city's labs, and a link cannot choose the endpoint", async ({ app, sandbox }) => {
  // The stored place is a locality with an id of its own, 77, and only the name of its city. The
  // labs have to be asked for under the city's id, 2, and not under 77.
  const selected_location = { id: 77, name: "Clifton", type: "locality", city_name: "Karachi" };
  await app.start({
    as: "regular",
    state: { appConfigReducer: { location: { selected_location, change_location_banner_visited: true } } },
  });
  await app.open("AvaiableLabsList");
  await app.see("Karachi", LABS.partner.name);
  expect(sandbox.requestsTo("cities/2/bookable_labs")).toHaveLength(1);

  // The middle part of the link is a word where a lab is expected. Once the screen has said that
  // nothing was found, the empty list shows that the word was not built into a request for tests.
  await app.device({ link: "/labs/orders/tests" });
  await app.see("No Search found");
  expect(sandbox.requestsTo("/tests/")).toEqual([]);
});

test("a guest who follows a link to the labs is asked to sign in", async ({ app }) => {
  await app.start({ link: "labs/available" });
  // Waiting for a text field first gives the sign-in form time to open, so that the absence of the
  // labs means something.
  await expect(app.page.getByRole("textbox").first()).toBeVisible();
  await app.seeNo("Select your Lab");
});

/**
 * Puts Heart Health from the usual lab in the cart and ends on the confirmation screen with "Me"
 * as the patient. Callers do not start the app themselves, since `openLabs` comes first here.
 */
async function checkOutBundle(app: App) {
  await openLabs(app);
  await app.press("View All");
  await app.see("Available Bundles", "Diabetes Care");
  await app.screenshot("labs-bundles");
  await chooseLab(app, LABS.usual);
  await app.seeNo("Diabetes Care");
  await app.press("Heart Health");
  // After the first tap the button turns into "Remove from cart", so a second tap that counted
  // would take the bundle out again.
  await doubleTap(app.button("Add to Cart"), 250);
  await app.see("Remove from cart", "YOU SAVED 25%");
  await app.screenshot("labs-bundle");
  await app.seeNo("Proceed to Checkout");
  // The screen is opened with no parameters, so the bundle it confirms can only come from the
  // cart.
  await app.open("ConfirmLabTest", {});
  await app.see("Confirm Lab Test", "Me");
}

test("a bundle is booked once for cash, even when its prescription is lost", async ({ app, page, sandbox }) => {
  await checkOutBundle(app);
  await app.screenshot("labs-classic");
  await app.press("Pay Cash at Lab");
  await app.press("Upload Prescripton");
  // The press is passed as a function so that `pickFiles` can be waiting for the file chooser
  // before it opens.
  await pickFiles(page, () => app.press("Upload a file (pdf)"), pdf("prescription"));
  await app.see("Add More Image");
  await app.screenshot("labs-classic-foot");

  // Each fault works once. The first Confirm Booking uses up the refused booking and never gets as
  // far as the upload, so the refused upload is still waiting when the second booking goes
  // through.
  sandbox.faults = [
    { match: "lab-booking", mode: "refuse", times: 1 },
    { match: "upload-prescription", mode: "refuse", times: 1 },
  ];
  await pressButton(app, "Confirm Booking");
  await expect(page.getByTestId("error-toast")).toBeVisible();
  await app.seeNo("Order Confirmed");

  await doubleTap(app.button("Confirm Booking"), 250);
  await app.see("Order Confirmed", "Rs. 3,488", "Your order is placed, but the prescriptions were not sent.");
  await app.screenshot("labs-classic-done");
  // One request was refused and one accepted. A double tap that booked twice would make it three.
  expect(bookingsSent(sandbox)).toHaveLength(2);
  expect(bookingsSent(sandbox)[1]?.slice(-4)).toEqual([
    ["payment_type", "CASH"],
    ["use_wallet", "0"],
    ["mr_consent", "1"],
    ["testBundles[]", "3"],
  ]);
  await pressButton(app, "View your Orders");
  await app.see("Lab Tests", LABS.usual.name);
});

test("a health plan pays for a bundle at a cashless lab, as the screen says", async ({ app, sandbox }) => {
  await app.start({ as: "insured" });
  await app.open("LabbundleDetails", { bundleID: 5 });
  await doubleTap(app.button("Proceed to Checkout"), 250);
  await app.see("Current Balance", "Rs. 3,358 will be deducted from your OPD Balance.", "Me");
  await app.screenshot("labs-cashless");
  await pressButton(app, "Confirm Booking");
  await app.see("Paid Successfully");
  // The amount taken from the plan has to equal the Rs. 3,358 announced before the booking.
  expect(newestOrder(sandbox)?.prepaid).toEqual({ from: "plan", amount: 3358 });
});

test("a bundle is paid online, with the wallet, for a new family member", async ({ app, sandbox }) => {
  await checkOutBundle(app);
  await app.press("Me");
  await app.press("Add Family Member");
  await app.field("Patient's Name").fill("Hina Khan");
  await app.field("Phone Number").last().fill("03001234567");
  await app.screenshot("labs-classic-member");
  await app.button("Add Family Member").last().click();
  await app.press("Mother (Hina Khan)");
  // The wallet's Rs. 1,500 comes off the price of Rs. 3,488, which leaves 1,988. This screen
  // writes it without a comma, the gateway with one.
  await app.see("Rs. 1988");
  await pressButton(app, "Confirm Booking");
  await gateway(app).getByRole("button", { name: "Pay Rs. 1,988" }).click();
  await app.see("Paid Successfully", "Hina Khan", "Rs. 3,488");
  expect(newestOrder(sandbox)).toMatchObject({ patientName: "Hina Khan", paidOnline: true, prepaid: { amount: 1500 } });
  await pressButton(app, "Done");
  await app.see("Lab Tests");
});

test("a package is booked for relatives whose own number does not do", async ({ app, sandbox }) => {
  await app.start({ as: "regular" });
  await app.open("LabbundleDetails", { bundleID: 4 });
  await pressButton(app, "Proceed to Checkout");
  await app.press("Me");
  await app.press("Son (Hamza Khan)");
  // A child has no phone, so the lab calls the account's.
  await expect(app.field("Phone Number")).toHaveValue("03000000001");
  await expect(app.button("Confirm Booking")).toBeEnabled();

  // The picker is now labelled with the chosen relative, so it is opened again by "Son" and no
  // longer by "Me".
  await app.press("Son");
  await app.press("Mother (Nasreen Khan)");
  await app.press("Pay Cash at Lab");
  await pressButton(app, "Confirm Booking");
  await app.see("Order limit reached");
  await app.field("New mobile number").fill("03007654321");
  await pressButton(app, "Update & Book Now");
  await app.see("Order Confirmed", "Nasreen Khan", "Rs. 5,199");
  // Fields are kept as pairs of name and value, and the last booking must carry the number typed
  // in the prompt, not the one that had reached its limit.
  expect(bookingsSent(sandbox).at(-1)).toContainEqual(["number", "03007654321"]);
});
