/*
 * Builds two forms of the same booking for tests: the state of the booking slice and a partial
 * booking object. Both take the slot and the shared fields from one helper, so for an unchanged
 * world they agree on hospital, fees and time.
 */
import dayjs from "dayjs";

import type { BookingObject } from "@/model/booking";
import type { BookingState } from "@/state/slices/booking";
import { fullName, hospitalOf, isOnline, payableFee } from "@sandbox/directory/doctors";
import type { Doctor } from "@sandbox/directory/types";
import { grouped } from "@sandbox/payments/money";
import { nextFreeSlot } from "@sandbox/slots/openSlots";
import type { World } from "@sandbox/world";

// What the slot screens hand to the checkout, for a doctor's next free slot at their first practice.

function nextVisit(world: World, doctor: Doctor) {
  const [practice] = doctor.practices;
  // A doctor without a practice gives undefined here and ends in the same error as one without a
  // free slot.
  const start = practice && nextFreeSlot(world.appointments, doctor, practice);
  if (!practice || !start) throw new Error(`${doctor.name} has no free slot.`);
  const clock = dayjs(start);
  // Spread into both results, so these names and text formats have to suit both types.
  const facts = {
    hospital_id: String(practice.hospitalId),
    fee: grouped(practice.fee),
    app_payable_fee: grouped(payableFee(practice)),
  };
  // A start at half past three in the afternoon gives "15:30". chosenSlot keeps that, while
  // bookingObject adds seconds to make "15:30:00".
  return { practice, facts, day: clock.format("YYYY-MM-DD"), time: clock.format("HH:mm") };
}

export function chosenSlot(world: World, doctor: Doctor): BookingState {
  const { practice, facts, day, time } = nextVisit(world, doctor);
  const online = isOnline(practice);
  // One fact in three notations: "VC" or "OPD", "1" or "0", and a boolean.
  return {
    booking_type: online ? "VC" : "OPD",
    bookingInfo: {
      doctor: { worker: String(doctor.id), doc_name: fullName(doctor), active_surgeon: doctor.surgeon ? "1" : "0" },
      hospital: {
        ...facts,
        subs_name: hospitalOf(practice).name,
        is_vc: online ? "1" : "0",
        video_consultation: online,
      },
      slot: { day, slot: time, duration: practice.slotMinutes },
      booked_appointment_details: null,
    },
  };
}

export function bookingObject(world: World, doctor: Doctor): Partial<BookingObject> {
  const { practice, facts, day, time } = nextVisit(world, doctor);
  // Prepayment becomes two flags: "none" gives "0" and "0", "required" gives "1" and "1", and any
  // other value means allowed but not required.
  return {
    ...facts,
    doc_id: String(doctor.id),
    doc_name: fullName(doctor),
    hospital_name: hospitalOf(practice).name,
    video_consultation: isOnline(practice) ? "1" : "0",
    prepayment_allowed: practice.prepayment === "none" ? "0" : "1",
    prepayment_required: practice.prepayment === "required" ? "1" : "0",
    date: { date: day },
    time: `${time}:00`,
    duration: practice.slotMinutes,
  };
}
