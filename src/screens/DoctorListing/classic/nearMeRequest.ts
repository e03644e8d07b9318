import { androidLocationServiceDisabled, androidNeverAskAgainDialog } from "@/services/device/alerts";

/** How the classic listings ask for the position. */
export const NEAR_ME_REQUEST = {
  timeoutMs: 15_000,
  offerSwitchOn: true,
  alerts: { permission: androidNeverAskAgainDialog, servicesOff: androidLocationServiceDisabled },
};
