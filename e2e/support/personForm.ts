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

/** Opens the checkout's form for a new family member, and fills it in for Imran Khan. */
export async function enterNewMember(app: App) {
  await app.press("Family Member");
  await app.press("Add a new family member");
  await app.field("Full Name").fill("Imran Khan");
  await choose(app, "Relationship", "Brother");
  await enterBirthDate(app, "5", "March", "1994");
  await app.field("Phone no.").fill("03451234567");
  await app.page.getByRole("radio", { name: "Male", exact: true }).click();
}
