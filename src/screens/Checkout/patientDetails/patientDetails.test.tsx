/*
 * Drives the checkout against the sandbox server and judges it by the text on screen, the requests
 * that went out and what the sandbox accounts hold afterwards. Many tests change the server's
 * state once the screen has loaded, so that the app confirms on outdated terms. The expected
 * pattern is then that the first confirm shows the new terms and books nothing, and the second one
 * books. That makes the order of opening, changing and confirming essential to what these tests
 * prove.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";

import { openDestination } from "@/navigation/NavigationService";
import { ALREADY_BOOKED_SLOT_MESSAGE, PRICE_UNKNOWN } from "@/services/texts/messages";
import { AppStorageKeys } from "@/state/AppStorageKeys";
import { setData } from "@/state/KeyValueStorage";
import { mergeUser } from "@/state/slices/user";
import { currentUser, store } from "@/state/store";
import { patientsOf } from "@sandbox/accounts/account";
import { patientRecord } from "@sandbox/accounts/records";
import { seededAccount } from "@sandbox/accounts/seed";
import { APPOINTMENTS } from "@sandbox/appointments/seed";
import { DOCTORS } from "@sandbox/directory/seed/namedDoctors";
import { joinPlan } from "@sandbox/healthPlans/routes";
import { bookingObject } from "@test/bookings";
import { fieldsSentTo, press, pressOnSlowServer } from "@test/interact";
import { loseReplyTo } from "@test/loseReply";
import { currentRoute, openRoute } from "@test/openRoute";
import { phone } from "@test/phone";
import { replyOnce } from "@test/replyOnce";
import { sandbox } from "@test/sandbox";

import type { BookingDetailParams } from "../params";
import { ConfirmFooter } from "./ConfirmFooter";

const REFUSED = "The server refused this request.";

/**
 * Opens the checkout as the "insured" account. A `bookingObj` in `params` replaces the default one
 * entirely, because the spread comes later. Waiting for the patient's name keeps a test from
 * confirming before the form is filled.
 */
async function openCheckout(params?: BookingDetailParams, patient = "Sana Malik") {
  const bookingObj = { ...bookingObject(sandbox.world, DOCTORS.covered), covered_by_insurance: true };
  await openRoute("BookingDetail", { bookingObj, ...params }, { as: "insured" });
  await screen.findByDisplayValue(patient);
}

/**
 * Looked up anew on each call, so a test does not hold on to an element from an earlier screen.
 */
const confirmButton = () => screen.getByRole("button", { name: "Confirm Booking" });
const confirm = () => act(async () => fireEvent.press(confirmButton()));

test("a failed profile save books nothing; the next try books once, with no gender that was not shown", async () => {
  // Emptied before the screen opens, so the form loads a holder without a gender. `valuesOf` fills
  // in "Female" only where the field is shown.
  seededAccount(sandbox.world.accounts, "insured").holder.gender = "";
  // One refusal only: the second confirm has to get through.
  sandbox.faults = [{ match: "users/profile", mode: "refuse", times: 1 }];
  await openCheckout();
  await confirm();
  await screen.findByText(REFUSED);
  // Holds because the profile is saved before the appointment is created.
  expect(fieldsSentTo("create_appointment")).toEqual([]);

  await pressOnSlowServer(confirmButton(), "create_appointment", () => phone.pressBack());
  await screen.findByText("Booking Confirmed!");
  // `toMatchObject` also compares the length of an array, so a second booking would fail here.
  expect(fieldsSentTo("create_appointment")).toMatchObject([{ patient_id: "300", mobile: "03000000003" }]);
  // Index 0 is the refused save, index 1 the one that went through.
  const saved = sandbox.requestsTo("users/profile")[1]?.json;
  expect(saved).toMatchObject({ name: "Sana Malik", gender: "" });
  // Needs its own check, since `toMatchObject` ignores additional keys.
  expect(saved).not.toHaveProperty("age");
  expect(currentUser().gender).toBe("");
});

