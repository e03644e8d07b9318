/*
 * Walks whole bookings through the app, from picking a slot to paying, and compares what the
 * screen says with what the sandbox holds. Most tests take watchAppointments before starting the
 * app, go through startCheckout, and then check the new appointments, the wallet balance and the
 * number of requests sent. The recurring rule is that double taps, declined payments, stepping
 * back and changing the time still leave one appointment, paid once. The last tests cover instant
 * calls, saved payment methods and the earlier confirmation page.
 */
import { seededAccount } from "@sandbox/accounts/seed";
import { APPOINTMENTS } from "@sandbox/appointments/seed";
import type { Sandbox } from "@sandbox/core/sandbox";
import { fullName } from "@sandbox/directory/doctors";
import { instantDoctorsList } from "@sandbox/directory/records/instantDoctors";
import { HOSPITALS } from "@sandbox/directory/seed/hospitals";
import { DOCTORS } from "@sandbox/directory/seed/namedDoctors";
import type { Doctor } from "@sandbox/directory/types";
import { bookingObject } from "@test/bookings";

import type { App } from "./support/App";
import { doubleTap } from "./support/doubleTap";
import { expect, test } from "./support/fixtures";
import { gateway, payAtGateway } from "./support/gateway";
import { enterNewMember } from "./support/personForm";
import { openSlots, pickSlot } from "./support/slots";

const CARD = "Credit / Debit Card";

/** Gives the appointments made from now on, having checked that no earlier one has changed. */
function watchAppointments({ world }: Sandbox) {
  // A deep copy is needed because the sandbox may change appointments in place; a plain reference
  // would be compared with itself.
  const before = structuredClone(world.appointments);
  return () => {
    expect(world.appointments.slice(0, before.length)).toEqual(before);
    // New appointments are taken to be those added at the end. The result is read afresh on each
    // call, so a test can call it after every step and see the latest state.
    return world.appointments.slice(before.length);
  };
}

/**
 * Leaves the app on the first page after the slot, which differs by account: the checkout for
 * regular users, the booking details for insured ones.
 */
async function startCheckout(app: App, doctor: Doctor, practice = 0) {
  await openSlots(app, doctor, practice);
  await pickSlot(app);
}

test("a cash booking is confirmed, paid online from its confirmation, and listed", async ({ app, sandbox }) => {
  const booked = watchAppointments(sandbox);
  const doctor = DOCTORS.discounted;
  await app.start({ as: "smallWallet" });
  await startCheckout(app, doctor);
  await app.see("Consultation Confirmation", "Myself", "Zain Abbas");
  await app.screenshot("checkout-patient");
  await app.press("Proceed");
  await app.press("Cash at Clinic");
  await app.screenshot("checkout-payment");
  // Both clicks land on the same button, and the check below still expects a single appointment.
  await app.button("Proceed").dblclick();

  await app.see(`In-Person Consultation Confirmed with ${fullName(doctor)}`, "Pay Cash in Clinic");
  await app.screenshot("confirmation-cash");
  // toMatchObject compares the length of an array too, so this also proves that exactly one
  // appointment was made.
  expect(booked()).toMatchObject([{ state: "confirmed", bill: { method: "CASH" } }]);

  await app.press("Pay online and save Rs. 500");
  await gateway(app).getByRole("button", { name: "Decline and return to the app" }).click();
  // The declined payment must leave the booking payable, because the next step pays it through the
  // gateway.
  await app.see("Your bank declined the payment. No money was taken.");
  await app.screenshot("gateway");
  await payAtGateway(app);
  await app.see("Paid", "Rs. 2000");
  // It is still the one appointment, now paid in full online; the money in the small wallet is
  // left alone.
  expect(booked()).toMatchObject([{ bill: { paid: { online: 2000, fromWallet: 0 } } }]);
  // The fragment fits both creating and updating an appointment. One POST in all means that
  // neither the double click nor the later payment created another.
  expect(sandbox.requestsTo("_appointment").filter(({ method }) => method === "POST")).toHaveLength(1);

  await app.press("View All Appointments");
  await app.see("Upcoming", new RegExp(doctor.name));
});

