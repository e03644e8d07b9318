import { type Amount, readAmount } from "@/model/amount";
import { AppStorageKeys } from "@/state/AppStorageKeys";
import { setData } from "@/state/KeyValueStorage";
import { mergeUser } from "@/state/slices/user";
import { currentUser, store } from "@/state/store";
import { log } from "@platform/log";

/** Keeps the balance that a reply reported, unless the user it was asked for has signed out since. */
export function storeWalletBalance(reported: Amount, token: string | undefined) {
  const balance = readAmount(reported);
  if (balance === undefined || !token || token !== currentUser().token) return;
  store.dispatch(mergeUser({ wallet_amount: balance }));
  setData(AppStorageKeys.WALLET_AMOUNT, balance).catch((error) => log.warn("Could not store the balance:", error));
}