test("the wallet's share is said beside the button, is confirmed again once another phone has spent some, and is debited once", async () => {
  const account = seededAccount(sandbox.world.accounts, "largeWallet");
  // The amount stored on the device is 0, yet the share expected below is 2,000, the smaller of
  // the account's 5,000 and the fee.
  await setData(AppStorageKeys.WALLET_AMOUNT, 0);
  const bookingObj = bookingObject(sandbox.world, DOCTORS.oneClinic);
  await openRoute("BookingDetail", { bookingObj }, { as: "largeWallet" });
  await screen.findByDisplayValue(account.holder.name);
  expect(screen.getByText("Rs. 2,000 will be deducted from your wallet.")).toBeOnTheScreen();

  await pressOnSlowServer(confirmButton(), "create_appointment");
  await screen.findByText("Booking Confirmed!");
  // 5,000 less 2,000. A second debit would leave 1,000.
  expect(account.wallet).toBe(3000);
});

test("a wallet that is spent elsewhere while the checkout is open pays for no booking", async () => {
  await openRoute(
    "BookingDetail",
    { bookingObj: bookingObject(sandbox.world, DOCTORS.oneClinic) },
    { as: "largeWallet" },
  );
  await screen.findByText("Rs. 2,000 will be deducted from your wallet.");
  // Changed after the screen has shown its share, so the app confirms on a balance that no longer
  // exists. The new share is the smaller of 200 and 2,000.
  seededAccount(sandbox.world.accounts, "largeWallet").wallet = 200;
  await confirm();
  await screen.findByText(/Your balance has changed/);
  await screen.findByText("Rs. 200 will be deducted from your wallet.");
  // The changed balance has to be noticed before any appointment is created.
  expect(fieldsSentTo("create_appointment")).toEqual([]);
});

// The same rise in price is run for both balances that can pay: the wallet and the plan's. `as
// const` keeps the account names and doctors as exact types.
test.each([
  ["largeWallet", DOCTORS.oneClinic, {}, "wallet"],
  ["insured", DOCTORS.cashless, { cashless: true, covered_by_insurance: true }, "OPD Balance"],
] as const)(
  "%s: a fee that has risen since the slots opened is shown before a balance pays it",
  async (as, doctor, cover, balance) => {
    // The booking carries the older fee of 1,800, while the server's fee is 2,000.
    const bookingObj = { ...bookingObject(sandbox.world, doctor), ...cover, fee: "1,800" };
    await openRoute("BookingDetail", { bookingObj }, { as });
    await screen.findByText(`Rs. 1,800 will be deducted from your ${balance}.`);
    await confirm();
    await screen.findByText(/The fee has changed/);
    await screen.findByText(`Rs. 2,000 will be deducted from your ${balance}.`);
    // The first confirm may only announce the new fee; the one after it agrees to it.
    expect(fieldsSentTo("create_appointment")).toEqual([]);
    await confirm();
    await screen.findByText("Booking Confirmed!");
  },
);

test("a fee in cash that has risen since the slots opened is shown before it is agreed to", async () => {
  await openCheckout({ bookingObj: { ...bookingObject(sandbox.world, DOCTORS.oneClinic), fee: "1,800" } });
  await press("Pay Cash at Clinic");
  await confirm();
  await screen.findByText(/The fee has changed to Rs. 2,000/);
  // The price stands in two places, and both must have moved on from 1,800.
  expect(screen.getAllByText("Rs. 2,000")).toHaveLength(2);
  expect(fieldsSentTo("create_appointment")).toEqual([]);
  await confirm();
  await screen.findByText("Booking Confirmed!");
});

test("a visit whose health plan has ended is priced before it is agreed to in cash", async () => {
  await openCheckout();
  await press("Pay Cash at Clinic");
  // The plan ends after cash was chosen. Until then the visit was free, so 1,800 is a price the
  // patient has not seen.
  seededAccount(sandbox.world.accounts, "insured").plans = [];
  await confirm();
  await screen.findByText(/The fee has changed to Rs. 1,800/);
  expect(screen.getAllByText("Rs. 1,800")).toHaveLength(2);
  expect(fieldsSentTo("create_appointment")).toEqual([]);
  await confirm();
  await screen.findByText("Booking Confirmed!");
});