test("an online consultation for a new family member is paid by card", async ({ app, sandbox }) => {
  const booked = watchAppointments(sandbox);
  await app.start({ as: "regular" });
  await startCheckout(app, DOCTORS.onlineOnly);
  await enterNewMember(app);
  await app.screenshot("checkout-new-member");
  await app.button("Add").click();
  await app.see("Patient added successfully", "+923451234567");
  // Adding a member does not select them, so the checkout cannot go on until the new name is
  // pressed.
  await expect(app.button("Proceed")).toBeDisabled();
  await app.press("Imran Khan");
  await app.screenshot("checkout-family");
  await app.press("Proceed");
  await app.press(CARD);

  await app.see("Select Payment Methods");
  await payAtGateway(app);
  await app.see(`Online Consultation Confirmed with ${fullName(DOCTORS.onlineOnly)}`, "Paid");
  await app.screenshot("confirmation-paid");
  expect(booked()).toMatchObject([{ patientName: "Imran Khan", state: "confirmed", bill: { paid: { online: 1200 } } }]);

  // Going back from a finished booking must lead to the home, not into the checkout that was just
  // paid.
  await app.device({ back: true });
  await app.see("Bookings");
});

test("a wallet that covers the fee pays once, without the gateway", async ({ app, page, sandbox }) => {
  const booked = watchAppointments(sandbox);
  await app.start({ as: "largeWallet" });
  // Practice 3 is the online one of this doctor, as the heading of the confirmation shows.
  await startCheckout(app, DOCTORS.threeClinics, 3);
  await app.press("Proceed");
  await page.getByRole("switch", { name: "Use wallet balance" }).click();
  // Once the wallet covers the whole fee there is nothing left for a card to pay.
  await expect(app.button(CARD)).toBeDisabled();
  await app.screenshot("checkout-wallet");
  await app.button("Pay Rs. 1,500 from Wallet").dblclick();

  await app.see(/^Online Consultation Confirmed with/, "Paid");
  expect(booked()).toHaveLength(1);
  // The account starts with 5000 and the fee is 1500, so 3500 is left; a second charge from the
  // double click would leave 2000.
  expect(seededAccount(sandbox.world.accounts, "largeWallet").wallet).toBe(3500);
  expect(sandbox.requestsTo("patient/create_appointment")).toHaveLength(1);
  // Paying wholly from the wallet takes one request: no later update and no visit to the gateway.
  expect([...sandbox.requestsTo("update_appointment"), ...sandbox.requestsTo("gateway")]).toEqual([]);
});

test("backing out of the gateway and changing the time and the method leaves one appointment", async ({
  app,
  page,
  sandbox,
}) => {
  const booked = watchAppointments(sandbox);
  await app.start({ as: "smallWallet" });
  await startCheckout(app, DOCTORS.oneClinic);
  await app.press("Proceed");
  await page.getByRole("switch", { name: "Use wallet balance" }).click();
  await app.press(CARD);
  // This way of declining keeps the gateway open, so the test has to leave it by the arrow.
  await gateway(app).getByRole("link", { name: "Decline and stay here" }).click();
  await expect(gateway(app).getByText("Payment declined")).toBeVisible();
  // The second tap falls on the checkout's own arrow.
  await doubleTap(app.button("Go back"), 250);

  // The list of methods must still be there after the double tap, or this press would find
  // nothing.
  await app.press("EasyPaisa");
  await gateway(app).getByRole("button", { name: "Decline and return to the app" }).click();
  await app.see("Your bank declined the payment. No money was taken.");
  // The wallet choice has to survive the trip to the gateway, since the amount to pay depends on
  // it.
  await expect(page.getByRole("switch", { name: "Use wallet balance" })).toBeChecked();
  await app.press("EasyPaisa");
  // Read while the appointment still has its first time; it is compared with the final start at
  // the end.
  const firstStart = booked()[0]?.start;
  await gateway(app).getByRole("link", { name: "Choose another time" }).click();
  await pickSlot(app, { day: 2 });
  await app.press("Proceed");
  await app.press("JazzCash");
  // Holding the payment back for 1.5 seconds makes sure the second click comes while the first is
  // still under way.
  sandbox.faults = [{ match: "/pay?", mode: "delay", ms: 1500 }];
  await gateway(app).getByRole("button", { name: "Pay Rs. 1,700" }).dblclick();

  await app.see("Paid");
  expect(seededAccount(sandbox.world.accounts, "smallWallet").wallet).toBe(0);
  // The fee of 2000 is split: the 300 in the wallet goes first and the remaining 1700 is paid
  // online, which is also why the wallet ends at 0.
  expect(booked()).toMatchObject([{ bill: { method: "JAZZ_CASH", paid: { online: 1700, fromWallet: 300 } } }]);
  expect(booked()[0]?.start).not.toBe(firstStart);
  // Declining twice and changing both time and method reuse the first appointment instead of
  // creating a new one.
  expect(sandbox.requestsTo("patient/create_appointment")).toHaveLength(1);
});

