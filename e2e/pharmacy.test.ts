/*
 * Covers buying medicines by cart or by prescription, for cash or online, together with partner
 * discounts and lab vouchers. The cart tests share `checkOut`, which carries a filled cart to the
 * payment form, and `bookingsIn`, which reads back the orders that were sent. Much of the checking
 * concerns things happening once: a double tap, a payment left halfway or a return to the form
 * must not produce a second order. Amounts on screen are compared with the sandbox's wallet and
 * orders.
 */
import { seededAccount } from "@sandbox/accounts/seed";
import type { Sandbox } from "@sandbox/core/sandbox";
import { ORDERS } from "@sandbox/orders/seed";
import { cartOf } from "@test/screens/pharmacy";

import type { App } from "./support/App";
import { doubleTap } from "./support/doubleTap";
import { pdf, photo, pickFiles } from "./support/files";
import { expect, test } from "./support/fixtures";
import { payAtGateway, gateway } from "./support/gateway";

/**
 * Typed by `checkOut` and expected unchanged in the cash order's request.
 */
const ADDRESS = "House 9, Street 2, Model Town";

/**
 * Turns each recorded booking request into an object keyed by field name, where a repeated name
 * would keep its last value. The list has one entry per request, so its length counts the attempts
 * to order.
 */
const bookingsIn = (sandbox: Sandbox) =>
  sandbox.requestsTo("medicine-booking").map(({ fields }) => Object.fromEntries(fields));

/**
 * Needs the cart to be open with something in it. It fills in the address but leaves the payment
 * method and the confirmation to the caller.
 */
async function checkOut(app: App) {
  await app.press("Proceed to Checkout");
  await app.see("Pay Online Now");
  await app.field("Home Address*").fill(ADDRESS);
}

test("a cart is filled from the catalogue and ordered for cash", async ({ app, sandbox }) => {
  await app.start({ as: "regular" });
  await app.press("Medicines");
  await app.see("Choose Medicine", "Paracetamol 500 mg");
  await app.press("View Cart");
  await app.see("Your Cart is Empty");
  await app.screenshot("cart-is-empty");
  await app.press("Got It");
  await app.button("Add to Cart, Paracetamol 500 mg").click();
  await app.screenshot("catalogue");
  await app.scrollTo("Multivitamin Tablets");

  await app.field("Search medicines...").fill("omep");
  await app.button("Add to Cart, Omeprazole 20 mg").click();
  await app.seeNo("Multivitamin Tablets");
  // The first press put one in and this adds another, which gives the quantity "2" in the request.
  // Omeprazole is the second medicine added, so its index there is 1.
  await app.button("Add one Omeprazole 20 mg").click();
  await app.press("View Cart");
  await app.see("My Cart", "Rs. 725");
  await app.screenshot("cart");

  await checkOut(app);
  await app.press("Cash on Delivery");
  // The cart's 725 plus 150 for delivery; the order's details list that charge separately.
  await app.see("Rs. 875");
  await app.screenshot("form-cart");
  await doubleTap(app.button("Confirm Order"), 250);
  await app.see("Order Confirmed!");
  await app.screenshot("confirmed");
  // The single element also limits the requests to one, in spite of the double tap. Quantities and
  // flags are strings because they are read back as form fields.
  expect(bookingsIn(sandbox)).toMatchObject([
    { payment_type: "CASH", use_wallet: "0", address: ADDRESS, "medicines[1][quantity]": "2" },
  ]);

  await app.press("View Orders");
  await expect(app.page.getByRole("button", { name: "Medicine Orders", pressed: true })).toBeVisible();
  await app.press(/Rs\. 875/);
  await app.see("Omeprazole 20 mg × 2", "Delivery", "Rs. 150");
  // Checks that the order emptied the cart, by opening it again directly.
  await app.open("MedicineCart");
  await app.see("There are no items in your Cart");
  await app.screenshot("cart-empty");
  await app.open("MedicineOrderListing");
  await app.screenshot("orders");
  await app.press("2. Omeprazole 20 mg");
  await app.see("Amount to be Paid", "Delivery Charges");
  await app.screenshot("order-cart");
});

