import { discardAllFiles } from "@platform/files";

import { AppStorageKeys } from "./AppStorageKeys";
import { removeMultipleKeys } from "./KeyValueStorage";
import { updateBookedAppointmentDetails } from "./slices/booking";
import { forgetHealthzoneChoice } from "./slices/healthzone";
import { clearLabCart } from "./slices/labTest";
import { removePrefilledData } from "./slices/medicalRecord";
import { removeUser } from "./slices/user";
import { store } from "./store";

const { USER, WALLET, WALLET_AMOUNT, USER_REFERRAL_URL, CLAIM_ID, CALL_NOTIFICATION_DATA, SENT_ORDERS } =
  AppStorageKeys;

/** Profile fields that earlier versions stored one by one. */
const OLD_PROFILE_KEYS = ["name", "age", "gender", "email"];

/**
 * Forgets what belongs to the signed-in account, at sign-out and account deletion. The city, the settings, the recent
 * searches and the medicine cart belong to the phone and stay. Never rejects.
 */
export async function clearAccountData() {
  store.dispatch(removeUser());
  store.dispatch(clearLabCart());
  store.dispatch(forgetHealthzoneChoice());
  store.dispatch(updateBookedAppointmentDetails(null));
  store.dispatch(removePrefilledData(true));
  await removeMultipleKeys([
    USER,
    ...OLD_PROFILE_KEYS,
    WALLET,
    WALLET_AMOUNT,
    USER_REFERRAL_URL,
    CLAIM_ID,
    CALL_NOTIFICATION_DATA,
    SENT_ORDERS,
  ]);
  await discardAllFiles();
}
