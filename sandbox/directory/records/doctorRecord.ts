/*
 * Shapes a doctor into the records the app displays: a full one for listings and hospital pages,
 * and a brief one. Both take their common fields from summaryFields, so a change there shows in
 * both. The full record adds the place, a featured review and one practiceRecord for each bookable
 * location, priced for the viewer.
 */
import type { DoctorRecord } from "@/model/doctor";
import type { FreeDoctorRecord } from "@/model/doctorSearch";

import { textFlag } from "../../core/flags";
import { clinicsOf, fullName, homeOf, isOnline, portraitUrl, specialtyOf } from "../doctors";
import { reviewsOf, satisfactionOf, starRatingOf } from "../reviews";
import { findCity } from "../seed/cities";
import type { Doctor } from "../types";
import type { Viewer } from "../viewer";
import { practiceRecord, receptionOf } from "./practiceRecord";

/**
 * One bookable practice is enough. The record's book and call fields are opposites that both rest
 * on this, as does the choice of numbers to dial.
 */
export const isBookable = (doctor: Doctor) => doctor.practices.some((practice) => practice.bookable);

/**
 * Five minutes are added as a margin: 15 gives "Under 20 Min". The limit itself still counts as
 * minutes, so 60 gives "Under 65 Min" and 61 gives "1+ hour".
 */
const waitText = (minutes: number) => (minutes > 60 ? "1+ hour" : `Under ${minutes + 5} Min`);

/**
 * A doctor who cannot be booked is reached through the reception of each clinic, and one who can
 * through the home city's helpline. The list is empty if there are no clinics, or if the city is
 * not found.
 */
function numbersToDial(doctor: Doctor) {
  if (!isBookable(doctor)) return clinicsOf(doctor).map(receptionOf);
  const city = findCity(homeOf(doctor).city);
  return city ? [{ name: "Helpline", phone: city.helpline }] : [];
}

function summaryFields(doctor: Doctor) {
  const { name, degree } = specialtyOf(doctor);
  // Numbers are sent as text. Without reviews the percentage is left empty, so that no
  // satisfaction is claimed for a doctor nobody has rated.
  return {
    specializations: name,
    degree,
    experience: String(doctor.experienceYears),
    users_who_recommended: String(doctor.reviewCount),
    feedback_percentage: doctor.reviewCount > 0 ? `${satisfactionOf(doctor)}%` : "",
  };
}

/** `practices` narrows the locations on offer, as a search under the health plan does. */
export function doctorRecord(doctor: Doctor, viewer: Viewer, practices = doctor.practices): DoctorRecord {
  const { city, locality } = homeOf(doctor);
  // Asks for a single review from offset 0. If there is none, review is undefined and
  // featured_review becomes null.
  const [review] = reviewsOf(doctor, 0, 1);
  // Only bookable_hospitals follows the narrowed practices. The book flag, the numbers to dial and
  // the online clinic are read from all the doctor's practices, so they stay the same under any
  // search.
  return {
    worker: String(doctor.id),
    doc_name: fullName(doctor),
    pic: portraitUrl(doctor, viewer.origin),
    ...summaryFields(doctor),
    primary_specialty_id: doctor.specialtyId,
    primary_specialty_name: specialtyOf(doctor).name,
    city,
    locality,
    star_rating: starRatingOf(doctor),
    featured_review: review ? { text: review.complete_review, review_by: review.patient_name?.split(" ")[0] } : null,
    average_wait_time: String(doctor.waitMinutes),
    wait_time: waitText(doctor.waitMinutes),
    is_partner: textFlag(doctor.platinum),
    active_surgeon: textFlag(doctor.surgeon),
    has_active_subscription: textFlag(doctor.subscribed),
    book: isBookable(doctor) ? 1 : 0,
    call: isBookable(doctor) ? 0 : 1,
    numbers_to_dial: numbersToDial(doctor),
    online_clinic_id: doctor.practices.find(isOnline)?.hospitalId ?? 0,
    doc_online_available: doctor.onlineNow,
    should_show_distance: 0,
    bookable_hospitals: practices
      .filter((practice) => practice.bookable)
      .map((practice) => practiceRecord(doctor, practice, viewer)),
  };
}

/** The short form in which free and favourite doctors are listed. */
export const briefDoctorRecord = (doctor: Doctor, origin: string) =>
  ({
    doctor_id: String(doctor.id),
    doctor_name: fullName(doctor),
    doctor_profile_image: portraitUrl(doctor, origin),
    ...summaryFields(doctor),
  }) satisfies FreeDoctorRecord;
