/*
 * Handles what follows the profile form, whether it was saved or skipped. A successful save first
 * goes through `keepProfile`, which writes the accepted values to the store and reports them to
 * analytics, and then through `leaveSaved`, which picks the next screen. The order matters because
 * the skip path, which `leaveSaved` falls back on, reads the user from the store.
 */
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { isInsured, type ProfileIncentive } from "@/model/user";
import { ReplaceScreen, resetNavigationStack, ResetTo } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { setWebEngageUserProperties } from "@/services/account/marketingIdentity";
import { AnalyticsManager } from "@/services/analytics/AnalyticsManager";
import { FirebaseEventNames } from "@/services/analytics/FirebaseEventNames";
import { WebEngageEventNames } from "@/services/analytics/WebEngageEventNames";
import { WebEngageUserMethods } from "@/services/analytics/WebEngageUserMethods";
import { GENERAL_DATE_FORMAT, SERVER_DATE_FORMAT } from "@/services/constants";
import { dayjs } from "@/services/dates/dayjs";
import { readDate } from "@/services/dates/readDate";
import { mergeUser } from "@/state/slices/user";
import { currentUser, store } from "@/state/store";

import { continueAfterProfile } from "../completion/continuation";

export type Host = ScreenProps<"CompleteUserProfile">;

export interface SavedProfile {
  name: string;
  gender: string;
  dateOfBirth?: Date;
  referralCode: string;
}

/**
 * Pairs what was sent with what the server answered, since both the local update and the next
 * screen need parts of each.
 */
export interface SaveOutcome {
  profile: SavedProfile;
  incentive: ProfileIncentive;
}

function updateUserDataLocally({ name, gender, dateOfBirth }: SavedProfile, incentive: ProfileIncentive) {
  const { corporate_user_id, insurance_covered_by, referral_data } = incentive;
  // Stays undefined without a birth date. The key is then left out of the merge below instead of
  // being passed as undefined.
  const dob = dateOfBirth && dayjs(dateOfBirth).format(GENERAL_DATE_FORMAT);
  // Only a reply with a `corporate_user_id` marks the user as insured. Spreading undefined adds no
  // keys, so other replies do not touch the insurance fields.
  const plan = corporate_user_id ? { is_insured: "1", insurance_covered_by } : undefined;
  store.dispatch(mergeUser({ user_nicename: name, gender, ...(dob && { dob }), ...plan }));

  setWebEngageUserProperties({ user_nicename: name, gender, dob });
  // Read from the store after the dispatch, so that a plan connected by this very save already
  // counts.
  if (isInsured(currentUser())) WebEngageUserMethods.setInsuredStatus(1);
  if (referral_data?.expiration_date) {
    const expiry = readDate(referral_data.expiration_date, SERVER_DATE_FORMAT);
    AnalyticsManager.logWebEngageEvent(WebEngageEventNames.BONUS_EXPIRATION_DATE, { Date: expiry.toJSON() });
  }
}

/** A user without a health plan is offered one before going on. */
export function handleSkipPressed(host: Host) {
  // Taken from the store at the time of the press, not from a render, so it includes anything
  // `keepProfile` has just merged.
  const user = currentUser();
  if (user.token && !isInsured(user)) ResetTo(host, "InsuranceConnect");
  else continueAfterProfile({ screen: host, params: host.route.params, user });
}

/** Keeps what the server has accepted. */
export function keepProfile({ profile, incentive }: SaveOutcome) {
  // Nothing here navigates, because `useProfileForm` also uses this function alone when the screen
  // has closed before the reply.
  updateUserDataLocally(profile, incentive);
  HVBaseComponent.renderSuccessToast("Profile updated successfully");
  if (incentive.corporate_user_id) AnalyticsManager.logFirebaseEvent(FirebaseEventNames.INSURANCE_CONNECTED);
}

/** Goes where the referral code leads. */
export function leaveSaved(host: Host, { profile, incentive }: SaveOutcome) {
  const campaign = incentive.referral_data;
  // A connected health plan wins over a campaign: a reply with both resets the stack and does not
  // open the clinic's doctors.
  if (incentive.corporate_user_id) {
    resetNavigationStack(host);
  } else if (campaign?.campaign_type === "PARTNER_CLINIC") {
    ReplaceScreen(host, "HospitalDoctors", {
      hospitalName: campaign.hospital_name ?? "",
      doctorListing: campaign.doctors ?? [],
      type: campaign.type ?? "",
      campaignType: campaign.campaign_type,
      referralCode: profile.referralCode,
    });
  } else {
    handleSkipPressed(host);
  }
}
