import { Refusal } from "@/api/core/failures";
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

export const fetchDay = (source: SlotSource, date: string) => fetchDays(source, `${date} 00:00:00`, 1, false);

export type InitialData = Awaited<ReturnType<typeof fetchInitialData>>;

/** Fails without the doctor's profile. Without slots it lists no days. */
export async function fetchInitialData(source: SlotSource) {
  const [slots, profile] = await Promise.all([
    fetchDays(source, deviceTimeNow(), FIRST_LOAD_DAYS, true).catch((): TimeSlotsResponse => ({})),
    getDoctorDetail(source.doctorId, source.token, source.sourceFrom),
  ]);
  const { doc } = profile;
  if (!doc) throw new Refusal(profile);
  return { hospitalId: source.hospitalId, profile: { ...profile, doc }, facts: slots.doc, pages: pagesOf(slots) };
}

/** Adds the reply for one day, unless the patient has moved on to another location meanwhile. */
export function withDay(data: InitialData, hospitalId: string, date: string, reply: TimeSlotsResponse): InitialData {
  if (data.hospitalId !== hospitalId) return data;
  const pages = data.pages.map((page) => (page.listed.date === date ? loadedPage(page.listed, reply) : page));
  return { ...data, facts: reply.doc ?? data.facts, pages };
}
