/*
 * Builds the booking object in two steps: bookingAt settles doctor, location and terms, and
 * withSlot adds the day and time. The other functions look up locations in the profile and decide
 * which may be offered or priced.
 */
import type { BookingObject, SelectedTime } from "@/model/booking";
import { bookingObjectOf } from "@/model/bookingObject";
import type { PracticeLocationRecord } from "@/model/doctor";
import type { DoctorProfileResponse, ProfileDoctor } from "@/model/doctorProfile";
import { isSet, isSameId } from "@/model/flags";
import type { BookingFacts } from "@/model/slots";

import type { DayPage } from "./dayPages";

export type Profile = DoctorProfileResponse & { doc: ProfileDoctor };

/** Fees, cover and the choice of location exist only while the doctor's listing plan is active. */
const isListed = ({ doc }: Profile) => isSet(doc.has_active_subscription);

/**
 * The first match wins, so a location found in both lists is taken from hospitals.
 */
const locationIn = ({ hospitals, doc }: Profile, hospitalId: string) =>
  [...(hospitals ?? []), ...(doc.bookable_hospitals ?? [])].find(({ hospital_id }) =>
    isSameId(hospital_id, hospitalId),
  );

export const pricedLocationOf = (profile: Profile, hospitalId: string) =>
  isListed(profile) ? locationIn(profile, hospitalId) : undefined;

/** An insured patient of a covered doctor is offered only the covered locations. */
export function bookableLocationsOf(profile: Profile, isInsuredUser: boolean): PracticeLocationRecord[] {
  const locations = isListed(profile) ? (profile.doc.bookable_hospitals ?? []) : [];
  // Both must hold; an uninsured patient, or a doctor without cover, gets the unfiltered list.
  const coveredOnly = isInsuredUser && Boolean(profile.doc.is_insured);
  return coveredOnly ? locations.filter((location) => isSet(location.covered_by_insurance)) : locations;
}

interface Sources {
  received: BookingObject | undefined;
  hospitalId: string;
  profile: Profile;
  facts: BookingFacts | undefined;
}

/** The booking at one location, without a slot. Nothing that came for another location is carried over. */
export function bookingAt({ received, hospitalId, profile, facts }: Sources): BookingObject {
  const { doc, opd_balance, opd_balance_status } = profile;
  // An unknown location still yields a record, with nothing but its id.
  const hospital = locationIn(profile, hospitalId) ?? { hospital_id: hospitalId };
  const started =
    received && isSameId(received.hospital_id, hospitalId) ? received : bookingObjectOf({ doctor: doc, hospital });
  // Both 0 and "0" count as a clinic visit. A missing flag becomes the text "undefined" and does
  // not.
  const isClinicVisit = String(started.video_consultation ?? hospital.video_consultation) === "0";

  // Later spreads win: facts override the plan's fields, and the two ids come last so that nothing
  // replaces them.
  return {
    ...started,
    ...(isListed(profile) && {
      opd_balance,
      opd_balance_status,
      show_surgery_related_info: isSet(doc.active_surgeon) && isClinicVisit,
      covered_by_insurance: isSet(doc.covered_by_insurance),
    }),
    ...facts,
    doc_id: String(doc.worker),
    hospital_id: hospitalId,
  };
}

/**
 * Returns a new object; duration is empty when the page has no entry.
 */
export const withSlot = (booking: BookingObject, page: DayPage, selectedTime: SelectedTime): BookingObject => ({
  ...booking,
  date: page.listed,
  time: selectedTime.time,
  selectedTime,
  duration: page.entry?.slot_duration ?? "",
});
