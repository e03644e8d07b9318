import { log } from "@/platform/log";
import { AppStorageKeys } from "@/state/AppStorageKeys";
import { setData } from "@/state/KeyValueStorage";
import { currentUser } from "@/state/store";

/** Keeps the balance that a reply reported, unless the user it was asked for has signed out since. */
export function storeWalletBalance(balance: number | undefined, token: string | undefined) {
  if (balance === undefined || !token || token !== currentUser().token) return;
  setData(AppStorageKeys.WALLET_AMOUNT, balance).catch((error) => log.warn("Could not store the balance:", error));
}
