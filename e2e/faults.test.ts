import type { Fault } from "@sandbox/core/faults";
import { ALL_SCREENS } from "@test/screens/allScreens";
import { titleOf } from "@test/screens/screenCase";

import type { App } from "./support/App";
import { expect, test } from "./support/fixtures";

const FAULTS = ["http-500", "refuse", "empty", "drop", "offline"] satisfies (Fault["mode"] | "offline")[];

/** Longer than the window in which offline requests gather behind one alert. */
const QUIET_MS = 700;

/** Closes connection alerts, as their reader would, until the screen has been free of them and of loaders for a while. */
async function comeToRest(app: App) {
  const alerts = app.page.getByRole("alertdialog");
  const busy = alerts.or(app.loaders);
  await expect(async () => {
    while ((await alerts.count()) > 0) await alerts.last().getByRole("button").last().click();
    await app.page.waitForTimeout(QUIET_MS);
    await expect(busy).toHaveCount(0, { timeout: 1 });
  }).toPass({ intervals: [0], timeout: 20_000 });
}

async function goBackToTabs(app: App) {
  const tabs = app.page.getByRole("navigation").getByRole("button").first();
  await expect(async () => {
    if (!(await tabs.isVisible())) await app.device({ back: true });
    await expect(tabs).toBeVisible({ timeout: 2000 });
  }).toPass({ timeout: 15_000 });
}

for (const screen of ALL_SCREENS.filter(({ loads }) => loads?.length)) {
  test(`${titleOf(screen)} outlives every fault`, async ({ app, page, sandbox }) => {
    test.slow();
    for (const mode of FAULTS) {
      await test.step(mode, async () => {
        if (mode !== "offline") sandbox.faults = (screen.loads ?? []).map((match) => ({ match, mode }));
        await app.startFor(screen);
        if (mode === "offline") await app.device({ offline: true });
        await app.openScreen(screen);
        await comeToRest(app);
        await app.screenshot(`fault-${titleOf(screen)}-${mode}`);

        await app.seeNo("This screen could not be shown.");
        await expect(page.getByTestId("success-toast")).toHaveCount(0, { timeout: 1 });
        await expect(app.text(/\w/).first()).toBeVisible();

        sandbox.faults = [];
        await app.device({ offline: false });
        await goBackToTabs(app);
        // A tab's screen never closes; it loads again when it is returned to.
        await app.open("Referral");
        await app.press("Go back");
        await app.openScreen(screen);
        await app.see(screen.shows);
      });
    }
  });
}
