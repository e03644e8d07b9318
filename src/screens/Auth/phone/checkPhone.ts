/*
 * Asks the back end about a typed number and builds the params of the verification step from the
 * reply. The reply also names the code's sender: for Firebase the code is requested here and its
 * confirmation kept, while for other senders this code requests nothing further. An unusable reply
 * or a failed Firebase request is thrown as `CodeNotSent`, whereas an error from `CheckPhone`
 * passes through unchanged.
 */
import { CheckPhone } from "@/api/auth";
import { isSet } from "@/model/flags";
import { AnalyticsManager } from "@/services/analytics/AnalyticsManager";
import { FirebaseEventNames } from "@/services/analytics/FirebaseEventNames";
import { SOMETHING_WENT_WRONG } from "@/services/texts/messages";
import { AppStorageKeys } from "@/state/AppStorageKeys";
import { getDataOrNull } from "@/state/KeyValueStorage";
import { sendSignInCode } from "@platform/phoneSignIn";

import { CodeNotSent, codeSenderOf } from "../codeSender";
import type { AuthRouteParams, AuthScreenParams } from "../params";
import { logSubmission } from "../signInEvents";
import { getFormatedNumber, getFormattedPhoneNumberWithoutZero, type TypedPhone } from "./phoneNumber";

const TOO_MANY_REQUESTS = "Too Many Requests, SMS quota for this number exceeded. Please try again later.";

/**
 * Keyed by unknown so that a failure's untyped `code` can be looked up without a cast.
 */
const VERIFICATION_ERRORS = new Map<unknown, string>([
  ["auth/invalid-phone-number", "Invalid Phone Number, 'Please enter a valid phone number."],
  ["auth/too-many-requests", TOO_MANY_REQUESTS],
  ["auth/quota-exceeded", TOO_MANY_REQUESTS],
]);

/**
 * Returning `never` keeps the `catch` below from adding anything to the type of the confirmation.
 */
function handleVerificationError(failure: unknown): never {
  if (!(failure instanceof Error)) throw new CodeNotSent(SOMETHING_WENT_WRONG);
  // A listed code gives its own text; an error with no code, or an unlisted one, shows its own
  // message.
  throw new CodeNotSent(("code" in failure && VERIFICATION_ERRORS.get(failure.code)) || failure.message);
}

/** Asks how the number is to be proved, has its code sent, and gives the params of the verification step. */
export async function performCheckPhoneNumberRequest(
  phone: TypedPhone,
  params: AuthRouteParams,
): Promise<AuthScreenParams> {
  const { bookingObj } = params;
  // With "+92", "03001234567" becomes "3001234567". The back end gets this and the calling code
  // separately, while Firebase gets the full number.
  const number = getFormattedPhoneNumberWithoutZero(phone);
  // Logged before the request, so a submission counts even if the check then fails.
  if (bookingObj) logSubmission("phone", bookingObj);

  const { data } = await CheckPhone({ phoneNumber: number, countryCode: phone.callingCode, bookingHint: bookingObj });
  AnalyticsManager.logFirebaseEvent(FirebaseEventNames.ENTERED_NUMBER);
  const sender = codeSenderOf(data);
  if (!data || !sender) throw new CodeNotSent(SOMETHING_WENT_WRONG);

  // Stays undefined when another sender is used or no code was sent. A failed request throws, so
  // the verification step does not open without its confirmation.
  const firebaseAuthResult =
    sender === "firebase" && data.otp_sent
      ? await sendSignInCode(getFormatedNumber(phone)).catch(handleVerificationError)
      : undefined;

  // A set `existing_user` makes `existingAccount` false. A missing `enable_voice_otp` counts as
  // allowed, but a Firebase confirmation switches voice codes off regardless.
  return {
    countryCode: phone.callingCode,
    number,
    existingAccount: !isSet(data.response?.existing_user),
    passwordSet: !data.otp_sent,
    firebaseAuthResult,
    idToken: "",
    bookingObj,
    goSomeWhere: params.goSomeWhere ?? false,
    appointmentHash: params.appointmentId ?? params.appointmentHash ?? "",
    doctorId: params.doctorId ?? "",
    hospitalId: params.hospitalId ?? "",
    userReferenceCode: (await getDataOrNull(AppStorageKeys.USER_REFERRAL_CODE)) ?? "",
    isInsuranceChecked: Boolean(params.shouldInsuranceChecked),
    voiceOtpEnabled: !firebaseAuthResult && isSet(data.response?.enable_voice_otp ?? true),
    consultationHash: params.videoConsultationHash ?? "",
    termsAndConditions: data.terms_and_conditions,
  };
}
