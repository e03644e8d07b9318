/*
 * Runs sign-in through the rendered screens against a sandbox back end, covering phone codes,
 * passwords, forgotten passwords and sessions that end midway. Most tests open a route, enter a
 * number and then a code or password, and check the resulting route, stored values or the requests
 * sent. The sandbox world supplies accounts and sent codes, and its `faults` list makes chosen
 * requests fail. Replies held with `holdReply` let a test act before an answer arrives.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";

import type { BookingObject } from "@/model/booking";
import { getObjForBooking } from "@/model/bookingObject";
import { navigationRef, openDestination, signInAgain } from "@/navigation/NavigationService";
import { signOutUser } from "@/services/account/signOutUser";
import { getRecentSearches, rememberDoctor } from "@/services/doctors/recentSearches";
import { setDoctorSelection } from "@/state/slices/booking";
import { addToCart } from "@/state/slices/cart";
import { currentUser, store } from "@/state/store";
import { ACCOUNTS, seededAccount, type AccountName } from "@sandbox/accounts/seed";
import { DOCTORS } from "@sandbox/directory/seed/namedDoctors";
import { holdReply } from "@test/holdReply";
import { fieldsSentTo, press } from "@test/interact";
import { currentRoute, openRoute } from "@test/openRoute";
import { phone } from "@test/phone";
import { sandbox } from "@test/sandbox";
import { labCart } from "@test/screens/labs";
import { vyoFit } from "@vyofit/vyoFit";

import type { AuthRouteParams } from "./params";

const event = (name: string) => phone.analytics.find((logged) => logged.name === name);
/**
 * Waits for any token, so it says nothing about whose it is. Tests that start signed in have to
 * check the user as well.
 */
const signedIn = () => waitFor(() => expect(currentUser().token).toBeDefined());

/**
 * Opens the Auth stack and submits a number. `as` names an account that is already signed in when
 * the screen opens.
 */
async function checkNumber(number: string, params: AuthRouteParams = { goSomeWhere: "Pharmacy" }, as?: AccountName) {
  await openRoute("Auth", params, { as });
  fireEvent.changeText(await screen.findByLabelText("Phone Number"), number);
  await press("Continue");
}

/**
 * Uses the newest code in the outbox, so after a resend it enters the second one. No button is
 * pressed: filling in the code is enough to submit it.
 */
async function enterCode() {
  fireEvent.changeText(await screen.findByLabelText("Verification code"), sandbox.world.outbox.at(-1)?.code);
  await signedIn();
}

/**
 * Moves the clock 31 seconds ahead instead of waiting. The timer has to be on screen first, so
 * that the countdown has started by the real time. The clock is restored even if the link never
 * appears.
 */
async function waitOutCountdown(link: string) {
  await screen.findByRole("timer");
  const clock = jest.spyOn(Date, "now").mockReturnValue(Date.now() + 31_000);
  return screen.findByText(link).finally(() => clock.mockRestore());
}

/**
 * The second wait proves that the resend went through, since a new countdown has begun.
 */
async function resendCode() {
  fireEvent.press(await waitOutCountdown("Resend Code"));
  await screen.findByRole("timer");
}

const { cashless } = DOCTORS;
/**
 * The date and time are fixed because a later test expects them in analytics as "Mar 04" and "2:30
 * PM".
 */
const bookingObj: BookingObject = {
  ...getObjForBooking({
    doctorId: cashless.id,
    doctorName: "Dr. Guest",
    hospitalId: cashless.practices[0]?.hospitalId,
    hospitalName: "Clinic",
    primarySpecialty: "eye-specialist",
    fee: 1,
  }),
  date: { date: "2031-03-04" },
  time: "14:30",
};

