/*
 * Stands in for the phone's dialler in a browser. Both actions report the tel: address to the
 * sandbox and show a notice.
 */
import { showNotice } from "../browser/banner.web";
import { report } from "../sandbox/device";
import type { Calling } from "./types";

const phoneApp = (doing: string) => async (number: string) => {
  report({ opened: [`tel:${number}`] });
  showNotice({ from: "Phone", text: `${doing} ${number}` });
};

export const { placeCall, openDialer }: Calling = {
  placeCall: phoneApp("Calling"),
  openDialer: phoneApp("Ready to dial"),
};
