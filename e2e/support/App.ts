import { AxeBuilder } from "@axe-core/playwright";
import { expect, type Page } from "@playwright/test";

import type { RootStackParams } from "@/navigation/routeParams";
import { seededAccount, type AccountName } from "@sandbox/accounts/seed";
import { openSession } from "@sandbox/auth/routes";
import type { Sandbox } from "@sandbox/core/sandbox";
import { fitSession } from "@sandbox/fitness/authRoutes";
import type { EarlierState, ScreenCase } from "@test/screens/screenCase";

import { fillStorage } from "./phoneStorage";
import { watchStillness } from "./stillness";

interface StartOptions {
  /** Starts signed in to this account. */
  as?: AccountName;
  /** Starts from this link. */
  link?: string;
  state?: EarlierState;
  storage?: Record<string, unknown>;
}

type Text = string | RegExp;

/** The app in the browser, driven as a person would. Covered screens stay in the page, so only what shows is found. */
export class App {
  private readonly untilStill: () => Promise<void>;

  constructor(
    readonly page: Page,
    private readonly sandbox: Sandbox,
    readonly origin: string,
  ) {
    const untilStill = watchStillness(page);
    // A test that slows the server down means to act while a reply is awaited.
    const isSlowedDown = () => sandbox.faults.some(({ mode }) => mode === "delay");
    this.untilStill = async () => (isSlowedDown() ? undefined : untilStill());
  }

  /** Starts as on a phone that has seen the onboarding. Without a link, it waits for the tabs. */
  async start({ as, link = "", state, storage }: StartOptions = {}) {
    const user = as ? openSession(seededAccount(this.sandbox.world.accounts, as)) : {};
    const slices = Object.entries({ user: { user }, ...state }).map(([name, slice]) => [name, JSON.stringify(slice)]);
    await fillStorage(this.page, this.origin, {
      onboarding_seen_v1: true,
      "@fit_tour_seen_fit-dashboard-v1": true,
      "persist:root": Object.fromEntries(slices),
      ...(as && { "auth-storage": { state: fitSession(this.sandbox.world, as), version: 0 } }),
      ...storage,
    });
    await this.page.goto(`${this.origin}/${link}`);
    if (!link) await this.see("Bookings");
    await this.untilStill();
  }

  /** Sends a command to the phone: a push, a link, the back key, going offline, a permission's answer. */
  async device(command: object) {
    await expect(await this.page.request.post(`${this.origin}/_sandbox/device`, { data: command })).toBeOK();
  }

  open<Route extends keyof RootStackParams>(route: Route, params?: RootStackParams[Route]) {
    return this.device({ route, params });
  }

  startFor({ as, state }: ScreenCase) {
    return this.start({ as, state: state?.(this.sandbox.world, this.origin) });
  }

  openScreen({ route, params }: ScreenCase) {
    return this.open(route, params?.(this.sandbox.world, this.origin));
  }

  text(text: Text) {
    const uncovered = this.page.locator(':not([aria-hidden="true"], [aria-hidden="true"] *, [inert] *)');
    return this.page.getByText(text, { exact: true }).and(uncovered).filter({ visible: true });
  }

  button(name: Text) {
    return this.page.getByRole("button", { name, exact: true });
  }

  field(name: Text) {
    return this.page.getByRole("textbox", { name, exact: true });
  }

  /** Presses the first thing that shows this text. */
  async press(text: Text) {
    const target = this.text(text).first();
    // Reaching it may scroll a list, which may load its next page.
    await target.hover();
    await this.untilStill();
    await target.click();
  }

  async see(...texts: Text[]) {
    for (const text of texts) await expect(this.text(text).first()).toBeVisible();
  }

  async seeNo(...texts: Text[]) {
    for (const text of texts) await expect(this.text(text)).toHaveCount(0);
  }

  /** Spinners and skeletons. A bar that shows a step, like the onboarding's, is none. */
  get loaders() {
    return this.page.getByRole("progressbar").and(this.page.locator(":not([aria-valuenow])"));
  }

  async settled() {
    await expect(this.loaders).toHaveCount(0);
  }

  /** Nothing serious or critical by axe's rules, touch areas included. The palette is given, so its contrast is left aside. */
  async expectAccessible() {
    const axe = new AxeBuilder({ page: this.page }).options({
      rules: { "color-contrast": { enabled: false }, "target-size": { enabled: true } },
    });
    // A control that books or submits can't be reached until it can have been seen. On a busy machine one look takes seconds.
    await expect(async () => {
      const { violations } = await axe.analyze();
      const serious = violations.filter(({ impact }) => impact === "serious" || impact === "critical");
      expect(serious.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html.slice(0, 200)}`))).toEqual([]);
    }).toPass({ timeout: 30_000 });
  }

  async scrollBy(distance: number) {
    await this.page.mouse.move(195, 500);
    await this.page.mouse.wheel(0, distance);
  }

  /** Scrolls a virtualised list down until a row is drawn, loading pages on the way. */
  async scrollTo(text: Text) {
    await expect(async () => {
      if ((await this.text(text).count()) === 0) await this.scrollBy(500);
      await this.text(text).first().scrollIntoViewIfNeeded({ timeout: 300 });
    }).toPass({ intervals: [50], timeout: 45_000 });
  }

  /** Saves a picture of the screen, when SCREENSHOTS names a folder. */
  async screenshot(name: string) {
    if (!process.env.SCREENSHOTS) return;
    await this.page.waitForTimeout(700);
    await this.page.screenshot({ path: `${process.env.SCREENSHOTS}/${name}.png` });
  }
}
