/*
 * Rerenders three texts, one plain, one live and one alert, and compares everything that was
 * announced, in order.
 */
import { render } from "@testing-library/react-native";
import { AccessibilityInfo } from "react-native";

import { AppText } from "./AppText";

test("on Android an alert says itself when it appears and when it changes, and a live text only when it changes", () => {
  const announce = jest.spyOn(AccessibilityInfo, "announceForAccessibility").mockReturnValue();
  const texts = (count: number, error?: string) => (
    <>
      <AppText>{count}</AppText>
      <AppText aria-live="polite">{count} in the cart</AppText>
      {error && <AppText role="alert">{error}</AppText>}
    </>
  );
  const { rerender } = render(texts(1, "No network"));
  rerender(texts(1, "No network"));
  rerender(texts(2, "No server"));
  rerender(texts(2));
  rerender(texts(2, "No server"));
  // The first render announces the alert, and the identical second one nothing. The third changes
  // both texts, the fourth removes the alert silently, and the fifth announces it anew. The plain
  // count is never spoken.
  expect(announce.mock.calls.flat()).toEqual(["No network", "2 in the cart", "No server", "No server"]);
});
