import { randomUUID } from "node:crypto";

import type { PhoneCheckResult } from "@/model/user";

import { newAccount, type Account } from "../accounts/account";
import { userRecord } from "../accounts/records";
import type { Api } from "../core/api";
import type { Call } from "../core/call";
import { nextId } from "../core/ids";
import { refuse } from "../core/refusals";
import { idTokenFor, latestCode, sendCode } from "./codes";

/** Signs an account in, and gives the record that the app keeps. */
export function openSession(account: Account) {
  const token = `token-${randomUUID()}`;
  account.tokens.push(token);
  delete account.deletionReason;
  delete account.awaitsCode;
  return userRecord(account, token);
}

function caller(call: Call, phoneField = "phone_number") {
  const callingCode = call.required("country_code").replace(/^\+?/, "+");
  const phone = call.required(phoneField).replace(/^0/, "");
  const account = call.world.accounts.find((known) => known.callingCode === callingCode && known.phone === phone);
  return { callingCode, phone, to: callingCode + phone, account };
}

export function authRoutes(api: Api) {
  api.post("api/v5/hv/auth/check", (call) => {
    const { to, account } = caller(call);
    const byCall = call.flag("request_otp_via_call");
    const hasPassword = account?.password !== undefined;
    const wantsCode = !hasPassword || call.flag("forgot_password") || byCall;
    const otpType = byCall ? 1 : (account?.otpType ?? 1);
    if (account && call.flag("forgot_password")) account.awaitsCode = true;
    // "Resend Code" looks like a first check. It gets its code, while the reply still allows the password.
    if ((wantsCode || account?.awaitsCode) && otpType === 1) sendCode(call.world.outbox, to, byCall ? 4 : 6);

    const response = { existing_user: account !== undefined, enable_voice_otp: true };
    const data: PhoneCheckResult = {
      response,
      otp_type: otpType,
      otp_sent: wantsCode,
      terms_and_conditions: {
        label: "By continuing you agree to our Terms of Use and Privacy Policy",
        url: { terms_of_use: "https://www.heliva.example/terms", privacy_policy: "https://www.heliva.example/privacy" },
      },
    };
    return { status: true, data, ...response, is_password_set: hasPassword };
  });

  api.post("api/v4/user/verify_phone_number", (call) => {
    const { accounts, outbox } = call.world;
    const { callingCode, phone, to, account: known } = caller(call);
    const code = latestCode(outbox, to) ?? refuse("Please request a code first.");
    const fromPhoneService = known?.otpType === 2 && !call.flag("request_otp_via_call") && !call.text("firebase_error");
    const isProven =
      call.text("id_token") === idTokenFor({ to, code }) || (!fromPhoneService && call.text("otp") === code);
    if (!isProven) refuse("The code you entered is incorrect.");

    const account =
      known ?? newAccount(nextId(accounts), phone, { callingCode, referralCode: call.text("referral_code") });
    if (!known) accounts.push(account);
    return { status: true, response: { user: openSession(account), app_new_user: !known } };
  });

  api.post("api/v4/user/booking_login", (call) => {
    const { account } = caller(call, "username");
    if (!account || account.password !== call.required("password")) refuse("The password you entered is incorrect.");
    return { status: true, response: openSession(account) };
  });

  api.post("api/v2/auth/signout/:token", (call) => {
    const account = call.account();
    account.tokens = account.tokens.filter((token) => token !== call.token);
    return { status: true };
  });
}
