import type { DoctorRecord } from "@/model/doctor";
import type { ServerId } from "@/model/flags";

import { AnalyticsService } from "../analytics/AnalyticsService";

export const DOCTOR_DETAIL_SCREEN = "Doctor Detail Screen";

/** The screen view of a loaded profile. Reports group by these values, so they are the same whoever loads it. */
export const logProfileScreenView = (doctor: DoctorRecord, doctorId: ServerId | undefined) =>
  AnalyticsService.logScreenView(DOCTOR_DETAIL_SCREEN, "doctor", {
    city: "Lahore",
    screen_type: "detail",
    profile_category: doctor.specializations,
    profile_name: doctor.doc_name,
    profile_id: doctorId,
    source_of_action: "Doctor Listing",
  });
