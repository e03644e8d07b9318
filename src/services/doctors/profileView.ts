/*
 * Turns doctor records into the payloads of analytics events. A loaded profile is reported as a
 * screen view through `AnalyticsService`, while the marketing event goes through
 * `AnalyticsManager` with the attributes that `doctorAttributes` builds. `doctorOf` first reshapes
 * a booking into the fields that builder reads, with the city handed in separately. Ids pass
 * through `whole`, so a missing one is sent as 0.
 */
import type { BookingObject } from "@/model/booking";
import type { DoctorRecord } from "@/model/doctor";
import type { ProfileDoctor } from "@/model/doctorProfile";
import type { ServerId } from "@/model/flags";

import { constructSpecialtyUrl } from "../addresses/links";
import { AnalyticsManager } from "../analytics/AnalyticsManager";
import { AnalyticsService } from "../analytics/AnalyticsService";
import { WebEngageEventNames } from "../analytics/WebEngageEventNames";
import { articleFor, convertDashIntoWhiteSpaceAndCapitalize } from "../texts/text";
import { whole } from "./figures";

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

/** The doctor of a booking, as the events below read one. */
export const doctorOf = (booking: BookingObject, city: string) => ({
  worker: booking.doc_id,
  doc_name: booking.doc_name,
  primary_specialty_id: booking.speciality,
  primary_specialty_name: booking.primarySpecialty,
  experience: booking.experience,
  feedback_percentage: booking.feedback_percentage,
  city,
});

/** How the marketing events of the insured booking funnel name a doctor. */
export const doctorAttributes = ({ primary_specialty_name: specialty = "", ...doctor }: DoctorRecord) => ({
  "Doctor name": doctor.doc_name,
  "Doctor ID": whole(doctor.worker),
  "Specialty ID": whole(doctor.primary_specialty_id),
  Specialty: specialty,
  "Singular specialty list": `${articleFor(specialty)} ${convertDashIntoWhiteSpaceAndCapitalize(specialty)}`,
  "Specialty URL": constructSpecialtyUrl(doctor.city, specialty),
  City: doctor.city,
});

/**
 * Adds the profile's own figures to the shared doctor attributes. `whole` cuts the rating to its
 * leading number, so "98%" is sent as 98 and a missing one as 0. `book` goes through `Number`
 * first because `Boolean("0")` would be true; a missing value becomes NaN and so false. The fee is
 * passed on unconverted.
 */
export const logViewedDoctorProfile = (doctor: ProfileDoctor) =>
  AnalyticsManager.logWebEngageEvent(WebEngageEventNames.VIEWED_DOCTOR_PROFILE_WEBENGAGE, {
    ...doctorAttributes(doctor),
    Experience: whole(doctor.experience),
    Rating: whole(doctor.feedback_percentage),
    Fee: doctor.consultation_fee,
    "Is bookable": Boolean(Number(doctor.book)),
    type: "Detail",
  });
