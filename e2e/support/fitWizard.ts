import type { App } from "./App";

/** From the Fit tab of a user without a profile to "Your results", with the first answers at hand. */
export async function hurryToResults(app: App) {
  const next = () => app.button("Continue").click();

  await app.start({ as: "nameless" });
  await app.press("Fit");
  await app.field("Your name here").fill("Hamid");
  for (const answer of ["Male", "Feb", "ft", "kg", "Mostly sitting", "None of these"]) {
    await next();
    await app.text(answer).first().click();
  }
  await next();
}
