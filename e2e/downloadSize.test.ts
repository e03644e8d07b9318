import { expect, test } from "./support/fixtures";
import { markWhenShown, measureStart, START_SCRIPT_LIMIT_KB } from "./support/start";

test("Home shows within the download budget", async ({ app, page }) => {
  await markWhenShown(page, "Clinic Consultation");
  await app.start({ as: "regular" });
  expect((await measureStart(page, app.origin)).scriptKb).toBeLessThanOrEqual(START_SCRIPT_LIMIT_KB);
});
