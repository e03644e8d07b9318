import { setTimeout as sleep } from "node:timers/promises";

import type { Page, Request } from "@playwright/test";

const QUIET_MS = 150;
const PATIENCE_MS = 2000;

/**
 * A reply that lands between a press's down and up moves the control from under the pointer, and the press is lost.
 * Gives a function that waits until replies have stopped coming and have been drawn.
 */
export function watchStillness(page: Page) {
  const underWay = new Set<Request>();
  let lastActivity = 0;

  function note(request: Request, change: "add" | "delete") {
    if (request.url().includes("/_sandbox/")) return;
    underWay[change](request);
    lastActivity = Date.now();
  }

  page.on("request", (request) => note(request, "add"));
  page.on("requestfinished", (request) => note(request, "delete"));
  page.on("requestfailed", (request) => note(request, "delete"));

  return async function untilStill() {
    const deadline = Date.now() + PATIENCE_MS;
    do {
      await page.evaluate(() => new Promise((resolve) => requestIdleCallback(resolve, { timeout: 500 })));
      await sleep(20);
    } while ((underWay.size > 0 || Date.now() - lastActivity < QUIET_MS) && Date.now() < deadline);
    underWay.clear();
  };
}