test("a cart is paid online, as one order though the gateway and the form were left", async ({ app, sandbox }) => {
  // Starts with a filled cart in the app's saved state, which skips the catalogue.
  await app.start({ as: "password", state: cartOf(app.origin) });
  await app.open("MedicineCart");
  await checkOut(app);
  await app.press("Pay Online Now");
  await app.button("Confirm Order").click();
  await expect(gateway(app).getByText("To pay")).toBeVisible();
  // Back on the gateway asks before leaving. "Continue Payment" stays there, so the gateway has to
  // be left a second time, through "Go Back", to reach the form.
  await app.device({ back: true });
  await app.see("Cancel Payment?", "Go Back");
  await app.press("Continue Payment");
  await app.device({ back: true });
  await app.press("Go Back");
  await app.see("Confirm Medicine Order");
  // Leaves the form too and returns to the cart, so the second `checkOut` starts from the
  // beginning and fills in the address again.
  await app.device({ back: true });
  await checkOut(app);
  await app.button("Confirm Order").click();
  await payAtGateway(app);
  await app.see("Order Confirmed!");
  expect(sandbox.world.orders.at(-1)).toMatchObject({ kind: "MEDICINE_ORDER", paidOnline: true });
  // "Confirm Order" was pressed in both rounds, yet just one booking request may exist: the second
  // round has to pay without booking again.
  expect(bookingsIn(sandbox)).toHaveLength(1);
});

test("a double tap puts one medicine in, and takes out one medicine, or one file", async ({ app, page }) => {
  await app.start({ as: "regular" });
  await app.press("Medicines");
  // Where the button's right end was, the counter has its plus.
  for (const name of ["Paracetamol 500 mg", "Cetirizine 10 mg"])
    await app.button(`Add to Cart, ${name}`).dblclick({ position: { x: 92, y: 17 } });
  // Where the bin was, the button is back.
  await doubleTap(app.button("Remove one Cetirizine 10 mg"), 250);
  // This button is there only while the medicine is out of the cart, so the click would fail if
  // the second tap had added or kept it.
  await app.button("Add to Cart, Cetirizine 10 mg").click();
  await app.press("View Cart");
  // One of each medicine; an extra unit from either double click would raise the total.
  await app.see("My Cart", "Rs. 205");
  await doubleTap(app.button("Remove one Paracetamol 500 mg"), 250);
  // The other medicine must survive the second tap, and its button must be usable again once the
  // removal is done.
  await expect(app.button("Remove one Cetirizine 10 mg")).toBeEnabled();
  await app.seeNo("Paracetamol 500 mg");

  await app.open("Pharmacy");
  await app.press("Upload Prescription");
  await pickFiles(page, () => app.press("Upload from gallery"), photo("Front"), photo("Back"));
  await doubleTap(app.button("Remove Front.png"), 250);
  // The same rule for files: removing the first must leave the second in place.
  await expect(app.button("Remove Back.png")).toBeEnabled();
});

test("a pick of six prescriptions lists five, and says so", async ({ app, page }) => {
  await app.start({ as: "regular" });
  await app.open("Pharmacy");
  await app.press("Upload Prescription");
  await pickFiles(page, () => app.press("Upload from gallery"), ...["A", "B", "C", "D", "E", "F"].map(photo));
  await app.see("Maximum file limit reached. Only the first 5 files will be considered.");
  // Six are picked and five kept, counted by their remove buttons, so the notice and the list have
  // to agree.
  await expect(app.button(/^Remove /)).toHaveCount(5);
});

