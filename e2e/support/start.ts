import { gzipSync } from "node:zlib";

import type { Page } from "@playwright/test";

export const START_SCRIPT_LIMIT_KB = 800;

/** Makes every later load of the page mark the moment at which a text is first drawn. */
export async function markWhenShown(page: Page, text: string) {
  await page.addInitScript((awaited) => {
    const watch = () =>
      document.body?.textContent?.replace(/\s/g, " ").includes(awaited)
        ? performance.mark("shown")
        : requestAnimationFrame(watch);
    watch();
  }, text);
}

/** Loads a page, and gives the time until the marked text showed and the gzipped script fetched by then. */
export async function measureStart(page: Page, url: string) {
  // Closing the page that is open must not count towards the start.
  await page.goto(new URL("/metadata.json", url).href);
  await page.waitForTimeout(500);
  await page.goto(url);
  await page.waitForFunction(() => performance.getEntriesByName("shown").length > 0, null, { polling: 200 });
  const { ms, scripts } = await page.evaluate(() => {
    const shownAt = performance.getEntriesByName("shown")[0]?.startTime ?? Infinity;
    const fetched = performance.getEntriesByType("resource").filter(({ startTime }) => startTime < shownAt);
    return { ms: shownAt, scripts: fetched.map(({ name }) => name).filter((name) => name.endsWith(".js")) };
  });
  const bodies = await Promise.all(scripts.map(async (url) => (await page.request.get(url)).body()));
  return { ms, scriptKb: Math.round(bodies.reduce((bytes, body) => bytes + gzipSync(body).length, 0) / 1000) };
}
