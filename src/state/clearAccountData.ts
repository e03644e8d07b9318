import { clearRecentSearches } from "@/services/doctors/recentSearches";
import { discardAllFiles } from "@platform/files";
import { log } from "@platform/log";
import { notifications } from "@platform/notifications";
import { webData } from "@platform/webView/webData";

import { AppStorageKeys } from "./AppStorageKeys";
import { removeMultipleKeys } from "./KeyValueStorage";
import { resetBookingInfo } from "./slices/booking";
import { clearCart } from "./slices/cart";
import { forgetHealthzoneChoice } from "./slices/healthzone";
import { clearLabCart } from "./slices/labTest";
import { forgetRecords } from "./slices/medicalRecord";
import { removeUser } from "./slices/user";
import { store } from "./store";

const ACCOUNT_KEYS = [
  AppStorageKeys.USER,
  AppStorageKeys.WALLET,
  AppStorageKeys.WALLET_AMOUNT,
  AppStorageKeys.USER_REFERRAL_URL,
  AppStorageKeys.CLAIM_ID,
  AppStorageKeys.CALL_NOTIFICATION_DATA,
  AppStorageKeys.RUNG_CALLS,
  AppStorageKeys.AWAITED_CALL,
  AppStorageKeys.SENT_ORDERS,
];

/** Profile fields that earlier versions stored one by one. */
const OLD_PROFILE_KEYS = ["name", "age", "gender", "email"];

/**
 * Forgets what belongs to the signed-in account, at sign-out and account deletion. The city and the settings belong to the
 * phone and stay. Never rejects.
 */
export async function clearAccountData() {
  store.dispatch(removeUser());
  store.dispatch(clearLabCart());
  store.dispatch(clearCart());
  store.dispatch(forgetHealthzoneChoice());
  store.dispatch(resetBookingInfo());
  store.dispatch(forgetRecords());
  await Promise.all([
    removeMultipleKeys([...ACCOUNT_KEYS, ...OLD_PROFILE_KEYS]),
    clearRecentSearches(),
    discardAllFiles(),
    notifications.cancelAll().catch(log.warn),
    webData.clear().catch(log.warn),
  ]);
}
