/*
 * Gathers the insured profile's analytics, so that its components call one function per happening
 * and do not deal with the separate services.
 */
import type { ProfileDoctor } from "@/model/doctorProfile";
import type { ServerId } from "@/model/flags";
import { getLocation, type SelectedLocation } from "@/model/location";
import { AnalyticsManager } from "@/services/analytics/AnalyticsManager";
import { FirebaseEventNames } from "@/services/analytics/FirebaseEventNames";
import { WebEngageEventNames } from "@/services/analytics/WebEngageEventNames";
import { logProfileScreenView, logViewedDoctorProfile } from "@/services/doctors/profileView";

import { logButtonClick, logContentView } from "../analytics";

export const ROUTE_NAME = "DoctorDetail";

/**
 * One view goes out as several reports. Nothing here guards against repeats, so call it once per
 * opened profile, after the record has loaded.
 */
export function logProfileView(doctor: ProfileDoctor, doctorId: ServerId) {
  logProfileScreenView(doctor, doctorId);
  AnalyticsManager.logFirebaseEvent(FirebaseEventNames.VIEWED_DOCTOR_PROFILE, {
    Speciality_ID: doctor.primary_specialty_id,
    Doctor_ID: doctor.worker,
  });
  logContentView();
  logViewedDoctorProfile(doctor);
}

/**
 * Binds the route name, so clicks from this screen are reported under the same screen.
 */
export const logClick = (button: string) => logButtonClick(button, ROUTE_NAME);

/**
 * Sends both a call event with the city and an ordinary click. The location may be null.
 */
export function logClinicCall(location: SelectedLocation | null | undefined) {
  AnalyticsManager.logWebEngageEvent(WebEngageEventNames.TAPPED_TO_CALL, { City: getLocation(location) });
  logClick("Call Now");
}

export const logShare = () => AnalyticsManager.logWebEngageEvent(WebEngageEventNames.SHARE_DOC_PROFILE_CLICKED);
