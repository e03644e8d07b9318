import type { Locator } from "@playwright/test";

import type { Sandbox } from "@sandbox/core/sandbox";

import type { App } from "./App";
import { doubleTap } from "./doubleTap";
import { expect, test } from "./fixtures";

/** A press that changes something on the server. */
interface Change {
  name: string;
  /** The request that makes the change: its method, and a part of its address. */
  request: `${"GET" | "POST" | "PUT" | "DELETE"} ${string}`;
  /** Starts the app and goes as far as the control, by the shortest way. */
  reach: (app: App, sandbox: Sandbox) => Promise<Locator>;
  /** Finds the control again, where a refusal has closed or covered it. */
  reachAgain?: (app: App) => Promise<Locator>;
  /** What shows once the change is made, and not before. */
  success: (app: App) => Locator;
}

const SLOW_MS = 900;
/** Long enough for a stray press to have sent its request. */
const AFTERMATH_MS = 400;

/** Each change is made once however it is tapped, on a fast and on a slow server, and a refusal never passes for it. */
export function testChanges(changes: Change[]) {
  for (const { name, request, reach, reachAgain, success } of changes) {
    const [method, match = ""] = request.split(" ");

    async function expectOneChange(app: App, sandbox: Sandbox, control: Locator) {
      const sent = () => sandbox.requestsTo(match).filter((received) => received.method === method).length;
      const before = sent();
      // Side by side, since the last tap may lead on from the screen that tells of the success.
      await Promise.all([doubleTap(control, 0, 250), expect(success(app).first()).toBeAttached()]);
      await app.page.waitForTimeout(AFTERMATH_MS);
      expect(sent() - before, request).toBe(1);
    }

    test(`${name}: a refusal is told, then hasty taps make one change`, async ({ app, page, sandbox }) => {
      const control = await reach(app, sandbox);
      const refusal = { match, method, mode: "refuse" as const, times: 1 };
      sandbox.faults = [refusal];
      await control.click();
      await expect.poll(() => refusal.times, "the request was refused").toBe(0);
      await expect(page.getByRole("alert").or(page.getByRole("alertdialog")).first()).toBeVisible();
      await expect(success(app).or(page.getByTestId("success-toast"))).toHaveCount(0, { timeout: 1 });

      await expectOneChange(app, sandbox, (await reachAgain?.(app)) ?? control);
    });

    test(`${name}: hasty taps make one change on a slow server`, async ({ app, sandbox }) => {
      const control = await reach(app, sandbox);
      sandbox.faults = [{ match, method, mode: "delay", ms: SLOW_MS }];
      await expectOneChange(app, sandbox, control);
    });
  }
}
