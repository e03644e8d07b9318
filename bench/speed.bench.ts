/*
 * Measures the app's speed in four tests: start-up against a bare app, the delay of each press
 * while booking, the cost of adding pages to a long list, and heap growth over repeated rounds.
 * Each test drives the app through the shared fixtures, reads figures from the browser, and hands
 * them to record, which attaches them to the test. Start-up and presses run with the processor
 * slowed down, and that slowdown is applied only after the app has first been opened at full
 * speed.
 */
import { fullName } from "@sandbox/directory/doctors";
import { DOCTORS } from "@sandbox/directory/seed/namedDoctors";
import { growSpecialty } from "@sandbox/directory/seed/seedDirectory";
import { DERMATOLOGISTS } from "@test/screens/doctorListing";

import type { App } from "../e2e/support/App";
import { expect, test } from "../e2e/support/fixtures";
import { dayChips, slotChips } from "../e2e/support/slots";
import { markWhenShown, measureStart, START_SCRIPT_LIMIT_KB } from "../e2e/support/start";
import { percentile, probe, record } from "./probe";

/**
 * The record names below say "4x", so they have to change with this number.
 */
const SLOWDOWN = 4;
const DOCTOR = fullName(DOCTORS.oneClinic);

/** Lets a screen finish loading and moving, as a person would before the next press. */
async function rest(app: App, ms = 600) {
  await app.settled();
  await app.page.waitForTimeout(ms);
}

/**
 * An odd number, so the median is a real middle value: of 21 sorted times it is the eleventh.
 */
const STARTS = 21;

const timesOf = (starts: { ms: number }[]) => starts.map(({ ms }) => ms);
const median = (values: number[]) => percentile(values, 0.5);
/**
 * For 21 values these are the sixth and the sixteenth in order, printed as, for example, "1.21 to
 * 1.30".
 */
const middleHalf = (values: number[]) => [0.25, 0.75].map((share) => percentile(values, share).toFixed(2)).join(" to ");

test("start", async ({ app, page }) => {
  // These are the texts that end a start, one for each app. They are set up before either page is
  // opened.
  await markWhenShown(page, "Clinic Consultation");
  await markWhenShown(page, "A bare app");
  // Each page is opened once here, before the timing, so no measured start is the very first
  // visit.
  await app.start({ as: "regular" });
  await page.goto(`${app.origin}/bare.html`);
  await (await probe(page)).slowCpu(SLOWDOWN);

  // In turns, so that a busy moment of the machine slows both alike.
  const helivaStarts = [];
  const bareStarts = [];
  for (let run = 0; run < STARTS; run++) {
    helivaStarts.push(await measureStart(page, app.origin));
    bareStarts.push(await measureStart(page, `${app.origin}/bare.html`));
  }
  const [heliva, bare] = [timesOf(helivaStarts), timesOf(bareStarts)];
  // Each start is divided by the bare start of the same turn. If the machine is slow for one turn,
  // 900 over 600 ms and 1800 over 1200 ms still both give 1.5.
  const ratios = heliva.map((ms, run) => ms / (bare[run] ?? NaN));

  record("Script before Home, gzipped", {
    value: helivaStarts[0]?.scriptKb ?? NaN,
    limit: START_SCRIPT_LIMIT_KB,
    unit: "KB",
    detail: `bare app ${bareStarts[0]?.scriptKb} KB`,
  });
  record("Start to Home's tiles, CPU 4x slower", {
    value: median(ratios),
    limit: 1.35,
    unit: "x bare",
    detail: `${median(heliva).toFixed()} ms against ${median(bare).toFixed()} ms; middle half ${middleHalf(ratios)}`,
  });
});

test("presses", async ({ app, page }) => {
  await app.start({ as: "largeWallet" });
  await rest(app, 2000);
  // The observer lives in the current page, so it is installed after the start. A reload during
  // the road would lose it.
  await page.evaluate(timePresses);
  await (await probe(page)).slowCpu(SLOWDOWN);

  const road = [
    app.text("Clinic Consultation"),
    app.text("Skin Specialist"),
    app.text(DOCTOR),
    app.button("Clinic Visit"),
    dayChips(app).nth(1),
    slotChips(app),
    app.button("Proceed"),
    app.text("Cash at Clinic"),
    app.button("Proceed"),
    app.text("View All Appointments"),
  ];
  const delays = [];
  for (const control of road) {
    // Scrolling comes first and is given time to settle, so its work does not add to the delay of
    // the press.
    await control.first().scrollIntoViewIfNeeded();
    await rest(app, 1000);
    await control.first().click();
    // The press entries must have reached the observer before they are collected on the next line.
    await rest(app, 1000);
    delays.push(await page.evaluate(takeSlowestPress));
  }
  record("Press to next paint, CPU 4x slower, 75th percentile", {
    value: percentile(delays, 0.75),
    limit: 120,
    unit: "ms",
    detail: delays.join(" "),
  });
});