// Each row gives the account, the parameters that sign-in was opened with and the route expected
// afterwards. The target "constructor" is a name that every plain object inherits, so looking it
// up carelessly would find something; it has to end at the home screen like any unknown target.
test.each<[AccountName, AuthRouteParams, { name: string; params?: object }]>([
  ["regular", { goSomeWhere: "AvaiableLabsList" }, { name: "AvaiableLabsList" }],
  ["insured", { goSomeWhere: "ConsultationDetails" }, { name: "InsuredHomeScreen" }],
  ["regular", { goSomeWhere: "SelectSpeciality" }, { name: "SelectSpeciality", params: { userData: { ID: "1" } } }],
  ["insured", { goSomeWhere: "SelectSpeciality" }, { name: "InstantConsultationSpeciality" }],
  ["regular", { goSomeWhere: "Feedback", appointmentId: "a1b2" }, { name: "Feedback", params: { apptHash: "a1b2" } }],
  ["regular", { goSomeWhere: "FitStack" }, { name: "Dashboard" }],
  ["regular", { goSomeWhere: "constructor" }, { name: "HomeScreen", params: { refreshScreen: true } }],
  [
    "insured",
    { goSomeWhere: true, bookingObj },
    { name: "BookingDetail", params: { bookingObj: { cashless: true, time: "14:30" } } },
  ],
])("the %s user continues where sign-in was asked for (case %#)", async (account, params, target) => {
  // The feedback screen leaves once it learns that its hash is unknown.
  holdReply("hv/feedback");
  await checkNumber(ACCOUNTS[account].phone, params);
  await enterCode();
  await waitFor(() => expect(currentRoute()).toMatchObject(target));
});

test("a booking does not open once its sign-in has been left", async () => {
  await checkNumber(ACCOUNTS.insured.phone, { goSomeWhere: true, bookingObj });
  // Held only after the number check, so the doctor's profile is still on its way when the user
  // goes back twice. `doctor()` then lets the reply through, and it must not bring the booking up.
  const doctor = holdReply("provider/profile");
  await enterCode();
  phone.pressBack();
  phone.pressBack();
  await doctor();
  expect(currentRoute()?.name).toBe("InsuredHomeScreen");
});

test("a booking opens beneath what has covered its sign-in", async () => {
  await checkNumber(ACCOUNTS.insured.phone, { goSomeWhere: true, bookingObj });
  const doctor = holdReply("provider/profile");
  await enterCode();
  // Covers the sign-in while the doctor's profile is pending. The late reply must leave this
  // screen on top, and going back must reveal the booking under it.
  await act(async () => openDestination({ name: "FavDoctors" }));
  await doctor();
  expect(currentRoute()?.name).toBe("FavDoctors");
  phone.pressBack();
  expect(currentRoute()).toMatchObject({ name: "BookingDetail", params: { bookingObj: { cashless: true } } });
});

test("a sign-up on the way to a booking reports the booking and spends the invitation", async () => {
  // Stored values are JSON, hence the inner quotes.
  phone.stored.set("UserReferralCode", '"HV-7"');
  await checkNumber("03211234567", { goSomeWhere: true, bookingObj });
  await screen.findByText("OTP Verification");
  // The code arrives as an SMS on the phone and is not typed, so this also covers reading it from
  // the message.
  await phone.receive({ sms: sandbox.world.outbox.at(-1) });
  await signedIn();

  // The leading zero is dropped on the way: 03211234567 is sent as 3211234567. Matching against an
  // array of one also proves that the number was checked only once.
  expect(fieldsSentTo("auth/check")).toMatchObject([{ phone_number: "3211234567", doc_id: bookingObj.doc_id }]);
  expect(event("Submitted OTP")?.params).toMatchObject({
    "Appointment date": "Mar 04",
    "Appointment time slot": "2:30 PM",
    "Singular specialty list": "an Eye Specialist",
  });
  expect(event("User sign up")?.params).toMatchObject({ Location: "Local" });
  expect(phone.stored.has("UserReferralCode")).toBe(false);
});

