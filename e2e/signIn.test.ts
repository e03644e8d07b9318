/*
 * Goes through the ways to prove a phone number: a typed code, a code read by the phone, a code by
 * call, and a sign-in service. The screen shows whether the sign-in worked, and the fields of the
 * verify_phone_number requests show which proof was sent. Anything the phone should offer is set
 * up before the sign-in screen opens.
 */
import { ACCOUNTS } from "@sandbox/accounts/seed";

import { expect, test } from "./support/fixtures";
import { enterCode, enterNumber, NEW_NUMBER, signIn } from "./support/signIn";

/**
 * Turns each request's list of pairs into an object, so [["otp", "1234"]] becomes { otp: "1234" }.
 * If a name is repeated, the last value stays.
 */
const sentTo = (requests: { fields: [string, string][] }[]) => requests.map(({ fields }) => Object.fromEntries(fields));

test("a new number signs up by code, with its invitation, and stays signed in", async ({ app, page, sandbox }) => {
  await app.start({ storage: { UserReferralCode: "HV-7" } });
  await app.button("Menu").click();
  await app.see("Enter your phone number");
  await app.screenshot("phone");
  // An unfinished number brings no complaint yet; the full but unacceptable one below does.
  await app.field("Phone Number").fill("036");
  await app.seeNo("Phone is required");
  await app.field("Phone Number").fill("03611234567");
  await app.see("Phone is required");
  await expect(app.button("Continue")).toBeDisabled();
  await app.screenshot("phone-refused");

  // Typed with a leading 0, which is dropped: the account created below holds the bare number.
  await enterNumber(app, `0${NEW_NUMBER}`);
  await app.see("OTP Verification", "+92 321****567");
  await app.button("Login").click();
  await app.see("Please enter a valid OTP");
  // Typed in two halves to picture a partly filled code. With the sixth digit the code is checked,
  // without a press on Login.
  await app.field("Verification code").pressSequentially("000");
  await app.screenshot("code");
  await page.keyboard.type("000");
  await app.see("The code you entered is incorrect.");
  await app.press("Privacy Policy");
  await expect.poll(() => JSON.stringify(sandbox.world.device.record.opened)).toContain("/privacy");

  await enterCode(app);
  await app.see("Scan Meal");
  expect(sandbox.world.accounts.at(-1)).toMatchObject({ phone: NEW_NUMBER, referralCode: "HV-7" });

  // A reload drops everything in memory, so staying signed in proves that the session was stored.
  await page.reload();
  await app.see("Scan Meal");
});

test("the phone offers its number and reads the code by itself", async ({ app }) => {
  await app.start();
  await app.device({ smsHint: `+92${ACCOUNTS.regular.phone}` });
  await app.device({ smsRetriever: true });
  await app.device({ link: "/auth" });
  await app.press(`+92${ACCOUNTS.regular.phone}`);
  // The offer carries +92, but the field takes the number without it.
  await expect(app.field("Phone Number")).toHaveValue(ACCOUNTS.regular.phone);
  await app.button("Continue").click();
  await app.see("Hi, Ayesha");
});

test("after 30 seconds the code can come by call, in four digits", async ({ app, page, sandbox }) => {
  // Has to come before the start, so that the app's countdown runs on the clock that the test can
  // move.
  await page.clock.install();
  await app.start();
  await app.button("Menu").click();
  await enterNumber(app, ACCOUNTS.regular.phone);
  // Fits 00:30 down to 00:20, which leaves some seconds of slack, because the clock keeps running.
  await app.see(/^00:[23]\d$/);
  await app.seeNo("Resend Code", "Get code via call");

  await page.clock.fastForward(30_000);
  await app.see("Resend Code");
  await app.screenshot("code-resend");
  await app.press("Get code via call");
  // Asking for the call starts the countdown afresh.
  await app.see(/^You will receive a phone call at/, /^00:[23]\d$/);
  await app.screenshot("code-by-call");

  await enterCode(app);
  await app.see("Hi, Ayesha");
  // The list must have exactly one entry, so the code was sent for checking just once.
  expect(sentTo(sandbox.requestsTo("verify_phone_number"))).toMatchObject([
    { otp: expect.stringMatching(/^\d{4}$/), request_otp_via_call: "1" },
  ]);
});

test("the phone sign-in service proves a number on the way to the pharmacy", async ({ app, sandbox }) => {
  await app.start();
  await app.open("Auth", { goSomeWhere: "Pharmacy" });
  await app.see("Why share your phone number?");
  await app.screenshot("phone-pharmacy");
  await signIn(app, "phoneService");
  // The proof here is the service's token, in place of a code.
  expect(sentTo(sandbox.requestsTo("verify_phone_number"))).toMatchObject([
    { id_token: expect.stringContaining("sandbox-id-token") },
  ]);
});