test("an online order survives a cancelled payment, and is placed and paid once", async ({ app, sandbox }) => {
  const account = seededAccount(sandbox.world.accounts, "regular");
  // Changed before the app starts, so that it loads a balance smaller than the bill. Of 1,480 in
  // all, 400 comes from the wallet and 1,080 is left for the gateway.
  account.wallet = 400;
  await app.start({ as: "regular", state: cartOf(app.origin) });
  await app.open("MedicineCart");
  await checkOut(app);
  await app.see("Use wallet balance", "Rs. 1,080");
  await app.press("Confirm Order");
  await expect(gateway(app).getByRole("button", { name: "Pay Rs. 1,080" })).toBeVisible();
  await app.screenshot("gateway");

  await app.device({ back: true });
  await app.see("Cancel Payment?");
  await app.press("Go Back");
  await app.see("2x Paracetamol 500 mg");
  // Backing out of the payment must leave the wallet whole. It drops to 0 only in the second
  // round, when the rest is paid.
  expect(account.wallet).toBe(400);

  await app.press("Confirm Order");
  await payAtGateway(app);
  await app.see("Order Confirmed!");
  // Counts both presses of "Confirm Order": the cancelled round and the paid one share a single
  // booking request.
  expect(bookingsIn(sandbox)).toHaveLength(1);
  expect(account.wallet).toBe(0);

  // The newest order is the last in the list. The fallback 0 covers an empty list, for which
  // `at(-1)` gives `undefined`.
  await app.open("MedicineOrderDetail", { orderId: sandbox.world.orders.at(-1)?.id ?? 0 });
  await app.see("Rs. 1,080 (Online) + Rs. 400 (Wallet)");
});

test("a prescription is ordered to a spot on the map", async ({ app, page, sandbox }) => {
  await app.start({ as: "insured" });
  await app.press("Home delivery");
  await app.see("Choose Pharmacy");
  await app.screenshot("pharmacies");
  await app.button("Indus Medical Store").click();
  // This pharmacy opens a web page in an iframe, and text in there is reached through
  // `frameLocator`, not through the page itself. Saffron Pharmacy, chosen next, leads to the app's
  // own order methods.
  await expect(page.frameLocator('iframe[title="Web page"]').getByText("Indus Medical Store")).toBeVisible();
  await app.device({ back: true });
  await app.button("Saffron Pharmacy").click();
  await app.see("Choose Order Method", "Select medicines");
  await app.screenshot("methods");
  await app.press("Upload prescription");
  await app.see("Note:");
  await app.screenshot("form-prescription");

  await app.press("Upload Prescription");
  // One picture here and one PDF below make the "2 Attachments" that the finished order shows.
  await pickFiles(page, () => app.press("Upload from gallery"), photo("Prescription"));
  await app.press("Upload prescription");
  await pickFiles(page, () => app.press("Upload a file (pdf)"), pdf("Report"));
  // Sent without an address on purpose, to bring up the error that choosing a spot on the map must
  // clear later.
  await app.press("Confirm Order");
  await app.see("Please enter your address");
  await app.screenshot("form-errors");

  // With location blocked the map can't start from the device's position, and the search field is
  // expected to show a Lahore address.
  await app.device({ permission: "location", answer: "blocked" });
  await app.button("Locate me").click();
  await app.see("Detect location");
  const search = app.field("Search for a location");
  await expect(search).toHaveValue(/Lahore/);
  await search.fill("Clif");
  await app.press("Clifton, Karachi, Pakistan");
  // Waits for the chosen place to become a full address. `inputValue` below reads once without
  // retrying, so reading sooner could catch the typed text.
  await expect(search).toHaveValue(/^House .* Karachi/);
  const picked = await search.inputValue();
  await page.mouse.move(200, 500);
  await page.mouse.down();
  // Drags the map 60 pixels left and 80 up. The four steps send moves in between, as a real drag
  // does, where a single jump might not be taken for one. The arrow key then moves the map without
  // a pointer.
  await page.mouse.move(140, 420, { steps: 4 });
  await page.mouse.up();
  await page.getByRole("application", { name: "Map" }).press("ArrowUp");
  await expect(search).not.toHaveValue(picked);
  await app.screenshot("map");
  await app.press("Select Location");
  await app.see("Karachi");
  // Opened again, the map must start from the chosen Karachi spot and not from Lahore as it did
  // the first time.
  await app.button("Locate me").click();
  await expect(search).toHaveValue(/Karachi/);
  await app.device({ back: true });
  await app.seeNo("Please enter your address");
  await app.scrollBy(-2000);
  await app.screenshot("form-files");

  // A number beginning 042 is refused as not being a mobile one, while the 03 number below goes
  // through. The order is therefore sent only on the last attempt, and the count of one covers the
  // refused tries as well.
  await app.field("Phone number").fill("04200000000");
  await app.press("Confirm Order");
  await app.see("The phone must be a mobile number.");
  await app.field("Phone number").fill("03000000003");
  await doubleTap(app.button("Confirm Order"), 0);
  await app.see("Your order has been placed!", /Clifton, Karachi/);
  await app.screenshot("placed");
  expect(sandbox.requestsTo("order/create")).toHaveLength(1);

  await app.press("View Medicine Orders");
  await app.press("2 Attachments");
  await app.see("Order Status", "RECEIVED");
  await app.screenshot("order-prescription");
  await app.button("Attachment 1").click();
  await app.see("1 of 2 attachments");
  await app.screenshot("viewer");
  await app.button("Next attachment").click();
  await app.see("2 of 2 attachments");
});

