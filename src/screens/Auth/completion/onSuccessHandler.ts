import { logout } from "@/api/auth";
import { isSameId } from "@/model/flags";
import type { UserRecord } from "@/model/user";
import type { StackedScreen } from "@/navigation/NavigationHelpers";
import { signInToFit } from "@/services/account/fitSignIn";
import { setWebEngageUserData } from "@/services/account/marketingIdentity";
import { signOutUser } from "@/services/account/signOutUser";
import { WebEngageUserMethods } from "@/services/analytics/WebEngageUserMethods";
import { AppStorageKeys } from "@/state/AppStorageKeys";
import { forgetLastUser } from "@/state/clearAccountData";
import { removeKeyFromStorage, setData } from "@/state/KeyValueStorage";
import { setUser } from "@/state/slices/user";
import { currentUser, store } from "@/state/store";

import type { AuthScreenParams } from "../params";
import { logLoginEvent, logSignUpLoginEvents, logSubmission, type Proof } from "../signInEvents";
import { continueAfterSignIn } from "./continuation";

const { WALLET_AMOUNT, IS_PASSWORD_SET, USER_REFERRAL_CODE } = AppStorageKeys;

/** Signs the user in everywhere and takes them on to where sign-in was asked for. */
export async function onSuccessHandler(
  screen: StackedScreen,
  params: AuthScreenParams,
  { user, proof }: { user: UserRecord; proof: Proof },
) {
  const newAccount = params.existingAccount;
  const byPassword = proof === "password";

  // Links, banners and a session that has ended open sign-in also for a user who is signed in.
  const { ID: earlierId = user.ID, token: earlierToken } = currentUser();
  const isSomebodyElse = !isSameId(earlierId, user.ID);
  if (isSomebodyElse) {
    // Its pushes would go on reaching this phone. The server refuses if the session has already ended.
    logout(earlierToken).catch(() => undefined);
    // Waited for, so that the open screens see the account go, and keep nothing of it for the next.
    await signOutUser();
  }

  await forgetLastUser(user);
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
  // The screen that asked for sign-in was opened for the earlier user.
  const isOver = isSomebodyElse && params.destination;
  continueAfterSignIn({ screen, params: isOver ? { goSomeWhere: "HomeScreen" } : params, user });
  logLoginEvent(user, proof);
  if (!byPassword) logSignUpLoginEvents(user, newAccount);
}
