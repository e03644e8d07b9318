import type { Page } from "@playwright/test";

import type { Fault } from "@sandbox/core/faults";
import { ALL_SCREENS } from "@test/screens/allScreens";
import { titleOf } from "@test/screens/screenCase";

import type { App } from "./support/App";
import { expect, test } from "./support/fixtures";

const FAULTS = ["http-500", "refuse", "empty", "drop", "offline"] satisfies (Fault["mode"] | "offline")[];
const PLENTY = 1000;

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

/** Closes every screen, and covers Home for a moment: a tab's screen loads again only when it is returned to. */
async function startOver(app: App) {
  const home = app.page.getByRole("navigation").getByRole("button", { name: "Home", pressed: true });
  await app.open("BottomTabs");
  await expect(async () => {
    if (!(await home.isVisible())) await app.device({ back: true });
    await expect(home).toBeVisible({ timeout: 1000 });
  }).toPass({ timeout: 15_000 });
  await app.open("Onboarding");
  await app.see("Next");
}

/** Gives a function that says whether a toast, an alert or a failure view has shown since. */
async function watchForNotices(page: Page) {
  const watch = await page.evaluateHandle(() => {
    const seen = { notice: false };
    const look = () => (seen.notice ||= document.querySelector("[role=alert], [role=alertdialog]") !== null);
    new MutationObserver(look).observe(document.body, { childList: true, subtree: true });
    return seen;
  });
  return () => watch.evaluate(({ notice }) => notice);
}

for (const screen of ALL_SCREENS.filter(({ loads }) => loads?.length)) {
  test(`${titleOf(screen)} outlives every fault`, async ({ app, page, sandbox }) => {
    test.slow();
    await app.startFor(screen);

    async function reopen() {
      await app.open("BottomTabs");
      await app.openScreen(screen);
    }

    for (const mode of FAULTS) {
      await test.step(mode, async () => {
        await startOver(app);
        await expect(page.getByTestId("error-toast")).toHaveCount(0);
        const faults = mode === "offline" ? [] : (screen.loads ?? []).map((match) => ({ match, mode, times: PLENTY }));
        sandbox.faults = faults;
        if (mode === "offline") await app.device({ offline: true });
        const wasTold = await watchForNotices(page);

        await reopen();
        if (mode !== "offline") {
          await expect.poll(() => faults.some(({ times }) => times < PLENTY), "the fault was met").toBe(true);
        }
        await comeToRest(app);
        await app.screenshot(`fault-${titleOf(screen)}-${mode}`);

        await app.seeNo("This screen could not be shown.");
        await expect(page.getByTestId("success-toast")).toHaveCount(0, { timeout: 1 });
        const keptItsContent = (await app.text(screen.shows).count()) > 0;
        expect(keptItsContent || (await wasTold()), "it tells of the failure, or keeps what it had").toBe(true);
        sandbox.faults = [];
      });
    }

    await app.device({ offline: false });
    await startOver(app);
    await reopen();
    await app.see(screen.shows);
  });
}
