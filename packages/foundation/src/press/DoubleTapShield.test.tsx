/*
 * Checks that the shield compares the touches' own timestamps and places, even when the app hears
 * of them seconds late.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";

import { DoubleTapShield, shieldLastTap } from "./DoubleTapShield";

test("the second half of a double tap is told by when the finger came down", () => {
  render(
    <DoubleTapShield>
      <Text>Tests</Text>
    </DoubleTapShield>,
  );
  const isTaken = (timestamp: number, pageX = 100): unknown =>
    fireEvent(screen.getByText("Tests"), "startShouldSetResponderCapture", {
      nativeEvent: { pageX, pageY: 200, timestamp },
    });

  expect([isTaken(1000), isTaken(1200)]).toEqual([false, false]);
  shieldLastTap();
  jest.spyOn(Date, "now").mockReturnValue(Date.now() + 5000);
  // Against the opener at 1200: 300 ms later is taken, 100 points aside is not, nor is 600 ms
  // later.
  expect([isTaken(1500), isTaken(1500, 200), isTaken(1800)]).toEqual([true, false, false]);
});
