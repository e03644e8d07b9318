/*
 * Builds the analytics calls for the instant call flow, one pair of helpers per screen. eventsOf
 * closes over a screen name, so callers pass only what varies, and both helpers end in the same
 * logging function. A view sends the screen name at the top level, a click inside its data.
 */
import { UserActionTypes } from "@/services/analytics/eventTypes";
import { logGA4AndWebEngageEvent } from "@/services/analytics/logGA4AndWebEngageEvent";

/** What the advertising funnel calls an instant call. */
export const CONTENT_ID = "appointment INSTANT_VC";

const eventsOf = (screenName: string) => ({
  // Spreading an undefined extra adds no keys; { fee: 499 } puts fee: 499 beside source_of_action.
  view: (category: string | undefined, source: string | undefined, extra?: { fee: number }) =>
    logGA4AndWebEngageEvent({ screenName, category, data: { source_of_action: source, ...extra } }),
  click: (name: string, source: string, entityType = "button") =>
    logGA4AndWebEngageEvent({
      actionName: UserActionTypes.CLICK,
      entityType,
      data: { entity_name: name, screen_name: screenName, source_of_action: source },
    }),
});

export const specialityEvents = eventsOf("Instant Doctor Listing");
export const confirmationEvents = eventsOf("Consultation Confirmation");
export const paymentEvents = eventsOf("Payment Screen");
export const connectingEvents = eventsOf("Instant Call Connecting Screen");

/** The dashboards' names for the two stages of a wait, whatever the intervals are. */
export const WAITING_1_MIN = "Instant Call Waiting 1 Min";
export const WAITING_2_MIN = "Instant Call Waiting 2 Min";
