import { isSameId } from "@/model/flags";
import type { UserRecord } from "@/model/user";
import { clearRecentSearches } from "@/services/doctors/recentSearches";
import { discardAllFiles } from "@platform/files";
import { log } from "@platform/log";
import { notifications } from "@platform/notifications";
import { webData } from "@platform/webView/webData";

import { AppStorageKeys } from "./AppStorageKeys";
import { removeMultipleKeys } from "./KeyValueStorage";
import { resetBookingInfo, updateBookedAppointmentDetails } from "./slices/booking";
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
 * phone and stay, and `forgetLastUser` sees to the rest. Never rejects.
 */
export async function clearAccountData() {
  store.dispatch(removeUser());
  store.dispatch(clearLabCart());
  // A cart that was ordered may await its payment. The order's note goes, too, so nothing would warn of ordering it again.
  if (store.getState().cart.orderedFor) store.dispatch(clearCart());
  store.dispatch(forgetHealthzoneChoice());
  store.dispatch(updateBookedAppointmentDetails(null));
  store.dispatch(forgetRecords());
  await Promise.all([
    removeMultipleKeys([...ACCOUNT_KEYS, ...OLD_PROFILE_KEYS]),
    discardAllFiles(),
    notifications.cancelAll().catch(log.warn),
    webData.clear().catch(log.warn),
  ]);
}

/** The medicine cart, the doctor and slot chosen last and the recent searches stay at sign-out, and go when somebody else signs in. */
export async function forgetLastUser(next: UserRecord) {
  const { user, lastId } = store.getState().user;
  if (isSameId(user.ID ?? lastId ?? next.ID, next.ID)) return;
  store.dispatch(clearCart());
  store.dispatch(resetBookingInfo());
  await clearRecentSearches();
}
