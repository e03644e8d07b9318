/*
 * Reports a call made from the doctor card, with one event that depends on how the number was
 * chosen and a second one that needs a known location.
 */
import { getLocation, type SelectedLocation } from "@/model/location";
import { AnalyticsManager } from "@/services/analytics/AnalyticsManager";
import { AnalyticsService } from "@/services/analytics/AnalyticsService";
import { UserActionTypes } from "@/services/analytics/eventTypes";
import { FirebaseEventNames } from "@/services/analytics/FirebaseEventNames";
import { WebEngageEventNames } from "@/services/analytics/WebEngageEventNames";

export function logCardCall(how: "only" | "picked", location: SelectedLocation | null | undefined) {
  if (how === "only") {
    AnalyticsManager.logFirebaseEvent(FirebaseEventNames.TAPPED_CALL_BUTTON);
  } else {
    AnalyticsService.logUserAction(UserActionTypes.CLICK, "button", {
      entity_name: "Call Now",
      screen_name: "DoctorDetail",
      source_of_action: "doctor listing card",
    });
  }
  // Sent for both kinds of call, in addition to the event above. A null or undefined location
  // leaves it out, as there would be no city to report.
  if (location) AnalyticsManager.logWebEngageEvent(WebEngageEventNames.TAPPED_TO_CALL, { City: getLocation(location) });
}
