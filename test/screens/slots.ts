/*
 * Lists the slot-picking cases, which all open on one seeded doctor and name the same two loads,
 * so they differ in route, account and expected text.
 */
import { DOCTORS } from "@sandbox/directory/seed/namedDoctors";

import type { ScreenCase } from "./screenCase";

const { id, practices } = DOCTORS.threeClinics;
/**
 * With no first practice, hospital_id is undefined rather than a thrown error.
 */
const params = () => ({ docId: id, hospital_id: practices[0]?.hospitalId });
const loads = ["time_slots", "provider/profile"];

export const slotsScreens: ScreenCase[] = [
  { route: "AppointmentCalendar", params, shows: "Select a time", loads },
  { route: "Booking", as: "regular", params, shows: "Select a time", loads },
  { route: "Booking", variant: "insured", as: "insured", params, shows: "Change", loads },
  { route: "AppointmentBookingInsuredScreen", as: "regular", params, shows: "Change", loads },
];
