/*
 * Covers signing in and out: checking a phone number, signing in with a code or with a password,
 * and ending the session. Each sign-in function maps its request to the server's field names in a
 * form, filling gaps with fixed fallbacks, and needs no token. No session is stored here, so the
 * caller has to keep what a sign-in returns and pass the token to `logout`.
 */
import type { ApiResponseEnvelope, LegacyEnvelope } from "@/model/envelope";
import type { ServerFlag, ServerId } from "@/model/flags";
import type { PhoneCheckResult, UserRecord } from "@/model/user";
import { deviceInfo } from "@platform/deviceInfo";

import { BASE_URL, BASE_URL_VERSION_FIVE, BASE_URL_VERSION_FOUR } from "./core/bases";
import { performPostRequest } from "./core/requestHelpers";
import { legacyResponse, needsStatus } from "./core/settle";
import { bit, form, segment } from "./core/wire";

/**
 * Spread into both sign-in forms, while the phone check takes only `platform` from it.
 */
const app = { app_name: "rn-heliva", app_version: deviceInfo.appVersion, platform: "android" };
/**
 * Uses `||`, so an empty push token gets the fallback as well as a missing one.
 */
const deviceIdOf = (deviceId: string | undefined) => deviceId || "1234";

interface PhoneCheckRequest {
  phoneNumber: string;
  countryCode: string;
  forgotPassword?: boolean;
  mobileNetwork?: string;
  otpViaCall?: boolean;
  bookingHint?: { hospital_id?: ServerId; doc_id?: ServerId } | null;
}

/**
 * The hint is split off because it is optional as a whole: spreading `null` or `undefined` adds no
 * fields. With `{ hospital_id: 5010 }` the form gets that hospital and an `undefined` doctor.
 */
export const CheckPhone = ({ bookingHint, ...request }: PhoneCheckRequest) =>
  needsStatus(
    performPostRequest<ApiResponseEnvelope<PhoneCheckResult>>(
      `${BASE_URL_VERSION_FIVE}hv/auth/check`,
      form({
        phone_number: request.phoneNumber,
        country_code: request.countryCode,
        request_otp_via_call: bit(request.otpViaCall),
        forgot_password: request.forgotPassword ?? false,
        platform: app.platform,
        mobile_network: request.mobileNetwork ?? "",
        ...(bookingHint && { hospital_id: bookingHint.hospital_id, doc_id: bookingHint.doc_id }),
      }),
    ),
  );

interface SignInRequest {
  phoneNumber: string;
  countryCode: string;
  /** The push token. */
  deviceId?: string;
  isInsuranceChecked?: boolean;
}

interface CodeSignInRequest extends SignInRequest {
  /**
   * Required even when an `idToken` is given, and both are sent.
   */
  otp: string;
  /** Given when the phone sign-in service has verified the code. */
  idToken?: string;
  referralCode?: string;
  otpViaCall?: boolean;
  firebaseError?: string;
}

/**
 * Optional texts are sent as empty fields, so the form has the same keys whichever way the code
 * was verified.
 */
export const verifyPhoneNumberRequest = (request: CodeSignInRequest) =>
  legacyResponse(
    performPostRequest<LegacyEnvelope<{ user: UserRecord; app_new_user?: ServerFlag }>>(
      `${BASE_URL_VERSION_FOUR}user/verify_phone_number`,
      form({
        phone_number: request.phoneNumber,
        country_code: request.countryCode,
        id_token: request.idToken ?? "",
        otp: request.otp,
        device_id: deviceIdOf(request.deviceId),
        request_otp_via_call: bit(request.otpViaCall),
        ...app,
        referral_code: request.referralCode ?? "",
        is_insurance_checked: bit(request.isInsuranceChecked),
        firebase_error: request.firebaseError ?? "",
      }),
    ),
  );

/**
 * The phone number is sent as `username`, with the country code in a field of its own.
 */
export const login = (request: SignInRequest & { password: string }) =>
  legacyResponse(
    performPostRequest<LegacyEnvelope<UserRecord>>(
      `${BASE_URL_VERSION_FOUR}user/booking_login`,
      form({
        username: request.phoneNumber,
        country_code: request.countryCode,
        password: request.password,
        device_id: deviceIdOf(request.deviceId),
        metadata: "",
        ...app,
        is_insurance_checked: bit(request.isInsuranceChecked),
      }),
    ),
  );

/**
 * Resolves to `true` once the request has completed, without looking at the reply. If the request
 * rejects, so does this, and the caller decides whether the local session ends anyway.
 */
export async function logout(token: string | undefined) {
  await performPostRequest(`${BASE_URL}auth/signout/${segment(token)}`, null);
  return true;
}
