import { test } from "../e2e/support/fixtures";
import { median, percentile, probe, record, rest } from "./probe";
import { ROADS } from "./roads";

/** Each time on a freshly started app, so that every press pays for what it loads and draws first. */
const WALKS = 3;

for (const [name, stepsOf] of Object.entries(ROADS)) {
  test(`presses along the ${name} road`, async ({ app, page, sandbox }) => {
    const { slowCpu } = await probe(page);
    const walks: ReturnType<typeof takePress>[][] = [];
    while (walks.length < WALKS) {
      await slowCpu(1);
      sandbox.reset();
      await app.start({ as: "regular" });
      await rest(app, 2000);
      await page.evaluate(timePresses);
      await slowCpu();

      const presses = [];
      for (const step of stepsOf(app)) {
        if (typeof step === "function") {
          await step();
          continue;
        }
        await step.first().hover();
        await rest(app, 500);
        await step.first().click();
        // Looking for loaders runs in the page too, so it must not begin while the press is being timed.
        await page.waitForTimeout(1200);
        await rest(app, 100);
        presses.push(await page.evaluate(takePress));
      }
      walks.push(presses);
    }

    const typical = (until: "paint" | "content") =>
      (walks[0] ?? []).map((_, step) => Math.round(median(walks.map((presses) => presses[step]?.[until] ?? NaN))));
    const [paints, contents] = [typical("paint"), typical("content")];
    const unit = "ms";
    record(`Press to paint, ${name}: 75th percentile`, {
      value: percentile(paints, 0.75),
      limit: 120,
      unit,
      detail: paints.join(" "),
    });
    record(`Press to paint, ${name}: slowest`, { value: Math.max(...paints), limit: 300, unit });
    record(`Press to content, ${name}: 75th percentile`, {
      value: percentile(contents, 0.75),
      unit,
      detail: contents.join(" "),
    });
  });
}

/** Runs in the page. The browser times a press up to the next paint, and leaves out those under 16 ms. */
function timePresses() {
  const note = ({ name, duration }: PerformanceEntry) =>
    /^(pointerdown|pointerup|click)$/.test(name) && performance.mark("paint", { detail: duration });
  const options = { type: "event", durationThreshold: 16 };
  new PerformanceObserver((list) => list.getEntries().forEach(note)).observe(options);
  addEventListener("click", ({ timeStamp }) => performance.mark("press", { startTime: timeStamp }), true);

  const loaders = () => document.querySelectorAll("[role=progressbar]:not([aria-valuenow])").length;
  let shown = loaders();
  new MutationObserver(() => {
    const before = shown;
    shown = loaders();
    if (shown < before) requestAnimationFrame(() => setTimeout(() => performance.mark("content")));
  }).observe(document.body, { childList: true, subtree: true });
}

/** Runs in the page. A press has its content once the last loader that it brought has gone. */
function takePress() {
  const marks = (name: string) =>
    performance.getEntriesByName(name).filter((entry) => entry instanceof PerformanceMark);
  const lastAt = (name: string) => marks(name).at(-1)?.startTime ?? 0;
  const paint = Math.max(16, ...marks("paint").map(({ detail }) => Number(detail)));
  const content = Math.max(paint, lastAt("content") - lastAt("press"));
  performance.clearMarks();
  return { paint, content };
}
