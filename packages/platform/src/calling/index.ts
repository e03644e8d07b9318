/*
 * Rings a number through another app with Android's call intent, or passes a tel: link to the
 * links module.
 */
import { openLink } from "../links";
import { otherApps } from "../otherApps";
import type { Calling } from "./types";

export const { placeCall, openDialer }: Calling = {
  placeCall: (number) => otherApps.open("android.intent.action.CALL", `tel:${number}`, null),
  openDialer: (number) => openLink(`tel:${number}`),
};
