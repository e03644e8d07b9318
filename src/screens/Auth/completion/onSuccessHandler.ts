import { isSameId } from "@/model/flags";
import type { UserRecord } from "@/model/user";
import { signInToFit } from "@/services/account/fitSignIn";
import { setWebEngageUserData } from "@/services/account/marketingIdentity";
import { signOutUser } from "@/services/account/signOutUser";
import { WebEngageUserMethods } from "@/services/analytics/WebEngageUserMethods";
import { AppStorageKeys } from "@/state/AppStorageKeys";
import { removeKeyFromStorage, setData } from "@/state/KeyValueStorage";
import { setUser } from "@/state/slices/user";
import { currentUser, store } from "@/state/store";

import type { AuthScreenParams } from "../params";
import { logLoginEvent, logSignUpLoginEvents, logSubmission, type Proof } from "../signInEvents";
import { continueAfterSignIn, type LeavingScreen } from "./continuation";

const { WALLET_AMOUNT, IS_PASSWORD_SET, USER_REFERRAL_CODE } = AppStorageKeys;

/** Signs the user in everywhere and takes them on to where sign-in was asked for. Nothing here is waited for. */
export function onSuccessHandler(
  screen: LeavingScreen,
  params: AuthScreenParams,
  { user, proof }: { user: UserRecord; proof: Proof },
) {
  const newAccount = params.existingAccount;
  const byPassword = proof === "password";

  // Links and banners open sign-in also for a user who is signed in.
  const { ID: earlierId = user.ID } = currentUser();
  if (!isSameId(earlierId, user.ID)) void signOutUser();

  store.dispatch(setUser(user));
  void Promise.allSettled([
    setData(WALLET_AMOUNT, user.wallet_amount ?? 0),
    setData(IS_PASSWORD_SET, byPassword),
    newAccount && removeKeyFromStorage(USER_REFERRAL_CODE),
  ]);

  if (newAccount) WebEngageUserMethods.userLogin(user.ID);
  else setWebEngageUserData(user);
  signInToFit();

  logSubmission(proof, params.bookingObj);
  continueAfterSignIn({ screen, params, user });
  logLoginEvent(user, proof);
  if (!byPassword) logSignUpLoginEvents(user, newAccount);
}
