import type { SelectedTime } from "@/model/booking";
import type { DayPart, SlotDay } from "@/model/slots";

const DAY_PARTS: DayPart[] = ["morning", "afternoon", "evening", "night"];

/** The parts of a day that have slots, in the order shown. */
export const dayPartsOf = (day: SlotDay | undefined) =>
  DAY_PARTS.map((key) => ({ key, times: day?.slots?.[key] ?? [] })).filter(({ times }) => times.length > 0);

/** The day's slot at that time, if it is still free, or its first. */
export function slotOf(day: SlotDay | undefined, wantedTime?: string): SelectedTime | undefined {
  const slots = dayPartsOf(day).flatMap(({ key, times }) => times.map((time, index) => ({ index, key, time })));
  return wantedTime === undefined ? slots[0] : slots.find(({ time }) => time === wantedTime);
}