test("an insured booking is paid from the plan's balance", async ({ app, sandbox }) => {
  const booked = watchAppointments(sandbox);
  await app.start({ as: "insured" });
  await startCheckout(app, DOCTORS.cashless);
  await app.see("Rs. 2,000 will be deducted from your OPD Balance.", "Me");
  // The page must come to rest before the picture, or it could differ from run to run.
  await app.settled();
  await app.screenshot("details-cashless");
  await app.button("Confirm Booking").dblclick();

  await app.see("Booking Confirmed!", "Covered by Health Plan");
  await app.screenshot("success");
  expect(booked()).toHaveLength(1);
  expect(sandbox.requestsTo("patient/create_appointment")).toHaveLength(1);
  // The plan had 24,500 before this booking and pays 2,000, once, despite the double click.
  expect(seededAccount(sandbox.world.accounts, "insured").plans[0]?.opdBalance).toBe(22_500);

  await app.press("Appointment Details");
  await app.see("Consultation Details");
  await app.button("More options").click();
  await app.button("Cancel").click();
  // The menu entry and the button that confirms share the name Cancel, so the search is limited to
  // the dialog.
  await app.page.getByRole("alertdialog").getByRole("button", { name: "Cancel" }).click();
  await app.see("Your appointment has been cancelled");
  // After cancelling, neither the details nor the choice of slots may be left on the screen.
  await app.seeNo("Consultation Details", "Select a Time Slot");
});

test("an insured user adds a patient, backs out of the gateway, and completes the same booking in cash", async ({
  app,
  sandbox,
}) => {
  const booked = watchAppointments(sandbox);
  // Set before the start so that the app loads it. With a fee of 2,000 it leaves the Rs. 1,700
  // seen below.
  seededAccount(sandbox.world.accounts, "insured").wallet = 300;
  await app.start({ as: "insured" });
  await startCheckout(app, DOCTORS.oneClinic);
  await app.see("Rs. 1,700", "Use wallet balance");
  // The notice has to be visible without scrolling; being somewhere on the page is not enough.
  await expect(app.text("Rs. 300 will be deducted from your wallet.")).toBeInViewport();
  await app.screenshot("details-options");
  await app.press("Me");
  await app.screenshot("details-patients");
  await app.press("Add Family Member");
  await app.page.getByPlaceholder("Enter name").fill("Rukhsana Malik");
  await app.page.getByPlaceholder(/^Mobile number e.g 3/).fill("3451234567");
  await app.see("Telenor");
  await app.screenshot("details-new-member");
  await app.button("Add Family Member").click();
  await app.press("Mother (Rukhsana Malik)");
  await app.button("Confirm Booking").click();

  await expect(gateway(app).getByRole("button", { name: "Pay Rs. 1,700" })).toBeVisible();
  await app.device({ back: true });
  // The new patient must still be selected after stepping back from the gateway.
  await app.see("Mother");
  await app.press("Pay Cash at Clinic");
  await app.button("Confirm Booking").click();
  await app.see("Booking Confirmed!", "Pay online and skip the queue");
  await app.screenshot("success-cash");
  expect(booked()).toMatchObject([{ patientName: "Rukhsana Malik", state: "confirmed", bill: { method: "CASH" } }]);
  // The appointment made on the way to the gateway is the one that gets confirmed in cash.
  expect(sandbox.requestsTo("patient/create_appointment")).toHaveLength(1);

  await app.press("Pay online and skip the queue");
  await payAtGateway(app);
  await app.see("Booking Confirmed!", "Paid Online");
  // Paying later from the confirmation takes the full 2000 online, without the 300 from the wallet
  // that the first attempt counted in.
  expect(booked()).toMatchObject([{ bill: { paid: { online: 2000, fromWallet: 0 } } }]);
});

test("an insured user whom the gateway sends to another time ends with one appointment", async ({ app, sandbox }) => {
  const booked = watchAppointments(sandbox);
  await app.start({ as: "insured" });
  await startCheckout(app, DOCTORS.oneClinic);
  await app.see("Me");
  await app.button("Confirm Booking").click();
  await gateway(app).getByRole("link", { name: "Choose another time" }).click();
  // The appointment already exists while the gateway is open, so its first time can be noted
  // before it is changed.
  const firstStart = booked()[0]?.start;

  await app.see("Select a Time Slot");
  await pickSlot(app, { day: 2 });
  await app.see("Me");
  await app.button("Confirm Booking").click();
  await payAtGateway(app);
  await app.see("Booking Confirmed!");
  expect(booked()).toMatchObject([{ state: "confirmed", bill: { paid: { online: 2000 } } }]);
  expect(booked()[0]?.start).not.toBe(firstStart);
});

