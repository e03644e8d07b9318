/*
 * Reports one view of a hospital to two analytics channels, as a WebEngage event and as a screen
 * view.
 */
import type { ServerId } from "@/model/flags";
import type { HospitalRecord } from "@/model/hospital";
import { AnalyticsManager } from "@/services/analytics/AnalyticsManager";
import { AnalyticsService } from "@/services/analytics/AnalyticsService";
import { WebEngageEventNames } from "@/services/analytics/WebEngageEventNames";

export function logHospitalView(hospital: HospitalRecord, id: ServerId, source: string | undefined) {
  // The id goes through text so that a number and a numeric string give the same number: 12 and
  // "12" both become 12. Text that does not start with a number gives NaN. The screen view below
  // passes the id unchanged.
  AnalyticsManager.logWebEngageEvent(WebEngageEventNames.VIEWED_HOSPITAL_PROFILE_WEBENGAGE, {
    "Hospital ID": Number.parseInt(String(id), 10),
    "Hospital name": hospital.name,
    Locality: hospital.address,
    City: hospital.city,
  });
  AnalyticsService.logScreenView("Hospital Detail Screen", "hospital", {
    city: "Lahore",
    screen_type: "detail",
    profile_category: hospital.hospital_specialization,
    profile_name: hospital.name,
    profile_id: id,
    source_of_action: source,
  });
}