// Without `cashless` a paying plan makes the visit free; with it, the fee is taken from the plan's
// balance.
test.each([
  ["covered", "Free"],
  ["cashless", "Rs. 2,000 will be deducted from your OPD Balance."],
] as const)("%s: a health plan that was connected elsewhere is shown before it pays", async (doctor, cost) => {
  const account = seededAccount(sandbox.world.accounts, "largeWallet");
  const bookingObj = bookingObject(sandbox.world, DOCTORS[doctor]);
  await openRoute("BookingDetail", { bookingObj }, { as: "largeWallet" });
  await screen.findByDisplayValue(account.holder.name);
  await press("Pay Cash at Clinic");
  // Joined on the server alone, after the screen has loaded, so the app first learns of the plan
  // when confirming.
  joinPlan(account, "Northwind Textiles");
  await confirm();
  await screen.findByText(/Your health plan covers this visit/);
  await screen.findAllByText(cost);
  expect(fieldsSentTo("create_appointment")).toEqual([]);
  await confirm();
  await screen.findByText("Booking Confirmed!");
});

test("a visit that a health plan would cover costs a patient without one what it did", async () => {
  const bookingObj = bookingObject(sandbox.world, DOCTORS.oneClinic);
  await openRoute("BookingDetail", { bookingObj }, { as: "largeWallet" });
  await screen.findByText("Rs. 2,000 will be deducted from your wallet.");
  // The reply calls the visit covered, but this account has no plan. `isCovered` needs both, so
  // the wallet still pays.
  replyOnce("getAppointmentInfoForBooking", { doc: { covered_by_insurance: true } });
  await confirm();
  await screen.findByText("Booking Confirmed!");
  // 5,000 less 2,000: the price stayed as shown, and one confirm was enough.
  expect(seededAccount(sandbox.world.accounts, "largeWallet").wallet).toBe(3000);
});

test("a health plan that has ended meanwhile is not taken for the payer of a visit in cash", async () => {
  // With `prepayment_allowed` at "0", paying online depends on `prepayment_required` alone.
  const terms = { cashless: true, covered_by_insurance: true, prepayment_allowed: "0" };
  await openCheckout({ bookingObj: { ...bookingObject(sandbox.world, DOCTORS.cashless), ...terms } });
  await screen.findByText("Rs. 2,000 will be deducted from your OPD Balance.");
  seededAccount(sandbox.world.accounts, "insured").plans = [];
  await confirm();
  await screen.findByText(/The fee has changed to Rs. 2,000/);
  // `queryByText` gives null where `getByText` would throw, which is what a check for absence
  // needs.
  expect(screen.queryByText(/OPD Balance/)).toBeNull();
  expect(fieldsSentTo("create_appointment")).toEqual([]);
});

test("a visit that was left unpaid keeps its price, which is shown before the wallet pays it", async () => {
  const params = { bookingObj: bookingObject(sandbox.world, DOCTORS.oneClinic) };
  await openRoute("BookingDetail", params, { as: "largeWallet" });
  // Switches the wallet off, so the confirm leads to the payment page and leaves an unpaid
  // appointment behind.
  fireEvent.press(await screen.findByRole("switch"));
  await confirm();
  await screen.findByLabelText("Payment page");
  // As if the doctor had asked for more when it was booked.
  Object.assign(sandbox.world.appointments.at(-1)?.bill ?? {}, { fee: 2500 });
  // Opens the same booking again within the running app, so the unpaid appointment is met with its
  // changed bill.
  await act(async () => openDestination({ name: "BookingDetail", params }));
  await screen.findByText("Rs. 2,000 will be deducted from your wallet.");
  await confirm();
  await screen.findByText(/The fee has changed/);
  await screen.findByText("Rs. 2,500 will be deducted from your wallet.");
  // Still the full 5,000: the first confirm shows the 2,500 without taking it.
  expect(seededAccount(sandbox.world.accounts, "largeWallet").wallet).toBe(5000);
  await confirm();
  await screen.findByText("Booking Confirmed!");
  expect(seededAccount(sandbox.world.accounts, "largeWallet").wallet).toBe(2500);
});

