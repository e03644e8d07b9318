/*
 * Measures whether long lists stay cheap as they grow. Each entry of a table says how to lengthen
 * one list in the sandbox, open it and recognise its requests and rows, and one loop turns the
 * entries into tests. A test grows the data, opens the screen, then scrolls page by page up to
 * about a thousand rows. It records the most rows mounted at once and the script time of late
 * pages against early ones.
 */
import { DATE, DAY, inPakistan } from "@sandbox/core/time";
import { growSpecialty } from "@sandbox/directory/seed/seedDirectory";
import { LABS, testsOf } from "@sandbox/labs/catalogue";
import { MEDICINES } from "@sandbox/pharmacy/catalogue";
import type { World } from "@sandbox/world";
import { DERMATOLOGISTS } from "@test/screens/doctorListing";

import type { App } from "../e2e/support/App";
import { expect, test } from "../e2e/support/fixtures";
import { median, probe, record, rest } from "./probe";

/**
 * The lists are grown by 100 more than this, so the scrolling stops before the data runs out.
 */
const ROWS = 1000;

interface LongList {
  grow: (world: World) => void;
  open: (app: App) => Promise<void>;
  /** The request for a page, and how many rows it brings. */
  pages: [address: RegExp, size: number];
  /** A text that every row shows once. */
  row: RegExp;
  /**
   * Set for a list whose further pages are added at the top, so the test scrolls by a negative
   * distance.
   */
  scrollsUp?: boolean;
}

/** Lengthens a list with variations on its first row. */
function lengthen<Row>(rows: Row[], vary: (first: Row, number: number) => Row) {
  const [first] = rows;
  // Pushes into the array it was given, so whoever holds that array sees the new rows. The numbers
  // run from 1000 to 2099. An empty list has no row to copy and stays empty.
  if (first) rows.push(...Array.from({ length: ROWS + 100 }, (_, index) => vary(first, 1000 + index)));
}

const LISTS: Record<string, LongList> = {
  doctors: {
    grow: ({ directory }) => growSpecialty(directory, DERMATOLOGISTS.item.id, ROWS + 100),
    open: (app) => app.open("DoctorListing", DERMATOLOGISTS),
    pages: [/search_doctors/, 20],
    row: /^Experience$/,
  },
  records: {
    // Each row is one day older than the one before: number 1000 is dated yesterday, 1001 two days
    // ago.
    grow: ({ medicalRecords }) =>
      lengthen(medicalRecords, (first, id) => ({
        ...first,
        id,
        doctorId: undefined,
        doctorName: `Dr. Row ${id}`,
        date: inPakistan(Date.now() - (id - 999) * DAY).format(DATE),
      })),
    open: (app) => app.open("MedicalRecordListing"),
    pages: [/fetch_medical_records/, 10],
    row: /Row \d+/,
  },
  "lab tests": {
    grow: () => lengthen(testsOf(LABS.usual), (first, id) => ({ ...first, id, name: `Row ${id}` })),
    open: (app) => app.open("TestListing", { labId: LABS.usual.id }),
    pages: [/labs\/\d+\/tests/, 12],
    row: /^Row \d+$/,
  },
  medicines: {
    // A medicine is a tuple that starts with its name, so only the first item is replaced and the
    // other facts are kept.
    grow: () => lengthen(MEDICINES, ([, ...facts], id): (typeof MEDICINES)[number] => [`Row ${id}`, ...facts]),
    open: (app) => app.open("MedicineListing", { pharmacyId: 1 }),
    pages: [/pharmacy\/medicines/, 9],
    row: /^Row \d+$/,
  },
  "chat messages": {
    // The new messages are numbered in time order and put in front of the existing conversation,
    // which therefore stays at the end as the latest part.
    grow({ fitness }) {
      const messages = Array.from({ length: ROWS + 100 }, (_, n) => ({
        role: n % 2 ? "ruvi" : "user",
        content: `Row ${n}`,
        ts: n + 1,
      }));
      fitness.members[0]?.conversation.unshift(...messages);
    },
    async open(app) {
      await app.press("Fit");
      await app.button("Open Health coach").click();
      await app.button("Agree and continue").click();
    },
    pages: [/v2\/history/, 10],
    row: /^Row \d+$/,
    scrollsUp: true,
  },
};

// These catalogues are constants of the sandbox, not part of a test's own world.
const lengths = [testsOf(LABS.usual), MEDICINES].map((rows) => ({ rows, length: rows.length }));
// Cuts the arrays back to the length they had when the module loaded. Otherwise the added rows
// would still be there for later tests in the same process.
test.afterEach(() => lengths.forEach(({ rows, length }) => rows.splice(length)));

for (const [name, { grow, open, pages, row, scrollsUp }] of Object.entries(LISTS)) {
  test(`a list of ${ROWS} ${name}`, async ({ app, page, sandbox }) => {
    const [address, pageSize] = pages;
    // The data has to grow before the app starts and asks for it.
    grow(sandbox.world);
    const instruments = await probe(page);
    await app.start({ as: "regular" });
    await open(app);
    await rest(app, 1500);

    // Each further page is held back until the scrolling has stopped, so that only adding it is timed.
    const held: (() => Promise<void>)[] = [];
    await page.route(address, (route) => void held.push(() => route.continue()));
    const costs = [];
    let mostRows = 0;
    // The first page came with the opening, so counting starts at one page. With 20 doctors a
    // page, rows goes from 20 to 980, which makes 49 further pages.
    for (let rows = pageSize; rows < ROWS; rows += pageSize) {
      // Scrolls again every 100 ms until one request is held. Two requests held at once would not
      // pass either.
      await expect(async () => {
        await app.scrollBy(scrollsUp ? -20_000 : 20_000);
        expect(held).toHaveLength(1);
      }).toPass({ intervals: [100], timeout: 15_000 });
      // Lets the script work of the scrolling itself end before the counter is read.
      await page.waitForTimeout(250);
      const before = await instruments.scriptMs();
      // Taking the request out of the list also empties it for the next round's check.
      await held.pop()?.();
      await page.waitForTimeout(250);
      costs.push((await instruments.scriptMs()) - before);
      // Counts the rows present in the page, seen or not, which is what shows whether the list
      // drops those far away.
      mostRows = Math.max(mostRows, await page.getByText(row).count());
    }

    // The opening page is not in costs, so the first five entries are pages 2 to 6. Medians keep
    // one slow page from deciding the figure.
    const [early, last] = [median(costs.slice(0, 5)), median(costs.slice(-5))];
    record(`1,000 ${name}: rows mounted`, { value: mostRows, limit: 40, unit: "rows" });
    // With 10 ms for an early page and 12 ms for a late one the value is 1.2, which still meets
    // the limit.
    record(`1,000 ${name}: one of the last five pages`, {
      value: last / early,
      limit: 1.2,
      unit: "x pages 2 to 6",
      detail: `${last.toFixed()} ms against ${early.toFixed()} ms`,
    });
  });
}
