import type { Locator } from "@playwright/test";

/**
 * Taps one spot, and again after each pause, wherever the first tap leads. Each tap tells its own time, so the pauses hold
 * on a busy machine too.
 */
export async function doubleTap(target: Locator, ...pausesMs: [number, ...number[]]) {
  await target.click({ trial: true });
  const { x = 0, y = 0, width = 0, height = 0 } = (await target.boundingBox()) ?? {};
  const page = target.page();
  const browser = await page.context().newCDPSession(page);
  const spot = { x: x + width / 2, y: y + height / 2, button: "left", clickCount: 1 } as const;
  const sent: Promise<unknown>[] = [];
  let timestamp = Date.now() / 1000;

  for (const pause of [0, ...pausesMs]) {
    if (pause > 0) await page.waitForTimeout(pause);
    timestamp += pause / 1000;
    for (const type of ["mousePressed", "mouseReleased"] as const)
      sent.push(browser.send("Input.dispatchMouseEvent", { ...spot, type, timestamp }));
  }
  await Promise.all(sent);
}
