/*
 * Checks that `openKeyboard` works twice in a row, using a fake field whose `focus()` opens the
 * keyboard only if it was not focused already.
 */
import { openKeyboard } from "./openKeyboard";

test("the keyboard opens again for a field that kept the focus when it was closed", () => {
  let focused = false;
  const opened = jest.fn();
  const field = {
    blur: () => (focused = false),
    focus() {
      if (!focused) opened();
      focused = true;
    },
  };
  for (const _ of ["first tap", "tap after the back key"]) openKeyboard(field);
  expect(opened).toHaveBeenCalledTimes(2);
});