/** Runs in the page. The browser times a press up to the next paint, and leaves out those under 16 ms. */
function timePresses() {
  // One press can give several entries, and each becomes a mark that carries its duration. Marks
  // are used because this function and the one that collects them run as separate calls in the
  // page and share no variables.
  const note = ({ name, duration }: PerformanceEntry) =>
    /^(pointerdown|pointerup|click)$/.test(name) && performance.mark("press", { detail: duration });
  const options = { type: "event", durationThreshold: 16 };
  new PerformanceObserver((list) => list.getEntries().forEach(note)).observe(options);
}

/**
 * Returns the longest duration since the last call and clears the marks, so each press is counted
 * alone. Entries of 24, 56 and 32 ms give 56. With no marks the press was under the threshold, and
 * 16 stands as its upper bound.
 */
function takeSlowestPress() {
  const marks = performance.getEntriesByName("press").filter((entry) => entry instanceof PerformanceMark);
  performance.clearMarks("press");
  return Math.max(16, ...marks.map(({ detail }) => Number(detail)));
}

test("a long listing", async ({ app, page, sandbox }) => {
  // More doctors than the 1,000 the loop scrolls to, so there is always a further page to ask for.
  growSpecialty(sandbox.world.directory, DERMATOLOGISTS.item.id, 1100);
  const instruments = await probe(page);
  await app.start();
  await app.open("DoctorListing", DERMATOLOGISTS);
  await app.see(DOCTOR);

  // Each further page is held back until the scrolling has stopped, so that only adding it is timed.
  const held: (() => Promise<void>)[] = [];
  await page.route(/search_doctors/, (route) => void held.push(() => route.continue()));
  const costs = [];
  let mostCards = 0;
  // Runs from 20 to 980 in steps of 20, which is 49 pages after the one that came with the screen.
  for (let doctors = 20; doctors < 1000; doctors += 20) {
    // Keeps scrolling until the list asks for its next page, and fails if it asks for more than
    // one.
    await expect(async () => {
      await app.scrollBy(20_000);
      expect(held).toHaveLength(1);
    }).toPass({ intervals: [100] });
    await page.waitForTimeout(300);
    const before = await instruments.scriptMs();
    // Releases the held page and leaves the list empty for the next round.
    await held.pop()?.();
    await page.waitForTimeout(300);
    costs.push((await instruments.scriptMs()) - before);
    // Each card shows this word once, so the count is the number of cards in the page, including
    // those off screen.
    mostCards = Math.max(mostCards, await page.getByText("Experience", { exact: true }).count());
  }

  // Compares the median of the first five added pages with that of the last five. A ratio near 1
  // means that the rows already loaded do not make new ones dearer.
  const [early, last] = [median(costs.slice(0, 5)), median(costs.slice(-5))];
  record("Cards mounted with 1,000 doctors", { value: mostCards, limit: 40, unit: "cards" });
  record("Adding one of the last five pages", {
    value: last / early,
    limit: 1.2,
    unit: "x pages 2 to 6",
    detail: `${last.toFixed()} ms against ${early.toFixed()} ms`,
  });
});

test("memory", async ({ app, page }) => {
  const instruments = await probe(page);
  await app.start({ as: "regular" });

  const heaps = [];
  for (let round = 0; round < 30; round++) {
    await app.open("DoctorListing", DERMATOLOGISTS);
    await app.press(DOCTOR);
    await app.button("Clinic Visit").click();
    await app.see("Select a time");
    // Three steps back undo the round, so the next one opens the listing from the same place.
    for (const beneath of ["About", "Female Doctors", "Bookings"]) {
      await app.device({ back: true });
      await app.see(beneath);
    }
    await rest(app);
    heaps.push(await instruments.heapMb());
  }

  // The first two rounds are left out of the comparison, because they also load what later rounds
  // reuse.
  const [third = NaN, last = NaN] = [heaps[2], heaps.at(-1)];
  record("Heap after 30 rounds", {
    value: last / third,
    limit: 1.15,
    unit: "x after 3",
    detail: `${last.toFixed(1)} MB against ${third.toFixed(1)} MB`,
  });
});