test("a visit that was left unpaid before the health plan was connected is not called free", async () => {
  const bookingObj = bookingObject(sandbox.world, DOCTORS.covered);
  await openRoute("BookingDetail", { bookingObj }, { as: "largeWallet" });
  // With the wallet off, the visit stays unpaid and keeps the price from before the plan.
  fireEvent.press(await screen.findByRole("switch"));
  await confirm();
  await screen.findByLabelText("Payment page");
  joinPlan(seededAccount(sandbox.world.accounts, "largeWallet"), "Northwind Textiles");
  const covered = { bookingObj: { ...bookingObj, covered_by_insurance: true } };
  // The app learns of the plan in the same step that opens the checkout, so the screen starts out
  // calling the visit free.
  await act(async () => {
    store.dispatch(mergeUser({ is_insured: "1" }));
    openDestination({ name: "BookingDetail", params: covered });
  });
  expect(await screen.findAllByText("Free")).toHaveLength(2);
  await press("Pay Cash at Clinic");
  await confirm();
  // The unpaid appointment was made at 1,800 and is still owed, whatever the plan would cover now.
  await screen.findByText(/The fee has changed to Rs. 1,800/);
  expect(screen.queryByText("Free")).toBeNull();
  await confirm();
  await screen.findByText("Booking Confirmed!");
});

test("a visit whose fee is unknown is not paid online", async () => {
  // An empty fee gives no amount to show, hence "N/A" in both places.
  const bookingObj = { ...bookingObject(sandbox.world, DOCTORS.oneClinic), fee: "" };
  await openRoute("BookingDetail", { bookingObj }, { as: "largeWallet" });
  await screen.findByText("Online Payment");
  expect(screen.getAllByText("N/A")).toHaveLength(2);
  await confirm();
  // `isUnpriced` stops an online payment that the wallet could take part in when its amount is
  // undefined.
  await screen.findByText(PRICE_UNKNOWN);
  expect(fieldsSentTo("create_appointment")).toEqual([]);

  // Cash is not held back by `isUnpriced`, so this confirm gets as far as learning the fee, and
  // the next one books.
  await press("Pay Cash at Clinic");
  await confirm();
  await screen.findByText(/The fee has changed to Rs. 2,000/);
  await confirm();
  await waitFor(() => expect(fieldsSentTo("create_appointment")).toHaveLength(1));
});

test("what a short plan leaves to pay is not taken from a wallet whose switch is not shown", async () => {
  const account = seededAccount(sandbox.world.accounts, "insured");
  account.wallet = 5000;
  // `reverse` works in place, so the account itself now lists its plans the other way round.
  account.plans.reverse();
  const cover = { cashless: true, covered_by_insurance: true, insurance_limit_reached: true };
  await openCheckout({ bookingObj: { ...bookingObject(sandbox.world, DOCTORS.cashless), ...cover } });
  await press("Online Payment");
  await confirm();

  await screen.findByLabelText("Payment page");
  // `takesWallet` is false for a cashless booking, so the 5,000 in the wallet must not be
  // promised.
  expect(fieldsSentTo("create_appointment")).toMatchObject([{ wallet_usage: "false" }]);
  expect(account.wallet).toBe(5000);
});

test("a wallet that the app takes for empty is not spent", async () => {
  const account = seededAccount(sandbox.world.accounts, "insured");
  await openCheckout({ bookingObj: bookingObject(sandbox.world, DOCTORS.oneClinic) });
  // The money arrives after the checkout has opened. The patient was never told of a deduction, so
  // the payment page must follow with the 2,000 untouched.
  account.wallet = 2000;
  await confirm();

  await screen.findByLabelText("Payment page");
  expect(account.wallet).toBe(2000);
});

test("a press between the reply and the next screen books no more", async () => {
  await openCheckout();
  // Taken from the footer before booking, so it can still be called once the button is no longer
  // on screen. It stands for a press that arrives late.
  const { onConfirm } = screen.UNSAFE_getByType(ConfirmFooter).props;
  await confirm();
  await screen.findByText("Booking Confirmed!");
  await act(async () => onConfirm());
  await act(async () => onConfirm());
  // Confirming starts with the profile save, so a single save shows that neither late press began
  // another booking.
  expect(sandbox.requestsTo("users/profile")).toHaveLength(1);
});

