import { readdirSync, readFileSync } from "node:fs";
import { gzipSync } from "node:zlib";

import type { Page } from "@playwright/test";

export const SCRIPT_LIMITS_KB = { home: 680, anotherScreen: 900 };

const SCRIPTS = "dist/web/_expo/static/js/web";

const gzippedKb = (script: Buffer) => gzipSync(script).length / 1000;

/** The most script that a first screen beyond Home waits for: the common one, and the largest screen's own. */
export function heaviestScreenKb() {
  const sizes = (names: RegExp) =>
    readdirSync(SCRIPTS).flatMap((name) => (names.test(name) ? gzippedKb(readFileSync(`${SCRIPTS}/${name}`)) : []));
  // A screen's script is named after its component.
  return Math.round(Math.max(...sizes(/^__common.*js$/)) + Math.max(...sizes(/^[A-Z].*js$/)));
}

/** Makes every later load of the page mark the moment at which a text is first seen. */
export async function markWhenShown(page: Page, text: string) {
  await page.addInitScript((awaited) => {
    const holdsText = (element: Element | null) => element?.textContent?.replace(/\s/g, " ").includes(awaited);
    const isSeen = (element: Element) => element.checkVisibility({ opacityProperty: true, visibilityProperty: true });

    // The first question is cheap, and most frames end with it.
    const isShown = () =>
      holdsText(document.body) &&
      [...document.querySelectorAll("body :not(:has(*))")].some((leaf) => holdsText(leaf) && isSeen(leaf));

    function watch() {
      if (!isShown()) return void requestAnimationFrame(watch);
      performance.mark("shown");
      console.debug("shown");
    }
    watch();
  }, text);
}

/** Loads a page, and gives the time until the marked text showed and the gzipped script fetched by then. */
export async function measureStart(page: Page, url: string) {
  // Closing the page that is open must not count towards the start.
  await page.goto(new URL("/metadata.json", url).href);
  await page.waitForTimeout(500);
  // The page says when it is done: asking it would make it load the test's own tools in the midst of its start.
  await Promise.all([page.waitForEvent("console", (message) => message.text() === "shown"), page.goto(url)]);
  const { ms, scripts } = await page.evaluate(() => {
    const shownAt = performance.getEntriesByName("shown")[0]?.startTime ?? Infinity;
    const fetched = performance.getEntriesByType("resource").filter(({ startTime }) => startTime < shownAt);
    return { ms: shownAt, scripts: fetched.map(({ name }) => name).filter((name) => name.endsWith(".js")) };
  });
  const bodies = await Promise.all(scripts.map(async (url) => (await page.request.get(url)).body()));
  return { ms, scriptKb: Math.round(bodies.reduce((kb, body) => kb + gzippedKb(body), 0)) };
}
