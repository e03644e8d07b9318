/*
 * Sends the requests about the signed-in user's own account: reading and changing the profile,
 * setting a password, asking for deletion, and reading referral and wallet data. Each function
 * joins a versioned base address to a path, hands it with the token to a request helper, and
 * passes the pending reply through one of the settlers from `core/settle`. Nothing is remembered
 * between calls, so the caller brings the token each time, either alone or inside a `UserRecord`.
 */
import type { ApiResponseEnvelope, LegacyEnvelope, Reply } from "@/model/envelope";
import type { ServerId } from "@/model/flags";
import type { ReferralInfo } from "@/model/referral";
import type { ProfileIncentive, UserInfo, UserRecord } from "@/model/user";
import type { WalletHistoryPage } from "@/model/wallet";

import { BASE_URL, BASE_URL_VERSION_FIVE, HV_BASE_URL_VERSION_FIVE } from "./core/bases";
import type { Token } from "./core/headers";
import {
  performGetRequestWithTokenInHeaders,
  performPostRequestWithTokenInHeaders,
  performPutRequestWithTokenInHeaders,
} from "./core/requestHelpers";
import { legacyResponse, needsStatus, unlessRefused } from "./core/settle";
import { bit, form, segment } from "./core/wire";

/**
 * These paths have no leading slash, because the base they are joined to already ends in one.
 */
const GET_USER_INFO = "user/info";
const USER_DELETE_ACCOUNT_REQUEST = "member/request_deletion";
const USER_DELETE_ACCOUNT_FEEDBACK_OPTION = "member/request_deletion_feedback_options";

/**
 * Goes to `api/v5/hv/user`, a different address from the `api/v5/user/info` of
 * `networkCallToGetUserInfo`, and the two are typed with different records.
 */
export const getUpdatedUser = (token: Token) =>
  needsStatus(
    performGetRequestWithTokenInHeaders<ApiResponseEnvelope<UserRecord>>(
      `${HV_BASE_URL_VERSION_FIVE}user`,
      null,
      token,
    ),
  );

export const networkCallToGetUserInfo = (token: Token) =>
  needsStatus(
    performGetRequestWithTokenInHeaders<ApiResponseEnvelope<UserInfo>>(
      BASE_URL_VERSION_FIVE + GET_USER_INFO,
      null,
      token,
    ),
  );

/**
 * The ID goes into the path through `segment`, while the password stays in the body. ID and token
 * come from the same record, so they belong to one user.
 */
export const updateUserPassword = async ({ ID, token }: UserRecord, password: string) =>
  legacyResponse(
    performPutRequestWithTokenInHeaders<LegacyEnvelope<UserRecord>>(
      `${BASE_URL}users/password/${segment(ID)}`,
      { password },
      token,
    ),
  );

/** Fields left out go as empty texts, which the server leaves unchanged. */
interface ProfileChanges {
  /** Left out for the account holder. */
  patientId?: ServerId;
  name?: string;
  email?: string;
  /** `null` leaves it out. */
  age?: string | number | null;
  gender?: string;
  dob?: string;
}

export async function updateUserProfile({ ID, token }: UserRecord, changes: ProfileChanges) {
  // Defaults replace only `undefined`. An omitted age therefore becomes an empty text, while a
  // `null` age gets past this line and is turned into `undefined` by `age ?? undefined` below. An
  // age of 0 survives both steps.
  const { patientId = "", name = "", email = "", age = "", gender = "", dob = "" } = changes;
  return legacyResponse(
    performPutRequestWithTokenInHeaders<LegacyEnvelope<UserRecord>>(
      `${BASE_URL}users/profile/${segment(ID)}/${segment(patientId)}`,
      { name, email, age: age ?? undefined, gender, dob },
      token,
    ),
  );
}

interface ProfileCompletion {
  name: string;
  gender: string;
  dateOfBirth: string;
  /**
   * Goes through `bit` before it is sent, unlike the texts beside it.
   */
  isInsuranceChecked: boolean;
  referralCode?: string;
}

/** A refusal that is about the referral code has a `title`. */
export const performRequestToCompleteUserInformation = (profile: ProfileCompletion, token: Token) =>
  needsStatus(
    performPostRequestWithTokenInHeaders<ApiResponseEnvelope<ProfileIncentive>>(
      `${BASE_URL_VERSION_FIVE}user/update_user_info_on_incentive`,
      form({
        user_name: profile.name,
        user_gender: profile.gender,
        user_date_of_birth: profile.dateOfBirth,
        is_insurance_checked: bit(profile.isInsuranceChecked),
        referral_code: profile.referralCode ?? "",
      }),
      token,
    ),
  );

/**
 * Both fields of the data are optional, so a caller has to cope with a reply that names no number
 * of days or no options.
 */
export const accountDeletetionFeedbackOption = (token: Token) =>
  unlessRefused(
    performGetRequestWithTokenInHeaders<
      ApiResponseEnvelope<{ deletion_process_days?: number; feedback_options?: string[] }>
    >(BASE_URL_VERSION_FIVE + USER_DELETE_ACCOUNT_FEEDBACK_OPTION, null, token),
  );

/**
 * The feedback is a required argument, and the reply is typed without any data to read.
 */
export const userAccountDeletionRequest = (token: Token, feedback: string) =>
  needsStatus(
    performPostRequestWithTokenInHeaders<Reply>(
      BASE_URL_VERSION_FIVE + USER_DELETE_ACCOUNT_REQUEST,
      form({ feedback }),
      token,
    ),
  );

export const performRequestToFetchReferralInfo = (token: Token) =>
  needsStatus(
    performGetRequestWithTokenInHeaders<ApiResponseEnvelope<ReferralInfo>>(
      `${BASE_URL_VERSION_FIVE}user/referral`,
      null,
      token,
    ),
  );

/**
 * A read that goes as a POST, with the user and the page in the form. One call brings one page,
 * and the caller keeps count of the pages.
 */
export const performRequestToFetchWalletTransactionHistory = ({ ID, token }: UserRecord, page: number) =>
  needsStatus(
    performPostRequestWithTokenInHeaders<LegacyEnvelope<WalletHistoryPage>>(
      `${BASE_URL_VERSION_FIVE}user/wallet_transaction_history`,
      form({ user_id: ID, page }),
      token,
    ),
  );
