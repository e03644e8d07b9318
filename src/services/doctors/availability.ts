import type { NextAvailability } from "@/model/doctor";
import { isSet } from "@/model/flags";

import { getMomentCalendarDayOrDate } from "../dates/format";
import { convertToLocalTime, isRegionPakistan } from "../dates/zones";
import { SCHEDULE } from "../texts/labels";

export interface Availability {
  kind: "online" | "available" | "schedule" | "unknown";
  text: string;
}

const dayOf = (timestamp: string | undefined, today: number) =>
  timestamp ? getMomentCalendarDayOrDate(timestamp, today) : "";

/** "Available Today" by the server's calendar, as the redesigned cards show it. */
export const availableDayText = (record: NextAvailability, today: number) =>
  `Available ${dayOf(record.when_available_timestamp, today)}`.trim();

/** "Available Today" by the device's calendar; nothing when no day is free. */
export function localAvailableText({ when_available, when_available_timestamp }: NextAvailability, today: number) {
  if (!when_available) return undefined;
  const day =
    !isRegionPakistan() && when_available_timestamp && dayOf(convertToLocalTime(when_available_timestamp), today);
  return `Available ${day || when_available}`;
}

/** The availability line of a location on the classic doctor card and in the location picker. */
export function locationAvailability(place: NextAvailability, today: number): Availability {
  if (isSet(place.doc_online_available)) return { kind: "online", text: "Online" };
  const available = localAvailableText(place, today);
  if (available) return { kind: "available", text: available };
  return place.doc_schedule
    ? { kind: "schedule", text: place.doc_schedule }
    : { kind: "unknown", text: `${SCHEDULE}: N/A` };
}

/** The availability line of a similar or alternate doctor. */
export function doctorAvailability(doctor: NextAvailability, today: number): Availability {
  const line = locationAvailability({ ...doctor, doc_online_available: false }, today);
  return line.kind === "schedule" ? { ...line, text: `Schedule: ${line.text}` } : line;
}
