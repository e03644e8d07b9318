/*
 * Checks how sync times are read and how their age is worded. The time without a zone is expected
 * in local parts, so the test holds in whatever zone it runs.
 */
import { formatSyncedLabel, parseSyncedAt } from "./syncedLabel";

test.each([
  ["2025-03-04 10:15:00", new Date(2025, 2, 4, 10, 15).getTime()],
  [" 2025-03-04T10:15:00.000z", Date.UTC(2025, 2, 4, 10, 15)],
  ["2025-03-04 10:15+0500", Date.UTC(2025, 2, 4, 5, 15)],
  ["soon", null],
  [undefined, null],
])("the sync time %p is read", (text, time) => expect(parseSyncedAt(text)).toBe(time));

// The values sit at the edges of the units, and -5 stands for a sync time slightly ahead of the
// clock.
test.each([
  [-5, "just now"],
  [59, "just now"],
  [3599, "59m ago"],
  [86_399, "23h ago"],
  [86_400, "1d ago"],
])("%d seconds on, it was %s", (seconds, words) => {
  expect(formatSyncedLabel(1000, 1000 + seconds * 1000)).toBe(`Last synced ${words}`);
});
