/*
 * Hands events to GA4 or WebEngage, with one method for each, and gives the caller nothing to wait
 * for.
 */
import { ga4 } from "@platform/analytics/ga4";
import type { EventParams } from "@platform/analytics/types";
import { webEngage } from "@platform/analytics/webEngage";

import { quietly } from "./quietly";

/** Named events, sent just as the caller gives them. */
export const AnalyticsManager = {
  logFirebaseEvent(name: string, params?: EventParams | null) {
    // A rejected send is dropped here, so it cannot surface as an unhandled rejection.
    ga4.logEvent(name, params ?? undefined).catch(() => undefined);
  },

  logWebEngageEvent(name: string, data?: EventParams | null) {
    quietly(() => webEngage.track(name, data ?? undefined));
  },
};
