/*
 * Checks the slot calendar from the app's own getFutureSlots call through to the sandbox's reply.
 * slotsAt freezes the current time on a fixed Saturday and asks for five days, and each test
 * varies the hour, the doctor or the query. The expected days depend on both the doctor's schedule
 * and the notice that a slot needs.
 */
import { getFutureSlots } from "@/api/slots";
import { sandbox } from "@test/sandbox";

import { DOCTORS } from "../directory/seed/namedDoctors";
import type { Doctor } from "../directory/types";

const SATURDAY = "2027-01-02";

function slotsAt(time: string, doctor: Doctor, changes?: Partial<Parameters<typeof getFutureSlots>[0]>) {
  // The +05:00 offset makes the time Pakistan's wall clock, whatever zone the tests run in.
  jest.spyOn(Date, "now").mockReturnValue(Date.parse(`${SATURDAY}T${time}+05:00`));
  return getFutureSlots({
    doctorId: doctor.id,
    hospitalId: doctor.practices[0]?.hospitalId,
    startDate: `${SATURDAY} ${time}:00`,
    numberOfDays: 5,
    futureAvailableDays: true,
    ...changes,
  });
}

afterEach(() => jest.restoreAllMocks());

test("lists every day, and a day off points at the next listed day", async () => {
  const { available_slots = [], future_available_days = [] } = await slotsAt("18:45", DOCTORS.dayOffAndNights);

  expect(sandbox.requests.at(-1)?.url).toMatch(/&number_of_days=5&time_zone=null&$/);
  expect(available_slots.map(({ date }) => date.slice(-2))).toEqual(["02", "04", "05", "06"]);
  // At 18:45 the hour of notice rules out starts before 19:45, so 20:00 is the first one left.
  expect(available_slots[0]?.slots).toEqual({
    evening: ["20:00", "20:30"],
    night: ["21:00", "21:30", "22:00", "22:30", "23:00"],
  });
  expect(future_available_days[1]).toMatchObject({ date: "2027-01-03", next_available_date: "2027-01-04" });
  const dates = future_available_days.map(({ date }) => date);
  // A day's next available date must itself be listed, or the calendar would point at a day it
  // does not show.
  expect(dates).toEqual(expect.arrayContaining(future_available_days.map((day) => day.next_available_date)));
});

test("late in the day the calendar opens on the next day with slots", async () => {
  // At 21:00 the notice still leaves Saturday's starts from 22:00, but those are night slots and
  // do not open a calendar. Sunday is off, so it opens on Monday the 4th.
  const { available_slots, future_available_days } = await slotsAt("21:00", DOCTORS.dayOffAndNights);
  expect([future_available_days?.[0]?.date, available_slots?.[0]?.date]).toEqual(["2027-01-04", "2027-01-04"]);
});

// The day off is asked for without future days, since listing them would move the window on to
// Monday and return its slots.
test.each([
  ["a day off", DOCTORS.dayOffAndNights, { startDate: "2027-01-03", numberOfDays: 1, futureAvailableDays: false }],
  ["a doctor without hours", DOCTORS.noSlots, {}],
  ["a clinic that cannot be booked", DOCTORS.callOnly, {}],
])("%s has no slots", async (_, doctor, query) => {
  expect(await slotsAt("09:00", doctor, query)).toMatchObject({ available_slots: [], future_available_days: [] });
});
