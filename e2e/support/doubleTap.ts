import type { Locator } from "@playwright/test";

/** Taps one spot, and again after each pause, wherever the first tap leads. */
export async function doubleTap(target: Locator, ...pausesMs: [number, ...number[]]) {
  await target.click({ trial: true });
  const { x = 0, y = 0, width = 0, height = 0 } = (await target.boundingBox()) ?? {};
  const page = target.page();
  for (const pause of [0, ...pausesMs]) {
    if (pause > 0) await page.waitForTimeout(pause);
    await page.mouse.click(x + width / 2, y + height / 2);
  }
}
