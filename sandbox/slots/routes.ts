/*
 * Answers two requests about a practice's free time: a calendar of slots, and the details for
 * booking the next free one. Both find the doctor and practice through practiceIn, take their
 * starts from the open slots and add bookingFacts. The calendar path groups the starts by day on
 * the caller's clock, then cuts the days to the requested window.
 */
import type { AppointmentInfoResponse } from "@/model/booking";
import type { TimeSlotsResponse } from "@/model/slots";

import type { Api } from "../core/api";
import type { Call } from "../core/call";
import { fail } from "../core/refusals";
import { clockInZone, DATE, DAY, inPakistan } from "../core/time";
import { findDoctor, findPractice, homeOf, hospitalOf, specialtyOf } from "../directory/doctors";
import { bookingFacts } from "./bookingFacts";
import { calendarOf, type CalendarDay } from "./calendar";
import { nextFreeSlot, openSlots } from "./openSlots";

/** The doctor and the practice that two fields of a request name. */
export function practiceIn(call: Call, doctorField = "doctor_id", hospitalField = "hospital_id") {
  const doctor = findDoctor(call.world.directory, call.required(doctorField));
  // The practice is looked up among this doctor's own, so an existing hospital where the doctor
  // does not practise also ends in the 404.
  const practice = doctor && findPractice(doctor, call.required(hospitalField));
  return doctor && practice ? { doctor, practice } : fail(404, "This doctor does not practise at this location.");
}

function clockIn(call: Call) {
  const zone = call.text("time_zone");
  // Without a time zone the calendar follows Pakistan's clock; a zone that cannot be resolved is
  // refused, not replaced.
  return zone ? (clockInZone(zone) ?? fail(422, "The time zone is not valid.")) : inPakistan;
}

/** A calendar opens on the first day that has more than night slots, as not every screen shows those. */
function fromOpeningDay(days: CalendarDay[]) {
  const opening = days.findIndex(({ slots }) => slots.morning ?? slots.afternoon ?? slots.evening);
  // When no day qualifies, findIndex gives -1, and a bare slice(-1) would keep just the last day.
  // Raising it to 0 keeps the whole calendar, so a doctor with night slots only is still shown.
  return days.slice(Math.max(opening, 0));
}

function timeSlots(call: Call): TimeSlotsResponse {
  const { doctor, practice } = practiceIn(call);
  // Drops a time that follows the date, so "2027-01-02 18:45:00" becomes "2027-01-02" and can be
  // compared as text with the listed dates.
  const startDate = call.required("start_date").slice(0, DATE.length);
  const listsDays = call.flag("show_future_available_days");

  const calendar = calendarOf(openSlots(call.world.appointments, doctor, practice), clockIn(call));
  const ahead = calendar.filter(({ listed }) => listed.date >= startDate);
  const days = listsDays ? fromOpeningDay(ahead) : ahead;
  const firstDate = (listsDays && days[0]?.listed.date) || startDate;
  // When future days are listed, the window counts from the opening day and not from the requested
  // one. The end is exclusive: 5 days from 2027-01-02 end at 2027-01-07, so the 6th is the last
  // day offered.
  const end = Date.parse(firstDate) + (call.number("number_of_days") ?? 7) * DAY;

  // Days off are left out of available_slots but stay in future_available_days, which the window
  // does not shorten.
  return {
    doc: bookingFacts(call, doctor, practice),
    available_slots: days
      .filter(({ listed, slots }) => Date.parse(listed.date) < end && Object.keys(slots).length > 0)
      .map(({ listed: { date, formatted_date }, slots }) => ({
        date,
        formatted_date,
        slots,
        slot_duration: String(practice.slotMinutes),
      })),
    future_available_days: listsDays ? days.map(({ listed }) => listed) : [],
  };
}

function nextAppointmentInfo(call: Call): AppointmentInfoResponse {
  call.account();
  const { doctor, practice } = practiceIn(call);
  const start = nextFreeSlot(call.world.appointments, doctor, practice);
  // With no free slot the reply still succeeds, with a null date and an empty time. The time is
  // Pakistan's, as this route reads no time zone.
  const time = start === undefined ? undefined : inPakistan(start);
  return {
    doc: {
      ...bookingFacts(call, doctor, practice),
      doc_locality: homeOf(doctor).locality,
      doc_city: homeOf(doctor).city,
      hospital_locality: hospitalOf(practice).locality,
      hospital_city: hospitalOf(practice).city,
      speciality: doctor.specialtyId,
      primarySpecialty: specialtyOf(doctor).name,
      date: time ? { date: time.format(DATE) } : null,
      time: time?.format("HH:mm:ss") ?? "",
      duration: String(practice.slotMinutes),
    },
  };
}

export function slotRoutes(api: Api) {
  api.get("api/v5/hv/user/time_slots", timeSlots);
  api.get("api/v4/user/getAppointmentInfoForBooking", nextAppointmentInfo);
}