test("a sign-in over another account forgets that account and ends its session", async () => {
  await checkNumber(ACCOUNTS.regular.phone, { goSomeWhere: "HomeScreen" }, "insured");
  // Leftover data of the insured user, written before the switch so that its removal can be seen.
  phone.stored.set("CLAIM_ID", '"513"');
  await enterCode();

  // `enterCode` waits only for a token, which the earlier account can already provide, so the
  // switch is confirmed by the user's ID.
  await waitFor(() => expect(currentUser().ID).toBe("1"));
  await waitFor(() => expect(vyoFit.isInitialized()).toBe(true));
  expect(phone.stored.has("CLAIM_ID")).toBe(false);
  expect(JSON.parse(phone.stored.get("user") ?? "")).toMatchObject({ ID: "1" });
  expect(phone.stored.has("wallet_amount")).toBe(true);
  // The earlier account's session has to end on the server too, not just on the phone.
  await waitFor(() => expect(seededAccount(sandbox.world.accounts, "insured").tokens).toEqual([]));
});

// The last column is how many of each item remain after the second sign-in: 1 for the same user, 0
// for another.
test.each<[string, AccountName, number]>([
  ["are there when the same user comes back", "regular", 1],
  ["go when somebody else signs in", "insured", 0],
])("the medicine cart, the chosen doctor and the recent searches outlast a sign-out, and %s", async (_, next, kept) => {
  await openRoute("Auth", { goSomeWhere: "HomeScreen" }, { as: "regular" });
  // Reduces the three to counts in a fixed order: cart items, chosen doctor, recent searches. One
  // array comparison then covers them all.
  const held = async () => {
    const { cart, booking } = store.getState();
    return [cart.items.length, booking.bookingInfo.doctor ? 1 : 0, (await getRecentSearches())?.length ?? 0];
  };
  const doctor = { doc_name: "Dr. Taimur Lodhi", worker: 7 };
  await act(async () => {
    store.dispatch(addToCart({ id: 1, name: "Syrup", price: 120, quantity: 1 }));
    store.dispatch(setDoctorSelection({ doctor, hospital: undefined }));
  });
  rememberDoctor(doctor);
  await act(() => signOutUser());
  // Signing out alone clears nothing; the decision falls when the next user is known.
  expect(await held()).toEqual([1, 1, 1]);

  fireEvent.changeText(await screen.findByLabelText("Phone Number"), ACCOUNTS[next].phone);
  await press("Continue");
  await enterCode();
  expect(await held()).toEqual([kept, kept, kept]);
});

test("what one user has typed is not there for another who signs in over the screen", async () => {
  await openRoute("AddProfile", {}, { as: "insured" });
  fireEvent.changeText(await screen.findByLabelText("Full Name"), "Hina Malik");
  // Opens the log-in over the half-filled form, which belongs to the insured user.
  await act(async () => signInAgain());
  fireEvent.changeText(await screen.findByLabelText("Phone Number"), ACCOUNTS.regular.phone);
  await press("Continue");
  await enterCode();

  await waitFor(() => expect(currentRoute()?.name).toBe("HomeScreen"));
  // A single root route means the old form is gone and cannot be reached by going back.
  expect(navigationRef.getRootState()?.routes).toHaveLength(1);
});

test("what is sent after the session has ended leads to the log-in, and is still there to be sent again", async () => {
  const claim = sandbox.world.claims.find(({ id }) => id === 513);
  // Removes any earlier submission, so that the date checked at the end can only come from this
  // test.
  delete claim?.submittedAt;
  await openRoute(
    "AccountInfo",
    { claim_data: { claim_id: 513 }, bank: { name: "Indus Bank", is_bank: true } },
    { as: "insured" },
  );
  fireEvent.changeText(await screen.findByLabelText("Enter IBAN No."), "PK36SCBL0000001123456702");
  // Ends the session on the server while the app still holds its token, so the next request is the
  // one that finds out.
  seededAccount(sandbox.world.accounts, "insured").tokens = [];
  await press("Submit Claim Request");

  fireEvent.changeText(await screen.findByLabelText("Phone Number"), ACCOUNTS.insured.phone);
  await press("Continue");
  await enterCode();
  await waitFor(() => expect(currentRoute()?.name).toBe("AccountInfo"));
  // Pressed again without retyping the account number, which shows that the form kept its contents
  // through the log-in.
  await press("Submit Claim Request");
  await screen.findByText("OPD Claim Submitted");
  expect(claim?.submittedAt).toBeDefined();
});

