/*
 * Measures the script loaded until Home shows, then adds the heaviest other screen and holds each
 * total to its limit; the marker must be installed before the app starts.
 */
import { expect, test } from "./support/fixtures";
import { heaviestScreenKb, markWhenShown, measureStart, SCRIPT_LIMITS_KB } from "./support/start";

test("Home, and any screen after it, show within the download budget", async ({ app, page }) => {
  await markWhenShown(page, "Clinic Consultation");
  await app.start({ as: "regular" });
  const { scriptKb } = await measureStart(page, app.origin);
  expect(scriptKb).toBeLessThanOrEqual(SCRIPT_LIMITS_KB.home);
  expect(scriptKb + heaviestScreenKb()).toBeLessThanOrEqual(SCRIPT_LIMITS_KB.anotherScreen);
});
