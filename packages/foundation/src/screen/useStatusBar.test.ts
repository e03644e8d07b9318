/*
 * Checks when the hook touches the status bar, by replacing the focus hook with a mock and spying
 * on the two native setters.
 */
import { renderHook } from "@testing-library/react-native";
import { StatusBar } from "react-native";

import { useScreenFocused } from "./useScreenFocused";
import { useStatusBar } from "./useStatusBar";

jest.mock("./useScreenFocused");

test("a covered screen sets its look only once it has the focus, and leaves a colour it does not name", () => {
  const setStyle = jest.spyOn(StatusBar, "setBarStyle").mockReturnValue();
  const setColor = jest.spyOn(StatusBar, "setBackgroundColor").mockReturnValue();
  jest.mocked(useScreenFocused).mockReturnValue(false);
  const { rerender } = renderHook(() => useStatusBar({ style: "light-content" }));
  expect(setStyle).not.toHaveBeenCalled();

  // The mock changes nothing until a rerender reads it; the effect then runs because `focused` is
  // among its dependencies. The `true` expected below is the default of `animated`.
  jest.mocked(useScreenFocused).mockReturnValue(true);
  rerender(undefined);
  expect(setStyle.mock.calls).toEqual([["light-content", true]]);
  expect(setColor).not.toHaveBeenCalled();
});