test("a form leaves it to a toast to say that the session has ended, and so does not go on saying it", async () => {
  await openRoute("UpdateProfile", { passwordSet: true }, { as: "regular" });
  seededAccount(sandbox.world.accounts, "regular").tokens = [];
  await press("Update Profile");
  await screen.findByLabelText("Phone Number");
  expect(screen.getByTestId("error-toast")).toBeOnTheScreen();
  // The message must appear once: in the toast, and not a second time as an error on the form.
  expect(screen.getAllByText(/session has expired/)).toHaveLength(1);
});

test("a list that brings itself up to date in a session that has ended leads nowhere", async () => {
  await openRoute("AllLabtestBundle", undefined, { as: "regular" });
  // The first load has to finish asking before the session ends, or the refusal would hit that
  // load and not the later refresh.
  await waitFor(() => expect(sandbox.requestsTo("bundle")).not.toEqual([]));
  await act(async () => openDestination({ name: "SetLocation" }));
  seededAccount(sandbox.world.accounts, "regular").tokens = [];
  // Counted before going back, so that the growth below proves the list really asked again.
  const asked = sandbox.requestsTo("bundle").length;
  await act(async () => phone.pressBack());
  await waitFor(() => expect(sandbox.requestsTo("bundle").length).toBeGreaterThan(asked));
  // That nothing happens cannot be waited for, so a real 300 ms gives a wrong redirect time to
  // show itself.
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  expect(currentRoute()?.name).toBe("AllLabtestBundle");
});

test("signing in again leaves a checkout as it was", async () => {
  await openRoute("ConfirmLabTestRedesigned", { isUploadPrescription: true }, { as: "regular", state: labCart() });
  // A choice held by the open screen. It is still checked at the end only if the checkout survived
  // the log-in on top of it.
  fireEvent.press(await screen.findByRole("radio", { name: "Home Sample" }));
  await act(async () => signInAgain());
  fireEvent.changeText(await screen.findByLabelText("Phone Number"), ACCOUNTS.regular.phone);
  await press("Continue");
  await enterCode();
  await waitFor(() => expect(currentRoute()?.name).toBe("ConfirmLabTestRedesigned"));
  expect(await screen.findByRole("radio", { name: "Home Sample" })).toBeChecked();
});

test("a wrong password can be corrected", async () => {
  await checkNumber(ACCOUNTS.password.phone);
  const password = await screen.findByPlaceholderText("Enter password");
  // Pressed with the field still empty, which has to be reported on the screen.
  await press("Login");
  expect(screen.getByText("This field cannot be empty")).toBeOnTheScreen();

  // The trailing space makes it wrong: the password is compared as typed, not trimmed.
  fireEvent.changeText(password, "heliva123 ");
  await press("Login");
  await screen.findByText("The password you entered is incorrect.");

  fireEvent.changeText(password, "heliva123");
  await press("Login");
  await signedIn();
  expect(phone.stored.get("is_password_set")).toBe("true");
  expect(event("Submitted password")).toBeDefined();
});

test("a reply without a token signs nobody in", async () => {
  await checkNumber(ACCOUNTS.password.phone);
  fireEvent.changeText(await screen.findByPlaceholderText("Enter password"), "heliva123");
  // Replaces just the next request, and only once the password field is there, so the number check
  // before it gets its normal reply. The fake reply reports success and has an ID but no token.
  jest.spyOn(sandbox.app, "request").mockResolvedValueOnce(Response.json({ status: true, response: { ID: "2" } }));
  await press("Login");
  await screen.findByTestId("error-toast");
  expect(currentUser()).toEqual({});
});

