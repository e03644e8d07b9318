import type { DoctorRecord, PracticeLocationRecord } from "./doctor";
import { isSet } from "./flags";

type Place = PracticeLocationRecord;
type Doctor = Pick<DoctorRecord, "bookable_hospitals"> | null | undefined;

export const isOnlineLocation = (place: Place) => isSet(place.video_consultation);

/** Not simply the opposite of online: a record that says neither is neither. */
export const isClinicLocation = (place: Place) => String(place.video_consultation) === "0";

/** Whether a doctor's card lists the location. */
export const isOffered = (place: Place) => Boolean(place.is_bookable) && place.is_bookable !== "0";

/** Where this is false, the classic cards offer a call instead. */
export const canBookInApp = (place: Place) => isSet(place.has_active_subs) && isSet(place.allow_online_booking);

export const videoLocationsOf = (doctor: Doctor) => (doctor?.bookable_hospitals ?? []).filter(isOnlineLocation);

/** What the profile's bottom bar can book. */
export function bookingChoicesOf(doctor: Doctor) {
  const open = (doctor?.bookable_hospitals ?? []).filter((place) => isSet(place.allow_online_booking));
  return { clinics: open.filter(isClinicLocation), online: open.find(isOnlineLocation) };
}

export const locationTitle = (place: Place) =>
  isOnlineLocation(place) ? "Online Consultation" : (place.subs_name ?? "");

/** "Gulberg, Lahore"; empty for anything but a clinic. */
export function locationAddress(place: Place) {
  if (!isClinicLocation(place)) return "";
  return place.locality ? [place.locality, place.city].filter(Boolean).join(", ") : (place.subs_name ?? "");
}

/** Empty for an online practice. */
export const shownLocality = (place: Place) => (isOnlineLocation(place) ? "" : (place.locality ?? ""));

/** "Canal Grove Clinic (Garden Town)". */
export function nameWithLocality(place: Place) {
  const locality = shownLocality(place);
  return `${place.subs_name ?? ""}${locality && ` (${locality})`}`;
}
