import type { App } from "./App";

/** Picks an option of a drop-down, whatever it holds now. */
export async function choose(app: App, dropDown: string, option: string) {
  await app.button(new RegExp(`^${dropDown}(,|$)`)).click();
  await app.page.getByRole("menuitem", { name: option }).click();
}

export async function enterBirthDate(app: App, day: string, month: string, year: string) {
  await app.field("Day").fill(day);
  await choose(app, "Month", month);
  await app.field("Year").fill(year);
}
