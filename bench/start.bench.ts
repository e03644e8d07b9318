import { test } from "../e2e/support/fixtures";
import { heaviestScreenKb, markWhenShown, measureStart, SCRIPT_LIMITS_KB } from "../e2e/support/start";
import { median, percentile, probe, record } from "./probe";

const STARTS = 31;

const timesOf = (starts: { ms: number }[]) => starts.map(({ ms }) => ms);
const middleHalf = (values: number[]) => [0.25, 0.75].map((share) => percentile(values, share).toFixed(2)).join(" to ");

test("start", async ({ app, page }) => {
  await markWhenShown(page, "Clinic Consultation");
  await markWhenShown(page, "A bare app");
  await app.start({ as: "regular" });
  await page.goto(`${app.origin}/bare.html`);
  await (await probe(page)).slowCpu();

  // In turns, so that a busy moment of the machine slows both alike.
  const helivaStarts = [];
  const bareStarts = [];
  for (let run = 0; run < STARTS; run++) {
    helivaStarts.push(await measureStart(page, app.origin));
    bareStarts.push(await measureStart(page, `${app.origin}/bare.html`));
  }
  const [heliva, bare] = [timesOf(helivaStarts), timesOf(bareStarts)];
  const ratios = heliva.map((ms, run) => ms / (bare[run] ?? NaN));
  const homeKb = helivaStarts[0]?.scriptKb ?? NaN;

  record("Script before Home, gzipped", {
    value: homeKb,
    limit: SCRIPT_LIMITS_KB.home,
    unit: "KB",
    detail: `bare app ${bareStarts[0]?.scriptKb} KB`,
  });
  record("Script before any other screen, at most", {
    value: homeKb + heaviestScreenKb(),
    limit: SCRIPT_LIMITS_KB.anotherScreen,
    unit: "KB",
  });
  record("Start to Home's tiles, CPU 4x slower", {
    value: median(ratios),
    limit: 1.35,
    unit: "x bare",
    detail: `${median(heliva).toFixed()} ms against ${median(bare).toFixed()} ms; middle half ${middleHalf(ratios)}`,
  });
});
