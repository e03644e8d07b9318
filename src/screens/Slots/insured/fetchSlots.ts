/*
 * Loads a doctor's profile and free days, and merges later replies for single days into them. The
 * first load asks for several days at once; a day beyond those is fetched alone and put in its
 * place by withDay. The location's id travels with the data, so that a late reply can be matched
 * against the location on show.
 */
import type { Token } from "@/api/core/headers";
import { getDoctorDetail } from "@/api/doctors";
import { getFutureSlots } from "@/api/slots";
import type { ServerId } from "@/model/flags";
import type { TimeSlotsResponse } from "@/model/slots";

import { deviceTimeNow, slotTimeZone } from "../deviceClock";
import { FIRST_LOAD_DAYS, loadedPage, pagesOf } from "./dayPages";

export interface SlotSource {
  doctorId: ServerId;
  hospitalId: string;
  token: Token;
  sourceFrom?: string;
  isReschedule?: boolean;
  appointmentId?: ServerId;
}

const fetchDays = (source: SlotSource, startDate: string, numberOfDays: number, futureAvailableDays: boolean) =>
  getFutureSlots({ ...source, startDate, numberOfDays, futureAvailableDays, timeZone: slotTimeZone() });

/**
 * Starts at midnight, so the request covers the whole day, and does not ask again for the list of
 * future days.
 */
export const fetchDay = (source: SlotSource, date: string) => fetchDays(source, `${date} 00:00:00`, 1, false);

export type InitialData = Awaited<ReturnType<typeof fetchInitialData>>;

/**
 * A class of its own, so that the caller can tell a missing profile from a failed request with
 * instanceof.
 */
export class UnknownDoctor extends Error {}

export async function fetchInitialData(source: SlotSource) {
  // Started before the profile is awaited, so that both requests run side by side.
  const days = fetchDays(source, deviceTimeNow(), FIRST_LOAD_DAYS, true);
  // The profile's failure comes first: an unknown doctor has no slots either.
  const [profile] = await Promise.all([
    getDoctorDetail(source.doctorId, source.token, source.sourceFrom),
    days.catch(() => undefined),
  ]);
  const { doc } = profile;
  if (!doc) throw new UnknownDoctor();
  // The catch above only kept a slot failure from ending Promise.all early; awaiting the same
  // promise again throws it here.
  const slots = await days;
  return { hospitalId: source.hospitalId, profile: { ...profile, doc }, facts: slots.doc, pages: pagesOf(slots) };
}

/** The days anew, with the one on show, which the first load may not reach. */
export async function fetchAround(source: SlotSource, shownDate: string | undefined): Promise<InitialData> {
  const data = await fetchInitialData(source);
  // Set only if the day is listed but came without an entry, so a day already loaded costs no
  // second request.
  const shown = data.pages.find(({ listed, entry }) => !entry && listed.date === shownDate)?.listed;
  // If this extra request fails, the other days are still returned and this one stays without an
  // entry.
  const reply = shown && (await fetchDay(source, shown.date).catch(() => undefined));
  return reply ? withDay(data, source.hospitalId, shown.date, reply) : data;
}

/** Adds the reply for one day, unless the patient has moved on to another location meanwhile. */
export function withDay(data: InitialData, hospitalId: string, date: string, reply: TimeSlotsResponse): InitialData {
  if (data.hospitalId !== hospitalId) return data;
  const pages = data.pages.map((page) => (page.listed.date === date ? loadedPage(page.listed, reply) : page));
  return { ...data, facts: reply.doc ?? data.facts, pages };
}
