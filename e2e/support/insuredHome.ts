import type { App } from "./App";
import { doubleTap } from "./doubleTap";

/** From the insured home: the covered clinic tile, then a speciality of its sheet. */
export async function openCoveredDoctors(app: App, speciality: string) {
  await doubleTap(app.text("In-Clinic"), 250);
  await app.field("Search doctors, hospitals and medicines").fill(speciality.toLowerCase());
  await app.button(speciality).click();
}

export const planCard = (app: App, packageName: string) => app.page.getByRole("group", { name: packageName });
