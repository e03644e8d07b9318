/*
 * Reports a press on a filter pill to analytics, named by the pill's label.
 */
import { AnalyticsService } from "@/services/analytics/AnalyticsService";

import type { DoctorFilterPill } from "./pills";

export function logPillPress({ key, isApplied }: DoctorFilterPill) {
  // The pill still holds its state from before the press, so the event sends the opposite.
  AnalyticsService.logUserAction("click", "filter-pill", {
    entity_name: key,
    screen_name: "DoctorListing",
    user_type: "Patient",
    source_of_action: "filter-pills on top of listings",
    isApplied: !isApplied,
  });
}