test("the partner lab's next free slot asks for test types, and is paid with the saved card", async ({
  app,
  sandbox,
}) => {
  const hospitalId = HOSPITALS.partnerLab.id;
  const doctor = sandbox.world.directory.doctors.find(({ id }) => id === DOCTORS.oneClinic.id);
  // Moves the doctor's first practice to the partner lab, before the app starts. The fallbacks
  // keep a missing doctor from throwing here.
  Object.assign(doctor?.practices[0] ?? {}, { hospitalId });
  await app.start({ as: "regular" });
  // No slot is picked on the way: the page is opened with just the doctor and the hospital.
  await app.open("BookingDetail", { doctorId: doctor?.id, hospitalId });
  await app.see("Master Card", "Jun 15, 1990");
  // The first tap comes without a test type and must be turned down with a message.
  await app.button("Confirm Booking").click();
  await app.see("Please select at least one test type");
  await app.press("Select a type");
  await app.press("Blood test");
  await app.press("X-ray");
  await app.screenshot("details-lab");
  await app.scrollBy(800);
  await app.screenshot("details-saved-card");
  await app.button("Confirm Booking").click();

  await expect(gateway(app).getByText("Master Card")).toBeVisible();
  // The two chosen types travel as one field of joined ids. Looking at the first request also
  // shows that the refused tap sent none, as that one would lack the types.
  expect(sandbox.requestsTo("create_appointment")[0]?.fields).toContainEqual(["dazizida_test_types", "1,3"]);
});

test("an instant call is paid from the wallet once, and joined when both permissions are given", async ({
  app,
  page,
  sandbox,
}) => {
  const [selectedSpeciality] = instantDoctorsList(sandbox.world.directory, app.origin).list;
  await app.start({ as: "largeWallet" });
  await app.open("ConsultationDetails", { selectedSpeciality });
  await app.press("Proceed");
  await page.getByRole("switch", { name: "Use wallet balance" }).click();
  await app.screenshot("instant-payment");
  await app.press("Pay Rs. 500 from Wallet");
  // The call is paid by now, but it cannot be joined until the permissions are given.
  await expect(app.button("Join Video Consultation")).toBeDisabled();
  await app.screenshot("instant-permissions");

  await app.button("Back").click();
  // Going back and pressing the payment again must lead on to the call without a second charge.
  await app.press("Pay Rs. 500 from Wallet");
  await page.getByRole("switch", { name: "Camera" }).click();
  await app.button("Allow").click();
  // The question comes twice, once for each permission, so Allow is pressed twice.
  await app.button("Allow").click();
  await app.button("Join Video Consultation").click();
  await app.seeNo("Consultation Confirmation");
  // From 5000, one charge of 500 leaves 4500; a second one would have left 4000.
  expect(seededAccount(sandbox.world.accounts, "largeWallet").wallet).toBe(4500);
});

test("saved payment methods are deleted one by one", async ({ app, sandbox }) => {
  await app.start({ as: "regular" });
  await app.open("PaymentMethodListing");
  await app.see("Saved payment methods");
  await app.screenshot("saved-methods");
  await app.button("Delete Master Card").click();
  await app.button("Delete JazzCash").click();
  await app.see("There are no payment methods saved");
  await app.screenshot("saved-methods-empty");
  // The sandbox must have lost the methods too, not just the screen.
  expect(sandbox.world.savedMethods).toEqual([]);
});

test("the earlier confirmation shares the video link and sets a password", async ({ app, sandbox }) => {
  await app.start({ as: "regular" });
  // The page is opened directly with a seeded appointment and a built booking object, so no
  // booking is made here.
  await app.open("AppointmentSuccess", {
    appointment: APPOINTMENTS.videoSoon,
    bookingObj: bookingObject(sandbox.world, DOCTORS.onlineOnly),
    name: "Ayesha Khan",
  });
  await app.see("Your video consultation appointment has been booked!", /\(Paid Online\)$/);
  await app.screenshot("older-success");
  await app.press("Copy/Share Link");
  await app.screenshot("older-success-share");
  await app.press("Whatsapp");
  // The link sits inside another address, where its slash is encoded as %2F. Polling is needed
  // because the phone's record may fill a moment after the press.
  await expect.poll(() => sandbox.world.device.record.opened.join()).toContain(`vc%2F${APPOINTMENTS.videoSoon}`);

  await app.press("Important Note");
  await app.press("Complete your profile");
  await app.page.getByPlaceholder("Create a new password").fill("open sesame");
  await app.screenshot("older-success-profile");
  await app.press("Update profile");
  await app.see("Password updated successfully");
  await app.press("Done");
  await app.see("Bookings");
});
