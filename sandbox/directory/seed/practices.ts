/*
 * Gives the seed its opening hours and two builders for practices. Both start from defaults and
 * let the caller's changes win, and the online builder goes through the clinic one.
 */
import type { Hospital, Practice, WeeklySchedule } from "../types";
import { ONLINE_CLINIC } from "./hospitals";

const EVERY_DAY = [0, 1, 2, 3, 4, 5, 6];

const hours = (weekdays: number[], ...spans: [from: string, to: string][]): WeeklySchedule => ({
  weekdays,
  shifts: spans.map(([from, to]) => ({ from, to })),
});

/**
 * Practices hold these objects by reference, and structuredClone keeps such sharing within one
 * directory. To change a single practice, give it a new schedule instead of editing the old one.
 */
export const SCHEDULES = {
  daily: hours(EVERY_DAY, ["10:00", "14:00"], ["17:00", "20:00"]),
  mornings: hours([1, 2, 3, 4, 5, 6], ["09:00", "13:00"]),
  evenings: hours([1, 2, 3, 4, 5], ["17:00", "21:00"]),
  alternateDays: hours([1, 3, 5], ["14:00", "18:00"]),
  weekends: hours([0, 6], ["11:00", "16:00"]),
  lateExceptSunday: hours([1, 2, 3, 4, 5, 6], ["18:00", "23:30"]),
  allDay: hours(EVERY_DAY, ["08:00", "23:30"]),
  none: hours([]),
};

export const clinicPractice = (hospital: Hospital, fee: number, changes?: Partial<Practice>): Practice => ({
  hospitalId: hospital.id,
  bookable: true,
  fee,
  discountPercent: 0,
  prepayment: "optional",
  cover: "none",
  schedule: SCHEDULES.daily,
  slotMinutes: 30,
  ...changes,
});

/**
 * Prepayment is required unless the changes say otherwise.
 */
export const onlinePractice = (fee: number, changes?: Partial<Practice>) =>
  clinicPractice(ONLINE_CLINIC, fee, { prepayment: "required", ...changes });
