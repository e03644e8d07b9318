import { endOf, isUpcoming, type Appointment } from "../appointments/appointment";
import { DAY, daysFromToday, inPakistan, MINUTE } from "../core/time";
import type { Doctor, Practice } from "../directory/types";

const HORIZON_DAYS = 30;

/** A slot stops being offered well before it starts, so that nobody loses it on the way through checkout. */
const NOTICE = 60 * MINUTE;

/** Every start of the practice's weekly schedule from today on, earliest first. */
function* scheduledSlots({ bookable, schedule, slotMinutes }: Practice) {
  if (!bookable) return;
  const length = slotMinutes * MINUTE;
  const todaysShifts = schedule.shifts.map(({ from, to }) => ({
    from: daysFromToday(0, from),
    to: daysFromToday(0, to),
  }));

  for (let day = 0; day < HORIZON_DAYS; day++) {
    for (const shift of todaysShifts) {
      const [from, to] = [shift.from + day * DAY, shift.to + day * DAY];
      if (!schedule.weekdays.includes(inPakistan(from).day())) continue;
      for (let start = from; start + length <= to; start += length) yield start;
    }
  }
}

export const isScheduled = (practice: Practice, start: number) =>
  start > Date.now() && [...scheduledSlots(practice)].includes(start);

/** The appointments that keep a doctor busy during a slot, at whichever practice. */
export const clashesAt = (appointments: Appointment[], doctor: Doctor, practice: Practice, start: number) =>
  appointments.filter(
    (other) =>
      other.doctorId === doctor.id &&
      other.start < start + practice.slotMinutes * MINUTE &&
      start < endOf(other) &&
      isUpcoming(other),
  );

export function* openSlots(appointments: Appointment[], doctor: Doctor, practice: Practice) {
  const earliest = Date.now() + NOTICE;
  for (const start of scheduledSlots(practice)) {
    if (start >= earliest && clashesAt(appointments, doctor, practice, start).length === 0) yield start;
  }
}

export function nextFreeSlot(appointments: Appointment[], doctor: Doctor, practice: Practice): number | undefined {
  const [first] = openSlots(appointments, doctor, practice);
  return first;
}