test("the code for a forgotten password can be sent again", async () => {
  await checkNumber(ACCOUNTS.password.phone);
  await press("Forgot password?");
  await resendCode();
  // Three requests in order: the number check, the forgotten password and the resend. Only the
  // last two sent a code, hence two messages in the outbox.
  expect(fieldsSentTo("auth/check").map(({ forgot_password }) => forgot_password)).toEqual(["false", "true", "false"]);
  expect(sandbox.world.outbox).toHaveLength(2);
  await enterCode();
});

test("a code from an SMS still fits when the call for another was refused", async () => {
  await checkNumber(ACCOUNTS.regular.phone);
  await waitOutCountdown("Get code via call");
  // Added after the number check, which uses the same endpoint, so that the single refusal falls
  // on the request for a call.
  sandbox.faults.push({ match: "auth/check", mode: "refuse", times: 1 });
  await press("Get code via call");
  await screen.findByTestId("error-toast");

  // The refused call added nothing to the outbox, so this enters the code from the first SMS.
  await enterCode();
});

test("a failed sign-in to the fitness module is made up for when its tab opens, or at a press", async () => {
  // Two drops use up the attempt made at sign-in and the one made when the tab opens. The third,
  // started by "Login now", gets through.
  sandbox.faults.push({ match: "/auth/login", mode: "drop", times: 2 });
  await checkNumber(ACCOUNTS.regular.phone, { goSomeWhere: "HomeScreen" });
  await enterCode();
  await waitFor(() => expect(currentRoute()?.name).toBe("HomeScreen"));
  expect(vyoFit.isInitialized()).toBe(false);

  await press("Fit");
  await screen.findByText("Login failed. Please try again.");
  await press("Login now");
  await waitFor(() => expect(currentRoute()?.name).toBe("Dashboard"));
});

test.each(["http-500", "empty", "drop"] as const)("a verification that fails (%s) can be repeated", async (mode) => {
  sandbox.faults.push({ match: "verify_phone_number", mode, times: 1 });
  await checkNumber(ACCOUNTS.regular.phone);
  // Not done with `enterCode`, which would wait for a token that this first attempt cannot bring.
  fireEvent.changeText(await screen.findByLabelText("Verification code"), sandbox.world.outbox.at(-1)?.code);
  await waitFor(() => expect(screen.queryByRole("progressbar")).not.toBeOnTheScreen());
  expect(currentUser()).toEqual({});

  // Repeats the verification with the code still in the field. The fault applied once, so this
  // attempt succeeds.
  await press("Login");
  await signedIn();
});

describe("a code is verified by whoever sent the latest one", () => {
  test("the sign-in service, after a forgotten password", async () => {
    // Set before the number is entered, so the code for the forgotten password comes from the
    // sign-in service. The proof is an `id_token` in the verification request.
    seededAccount(sandbox.world.accounts, "password").otpType = 2;
    await checkNumber(ACCOUNTS.password.phone);
    await press("Forgot password?");
    await enterCode();
    expect(fieldsSentTo("verify_phone_number")[0]?.id_token).toMatch(/^sandbox-id-token/);
  });

  test("the back end, after it took over from the sign-in service", async () => {
    await checkNumber(ACCOUNTS.phoneService.phone);
    await screen.findByText("OTP Verification");
    // Changed between the first code and the resend, so the two codes have different senders. The
    // verification must follow the second: one request, with an empty `id_token`.
    seededAccount(sandbox.world.accounts, "phoneService").otpType = 1;
    await resendCode();
    await enterCode();
    expect(fieldsSentTo("verify_phone_number")).toMatchObject([{ id_token: "" }]);
  });
});
