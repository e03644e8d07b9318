/*
 * Compares the start of the app with that of a bare app, and checks how much script each start
 * needs. Both pages are opened once at full speed, then started in turn on a slowed processor. The
 * times are compared pair by pair, while the script sizes come from the first pair and a figure
 * for the heaviest other screen.
 */
import { test } from "../e2e/support/fixtures";
import { heaviestScreenKb, markWhenShown, measureStart, SCRIPT_LIMITS_KB } from "../e2e/support/start";
import { median, percentile, probe, record } from "./probe";

/**
 * Odd, so that the median is the sixteenth of 31 sorted values.
 */
const STARTS = 31;

/**
 * Shows the spread around the median: the eighth and the twenty-fourth of 31 values.
 */
const middleHalf = (values: number[]) => [0.25, 0.75].map((share) => percentile(values, share).toFixed(2)).join(" to ");

test("start", async ({ app, page }) => {
  await markWhenShown(page, "Clinic Consultation");
  await markWhenShown(page, "A bare app");
  await app.start({ as: "regular" });
  await page.goto(`${app.origin}/bare.html`);
  await (await probe(page)).slowCpu();

  // In turns, so that a busy moment of the machine slows both alike.
  const startEach = async () => ({
    heliva: await measureStart(page, app.origin),
    bare: await measureStart(page, `${app.origin}/bare.html`),
  });
  const starts = [await startEach()];
  while (starts.length < STARTS) starts.push(await startEach());

  const homeKb = starts[0]?.heliva.scriptKb ?? NaN;
  record("Script before Home, gzipped", {
    value: homeKb,
    limit: SCRIPT_LIMITS_KB.home,
    unit: "KB",
    detail: `bare app ${starts[0]?.bare.scriptKb} KB`,
  });
  // The worst case for a first visit to another screen: what Home needed plus the heaviest
  // screen's own script.
  record("Script before any other screen, at most", {
    value: homeKb + heaviestScreenKb(),
    limit: SCRIPT_LIMITS_KB.anotherScreen,
    unit: "KB",
  });

  // The ratio is taken within a pair before the median, so it need not equal the ratio of the two
  // medians shown in the detail.
  const ratios = starts.map(({ heliva, bare }) => heliva.ms / bare.ms);
  const homeMs = median(starts.map(({ heliva }) => heliva.ms));
  const bareMs = median(starts.map(({ bare }) => bare.ms));
  record("Start to Home's tiles, CPU 4x slower", {
    value: median(ratios),
    limit: 1.4,
    unit: "x a bare app",
    detail: `${homeMs.toFixed()} ms against ${bareMs.toFixed()} ms; middle half ${middleHalf(ratios)}`,
  });
});
