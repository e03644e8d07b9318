/*
 * Presses the backdrop of an open layer twice, at once and after a wait, to show that only the
 * later press reaches `onPress`.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";

import { Backdrop } from "./Backdrop";
import { ModalLayer } from "./ModalLayer";

jest.unmock("../press/useHasBeenSeen");
jest.useFakeTimers();

test("the double tap that opens a layer does not close it again", () => {
  const onPress = jest.fn();
  const touch = () => fireEvent.press(screen.getByTestId("backdrop"));
  render(
    <ModalLayer visible>
      <Backdrop onPress={onPress} />
    </ModalLayer>,
  );

  // The fake clock has not moved since the render, so `seen` is still false.
  touch();
  expect(onPress).not.toHaveBeenCalled();

  act(() => jest.advanceTimersByTime(600));
  touch();
  expect(onPress).toHaveBeenCalledTimes(1);
});