test("another time, chosen from the gateway, moves the spouse's unpaid appointment", async () => {
  // Counted beforehand, so that `slice(count)` below leaves just the appointments made in this
  // test.
  const count = sandbox.world.appointments.length;
  await openCheckout({ bookingObj: bookingObject(sandbox.world, DOCTORS.oneClinic), patientId: 301 }, "Omar Malik");
  await confirm();
  const page = await screen.findByLabelText("Payment page");
  // Imitates the web view asking to load the address by which the payment page requests another
  // time.
  await act(async () => fireEvent(page, "shouldStartLoadWithRequest", { url: "https://pay.test/#select-date-time" }));
  await waitFor(() => expect(confirmButton()).toBeEnabled());
  // This confirm leads back to the form, still for the spouse; the one after choosing cash
  // completes the booking.
  await confirm();
  await screen.findByDisplayValue("Omar Malik");
  await press("Pay Cash at Clinic");
  await confirm();

  await screen.findByText("Booking Confirmed!");
  // One entry, not two: the unpaid appointment was moved and no second one was created.
  expect(sandbox.world.appointments.slice(count)).toMatchObject([{ state: "confirmed", patientId: 301 }]);
});

test("what was typed of a new member is there again after a notification was followed", async () => {
  await openCheckout();
  await press("Me");
  await press("Add Family Member");
  fireEvent.changeText(screen.getByPlaceholderText("Enter name"), "Rukhsana Malik");
  await act(async () => openDestination({ name: "WalletScreen" }));
  // The text has to be gone first, or finding it after the back press would not show that it was
  // restored.
  await waitFor(() => expect(screen.queryByDisplayValue("Rukhsana Malik")).toBeNull());
  phone.pressBack();
  await screen.findByDisplayValue("Rukhsana Malik");
});

