/*
 * Reports the steps of a booking to analytics: the screen view, the slots seen and the slot
 * chosen. The screen view and the choice are sent straight away, while the report of the slots
 * waits for a check on the care doctors. Both slot events share the same doctor and hospital
 * fields, so that they can be compared.
 */
import { requestHomeScreenData } from "@/api/home";
import type { BookingObject } from "@/model/booking";
import { isSameId } from "@/model/flags";
import { isInsured } from "@/model/user";
import { AnalyticsManager } from "@/services/analytics/AnalyticsManager";
import { AnalyticsService } from "@/services/analytics/AnalyticsService";
import { ScreenViewCategories } from "@/services/analytics/eventTypes";
import { WebEngageEventNames } from "@/services/analytics/WebEngageEventNames";
import { DEFAULT_CITY } from "@/services/constants";
import { getDesiredFormattedDate } from "@/services/dates/format";
import { readDate } from "@/services/dates/readDate";
import { formatInPakistanTime } from "@/services/dates/zones";
import { doctorAttributes, doctorOf, logViewedDoctorProfile } from "@/services/doctors/profileView";
import { currentUser } from "@/state/store";

import type { BookingParams } from "../params";
import type { DayPage } from "./dayPages";
import { slotOf } from "./dayParts";

/**
 * Missing or non-numeric text becomes 0 instead of NaN, and "12" becomes 12.
 */
const integer = (text: string | undefined) => Number.parseInt(text ?? "", 10) || 0;

const practiceFields = (booking: BookingObject) => ({
  ...doctorAttributes(doctorOf(booking, booking.hospital_city)),
  "Hospital ID": integer(booking.hospital_id),
  "Practice location": booking.hospital_name,
});

export function logBookingScreenView({ bookingObj, source }: BookingParams) {
  if (!bookingObj) return;
  AnalyticsService.logScreenView("Appointment Booking Screen", ScreenViewCategories.LANDING.CALENDAR, {
    source_of_action: source,
    profile_id: bookingObj.doc_id,
    profile_name: bookingObj.doc_name,
    hospital_id: bookingObj.hospital_id,
    hospital_name: bookingObj.hospital_name,
  });
}

/**
 * For a booking begun without the doctor's profile screen, whose profile view would otherwise go
 * unreported. It takes the doctor's own city, where practiceFields takes the hospital's.
 */
const logSkippedProfileView = (booking: BookingObject) =>
  logViewedDoctorProfile({ ...doctorOf(booking, booking.doc_city), consultation_fee: booking.fee, book: 1 });

/**
 * Answers false without a request for an insured patient, and also if the home data fails to load,
 * so analytics never stops on that failure.
 */
async function isHelivaCareExistForSpecialty(specialtyId: string | undefined) {
  const user = currentUser();
  if (isInsured(user)) return false;
  const home = await requestHomeScreenData(DEFAULT_CITY, user.token).catch(() => undefined);
  const specialties = home?.heliva_care?.available_specialties;
  return specialties?.some(({ id }) => isSameId(id, specialtyId)) ?? false;
}

/** After a first load that listed days. */
export async function logSlotsViewed({ bookingObj, skipDoctorDetailScreen }: BookingParams, pages: DayPage[]) {
  if (bookingObj && skipDoctorDetailScreen) logSkippedProfileView(bookingObj);
  const hasCareDoctors = await isHelivaCareExistForSpecialty(bookingObj?.speciality);
  // Days that have not been loaded have no entry and are passed over; the time comes from the
  // first loaded day.
  const earliest = slotOf(pages.find(({ entry }) => entry)?.entry);

  AnalyticsManager.logWebEngageEvent(
    WebEngageEventNames.VIEWED_APPOINTMENT_SLOTS,
    bookingObj && {
      ...practiceFields(bookingObj),
      "Earliest available date": getDesiredFormattedDate(pages[0]?.listed.next_available_date, "", "MMM DD"),
      "Earliest available time": getDesiredFormattedDate(earliest?.time, "HH:mm", "h:mm A"),
      "heliva care doctors available": hasCareDoctors,
    },
  );
}

/**
 * Takes the date apart from the booking because the time alone names no moment.
 */
export function logSlotSelected(booking: BookingObject, date: string) {
  // Date and time are read together as one moment and then written in Pakistan time, so a phone in
  // another zone still reports the clinic's clock. For a phone in Karachi the two are the same.
  const start = readDate(`${date} ${booking.time}`);
  AnalyticsManager.logWebEngageEvent(WebEngageEventNames.SELECTED_APPOINTMENT_SLOT_WEBENGAGE, {
    ...practiceFields(booking),
    "Appointment datetime": start.toJSON(),
    "Appointment date": formatInPakistanTime(start, "MMM DD"),
    "Appointment time slot": formatInPakistanTime(start, "h:mm A"),
  });
}
