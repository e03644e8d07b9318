import type { Locator } from "@playwright/test";

/** Two taps on one spot, wherever the first leads. */
export async function doubleTap(target: Locator, apartMs: number) {
  await target.click({ trial: true });
  const { x = 0, y = 0, width = 0, height = 0 } = (await target.boundingBox()) ?? {};
  const page = target.page();
  await page.mouse.click(x + width / 2, y + height / 2);
  await page.waitForTimeout(apartMs);
  await page.mouse.click(x + width / 2, y + height / 2);
}