test("a new member goes out with the calling code and becomes the patient, leaving the stored user alone", async () => {
  await openCheckout();
  await press("Me");
  await press("Add Family Member");
  fireEvent.changeText(screen.getByPlaceholderText("Enter name"), "Rukhsana Malik");
  // Typed without a leading zero. `storedPhoneOf` adds it for a Pakistani number, so 03451234567
  // is expected in the request.
  fireEvent.changeText(screen.getByPlaceholderText(/e.g 3/), "3451234567");
  await pressOnSlowServer(screen.getByRole("button", { name: "Add Family Member" }), "patient/save");
  await press(/^Mother \(Rukhsana/);
  await confirm();
  await screen.findByText("Booking Confirmed!");

  expect(fieldsSentTo("patient/save")).toMatchObject([{ country_code: "+92", patient_phone: "03451234567" }]);
  expect(sandbox.world.appointments.at(-1)?.patientName).toBe("Rukhsana Malik");
  // Choosing the new member as patient must not rename the signed-in user.
  expect(currentUser().user_nicename).toBe("Sana Malik");
});

test("correcting the spouse's details leaves the account holder's alone, whoever is listed first", async () => {
  const account = seededAccount(sandbox.world.accounts, "insured");
  const listed = patientsOf(account).map((patient) => ({ ...patientRecord(account, patient), user_id: account.id }));
  // A copy, because comparing the holder with the same object would pass even if it had been
  // altered.
  const holder = { ...account.holder };
  // Puts the spouse ahead of the holder, so code that takes the first patient for the account's
  // owner would fail.
  replyOnce("fetch_patients", { status: true, patients: listed.reverse() });
  await openCheckout();
  await press("Me");
  await press(/^Spouse/);
  fireEvent.changeText(screen.getByDisplayValue("Omar Malik"), "Omar Aziz Malik");
  await confirm();
  await screen.findByText("Booking Confirmed!");

  // The corrected name belongs to the spouse alone; the holder must equal the copy made earlier,
  // and the stored user must match it.
  expect(account).toMatchObject({ holder, family: [{ name: "Omar Aziz Malik", dob: "1989-07-09" }] });
  expect(currentUser()).toMatchObject({ user_nicename: holder.name, dob: holder.dob, gender: holder.gender });
});

test("a refused reschedule stays, and one that succeeds is called a reschedule", async () => {
  const doctor = DOCTORS.threeClinics;
  sandbox.faults = [{ match: "update_appointment", mode: "refuse", times: 1 }];
  await openCheckout({
    bookingObj: { ...bookingObject(sandbox.world, doctor), covered_by_insurance: true },
    appointmentId: APPOINTMENTS.insuredVisit,
    patientId: 300,
    isReschedule: true,
  });
  await confirm();
  await screen.findByText(REFUSED);
  // The refusal must leave the user on the checkout, where the second attempt starts.
  expect(currentRoute()?.name).toBe("BookingDetail");

  await pressOnSlowServer(confirmButton(), "update_appointment", () => phone.pressBack());
  await screen.findByText("Your Appointment has been rescheduled");
  // Moving an appointment goes without the profile save that precedes a new booking.
  expect(sandbox.requestsTo("users/profile")).toEqual([]);
});

test("a move whose reply is lost is confirmed, and not one that never arrived", async () => {
  const bookingObj = bookingObject(sandbox.world, DOCTORS.threeClinics);
  await openCheckout({ bookingObj, appointmentId: APPOINTMENTS.insuredVisit, patientId: 300, isReschedule: true });
  // The first request is dropped on its way, so nothing has moved and an error must be shown.
  sandbox.faults = [{ match: "update_appointment", mode: "drop", times: 1 }];
  await confirm();
  await screen.findByTestId("error-toast");
  // This time the server makes the move but its answer is lost, so the app has to find out that it
  // succeeded.
  loseReplyTo("update_appointment");
  await confirm();
  await screen.findByText("Your Appointment has been rescheduled");
  // One request for each confirm: the lost reply did not lead to a repeated move.
  expect(sandbox.requestsTo("update_appointment")).toHaveLength(2);
});

test("a move does not promise the wallet to a later payment: its switch was not shown", async () => {
  const visit = sandbox.world.appointments.find(({ id }) => id === APPOINTMENTS.insuredVisit);
  // Takes the plan off this visit's bill, so something is left to pay after the move.
  Object.assign(visit?.bill ?? {}, { cover: "none" });
  seededAccount(sandbox.world.accounts, "insured").wallet = 300;
  await openCheckout({
    bookingObj: bookingObject(sandbox.world, DOCTORS.threeClinics),
    appointmentId: APPOINTMENTS.insuredVisit,
    patientId: 300,
    isReschedule: true,
  });
  await confirm();
  await screen.findByText("Your Appointment has been rescheduled");
  // The pattern ends right after the key, so an address with anything added about the wallet would
  // not match.
  expect(currentRoute()?.params).toMatchObject({ paymentUrl: expect.stringMatching(/gateway\/\w+$/) });
});

test("a cash confirmation learns of the card payment that was going through when cash was chosen", async () => {
  await openCheckout({ bookingObj: bookingObject(sandbox.world, DOCTORS.oneClinic) });
  await confirm();
  await screen.findByLabelText("Payment page");
  // Leaves the payment page while its appointment is still unpaid, then cash is chosen for the
  // same visit.
  phone.pressBack();
  await press("Pay Cash at Clinic");
  await confirm();
  await screen.findByText("Pay Cash at Clinic");

  // Completes the card payment straight on the server, behind the confirmation that already says
  // cash.
  await sandbox.app.request(`/gateway/${sandbox.world.appointments.at(-1)?.key}/pay`, { method: "POST" });
  await screen.findByText("Paid Online");
});

test("a booking opened by ids alone is paid as its doctor allows", async () => {
  const { id, practices } = DOCTORS.manyReviews;
  // With no `bookingObj`, the payment terms have to be fetched. Cash is preselected when online
  // payment is not allowed and prepayment is not required.
  await openRoute("BookingDetail", { doctorId: id, hospitalId: practices[0]?.hospitalId }, { as: "insured" });
  expect(await screen.findByRole("radio", { name: /^Pay Cash at Clinic/ })).toBeChecked();
  await confirm();
  await screen.findByText("Booking Confirmed!");
  expect(fieldsSentTo("create_appointment")).toMatchObject([{ payment_method: "cash" }]);
});

test("a doctor whose last slot has gone sends the user back", async () => {
  const { id, practices } = DOCTORS.noSlots;
  await openRoute("BookingDetail", { doctorId: id, hospitalId: practices[0]?.hospitalId }, { as: "insured" });
  await screen.findByText(ALREADY_BOOKED_SLOT_MESSAGE);
  // The message comes first and leaving may follow a little later, so the route is polled.
  await waitFor(() => expect(currentRoute()?.name).not.toBe("BookingDetail"));
});
