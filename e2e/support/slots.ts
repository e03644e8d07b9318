import { expect } from "@playwright/test";

import type { Doctor } from "@sandbox/directory/types";

import type { App } from "./App";

/** Opens the slots of a doctor's practice, as a push does: the calendar, or the classic screen for an insured user. */
export async function openSlots(app: App, doctor: Doctor, practice = 0) {
  await app.open("Booking", { docId: doctor.id, hospital_id: doctor.practices[practice]?.hospitalId });
  await expect(dayChips(app).first()).toBeVisible();
  await app.settled();
}

export const dayChips = (app: App) => app.page.getByRole("tablist", { name: "Days" }).getByRole("tab");

export const slotChips = (app: App, group: string | RegExp = / Slots$/) =>
  app.page.getByRole("group", { name: group }).getByRole("button");

/** Selects the day at this position of the strip. */
export async function pickDay(app: App, position: number) {
  const day = dayChips(app).nth(position);
  await day.click();
  await expect(day).toHaveAttribute("aria-selected", "true");
}

const PAGE_MARGIN = 16;

interface SlotChoice {
  /** The day's position in the strip. The second day is whole at any hour. */
  day?: number;
  /** Such as "Evening Slots". */
  group?: string;
  position?: number;
}

/** Presses a slot on either slot screen, which goes on to checkout. Gives the time as its chip shows it. */
export async function pickSlot(app: App, { day = 1, group, position = 0 }: SlotChoice = {}) {
  await pickDay(app, day);
  const slot = slotChips(app, group).nth(position);
  // Left to itself, a click scrolls sideways to a slot that is still sliding in.
  const section = app.page.getByRole("group", { name: / Slots$/ }).first();
  await expect
    .poll(async () => Math.abs((await section.boundingBox())?.x ?? Infinity))
    .toBeLessThanOrEqual(PAGE_MARGIN);
  await slot.evaluate((chip) => chip.scrollIntoView({ block: "center", inline: "nearest" }));
  const time = await slot.innerText();
  await slot.click();
  return time;
}
