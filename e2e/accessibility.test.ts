import { ALL_SCREENS } from "@test/screens/allScreens";
import { titleOf } from "@test/screens/screenCase";

import { expect, test } from "./support/fixtures";

// The smallest phone we care for.
test.use({ viewport: { width: 360, height: 640 } });

const SYSTEM_BARS = { top: 32, bottom: 24 };

/** The controls that a system bar covers and no scrolling could free. Runs in the page. */
function underSystemBars(controls: Element[], bars: typeof SYSTEM_BARS) {
  const scrolls = (node: Element | null): boolean =>
    node !== null && (/auto|scroll/.test(getComputedStyle(node).overflowY) || scrolls(node.parentElement));
  return controls.flatMap((control) => {
    // The simulated phone's notification tray belongs in the status bar.
    if (control.closest('[aria-label="System"]')) return [];
    const { top, height } = control.getBoundingClientRect();
    const middle = top + height / 2;
    const isCovered = middle > 0 && middle < innerHeight && (middle < bars.top || middle > innerHeight - bars.bottom);
    return isCovered && !scrolls(control) ? [control.ariaLabel ?? control.textContent] : [];
  });
}

for (const screen of ALL_SCREENS) {
  test(`${titleOf(screen)} is accessible`, async ({ app, page }) => {
    const browser = await page.context().newCDPSession(page);
    await browser.send("Emulation.setSafeAreaInsetsOverride", { insets: SYSTEM_BARS });
    await app.startFor(screen);
    await app.openScreen(screen);
    await (screen.byLabel ? expect(app.button(screen.shows)).toBeVisible() : app.see(screen.shows));
    await app.settled();
    await app.screenshot(`small-${titleOf(screen)}`);
    await app.expectAccessible();
    await expect.poll(() => page.getByRole("button").evaluateAll(underSystemBars, SYSTEM_BARS)).toEqual([]);
  });
}
