import type { ServerPhone } from "@/model/flags";
import { openDialer, placeCall } from "@platform/calling";
import { log } from "@platform/log";
import { requestPermission } from "@platform/permissions";

import { phoneText } from "../people/phone";

/** Opens the dialer with the number. Never rejects. */
export const call = (number: string) =>
  openDialer(number).catch((error: unknown) => log.warn("Could not open the dialer", error));

/** Rings the number at once if the user allows that, and opens the dialer otherwise. Never rejects. */
export async function requestCallPhonePermission(phone: ServerPhone) {
  const number = phoneText(phone).replace(/\s/g, "");
  try {
    if ((await requestPermission("phone")) === "granted") return await placeCall(number);
  } catch (error) {
    log.warn("Could not place the call", error);
  }
  return call(number);
}
