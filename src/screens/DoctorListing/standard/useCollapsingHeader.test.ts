/*
 * Checks the collapse rule without rendering: each row gives the previous state, the old and new
 * offsets and the state that must follow.
 */
import { isCollapsedAfter } from "./useCollapsingHeader";

test.each([
  ["stays during the first 80 points", false, 40, 80, false],
  ["hides further down", false, 80, 84, true],
  ["ignores a tremor down", false, 200, 203, false],
  ["ignores a tremor up", true, 200, 197, true],
  ["returns on the way up", true, 200, 196, false],
  ["returns at the top, however slowly reached", true, 10, 9, false],
])("the header %s", (_, was, from, to, expected) => {
  expect(isCollapsedAfter(was, from, to)).toBe(expected);
});