test("a partner pharmacy's discount is found in another city", async ({ app, sandbox }) => {
  await app.start({ as: "insured" });
  await app.press("Discounts");
  await app.see("What would you like to get ?");
  await app.screenshot("choice");
  await app.press("Discount at a pharmacy");
  await app.see("Available Pharmacies", "Banyan Chemists");
  await app.screenshot("partners");
  // The button's name includes the current city, so finding it also confirms that the list starts
  // in Lahore. Multan has no partners, and its empty screen offers the way back.
  await app.button("Change city, Lahore").click();
  await app.press("Allow");
  await app.press("Multan");
  await app.screenshot("no-partners");
  await app.press("Select another city");
  await app.press("Lahore");

  await app.press("Saffron Pharmacy");
  await app.screenshot("discount");
  // The entries are numbered, so a missing "5." shows that the list is cut short until "Show all"
  // is pressed.
  await app.seeNo("5.");
  await app.press("Show all");
  await app.see("5.", "Show less");
  await app.press("04200000210");
  await app.press("Allow");
  // Searches the whole record as text, so the number is found whatever the shape of the entry. It
  // is polled because the app may open the number slightly after the press.
  await expect.poll(() => JSON.stringify(sandbox.world.device.record.opened)).toContain("04200000210");
});

test("a lab order's voucher is answered, and shows in the order history", async ({ app }) => {
  await app.start({ as: "insured" });
  await app.open("labOrderDetails", { order_id: ORDERS.insuredLabOrder, booking_Id: ORDERS.insuredLabOrder });
  // The test's name is cut off on screen, so the shortened text is what has to match.
  await app.see("Liver Function Tes...", "Cashless Booking - Covered by your Health Plan");
  await app.screenshot("lab-order");
  // Pressing the voucher's code brings up the question whether it was used, and "Yes" records the
  // answer.
  await app.press("HLV-4120");
  await app.screenshot("lab-question");
  await app.button("Yes").click();
  await app.see("You have used this discount");
  await app.screenshot("lab-answered");
  await app.press("View Receipt");
  await expect(app.page.getByRole("img", { name: "PDF page 1" })).toBeVisible();

  // Opens a different screen to show that the answer belongs to the order and not just to the page
  // where it was given.
  await app.open("PharmacyOrderListing");
  await app.see("My Lab Orders", "You have used this discount");
  await app.screenshot("history");
  await app.scrollTo("No more orders to show");
  await app.screenshot("history-end");
  await app.open("PharmacyOrderListing", { labSelectedBtn: "" });
  await app.screenshot("history-medicines");
  await app.press("Delivered");
  await app.see("Attached documents");
  await app.screenshot("history-detail");
  await app.button("Attachment 2").click();
  await app.see("2/2");
});

test("a double tap on a voucher's answer does not open the order beneath", async ({ app, page, sandbox }) => {
  // Keeps a single order, so the one "Yes" on the listing is certain to be its own. This has to
  // happen before the app starts and loads the orders.
  sandbox.world.orders = sandbox.world.orders.filter(({ id }) => id === ORDERS.insuredWithoutCode);
  await app.start({ as: "insured" });
  await app.open("PharmacyOrderListing");
  await doubleTap(app.button("Yes"), 250);
  await app.see("You have used this discount");
  // Another screen would have slid in by now.
  await page.waitForTimeout(500);
  // Still on the listing after the wait, so the second tap did not open the order's details.
  await app.see("My Lab Orders");
});
