import type { App } from "./App";

/** From the insured home: the covered clinic tile, then a speciality of its sheet. */
export async function openCoveredDoctors(app: App, speciality: string) {
  await app.press("In-Clinic");
  await app.field("Search doctors, hospitals and medicines").fill(speciality.toLowerCase());
  await app.button(speciality).click();
}

export const planCard = (app: App, packageName: string) => app.page.getByRole("group", { name: packageName });
