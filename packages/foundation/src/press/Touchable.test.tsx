/*
 * Drives committing controls through their wait of 500 ms on fake timers: after a first render,
 * after a change of step, and after a sheet above them closes. The last test adds the shield, to
 * show that a late second tap is refused even once the wait is over.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { View } from "react-native";

import { ModalLayer } from "../overlays/ModalLayer";
import { DoubleTapShield } from "./DoubleTapShield";
import { Touchable } from "./Touchable";

// The real wait is under test here, so no mock may stand in for it.
jest.unmock("./useHasBeenSeen");
jest.useFakeTimers();

test("a committing control takes no press until its step can have been seen", () => {
  const onPress = jest.fn();
  const pressAfter = (ms: number) => {
    act(() => jest.advanceTimersByTime(ms));
    fireEvent.press(screen.getByLabelText("Proceed"));
    return onPress.mock.calls.length;
  };

  render(<Touchable label="Proceed" commits="patient" onPress={onPress} />);
  // The counts add up over the calls: at 400 ms the control is still disabled, at 600 ms it takes
  // the press.
  expect([pressAfter(400), pressAfter(200)]).toEqual([0, 1]);

  screen.rerender(<Touchable label="Proceed" commits="payment" onPress={onPress} />);
  // A new step starts the wait again, so the count stays at 1 until 600 ms after the change.
  expect([pressAfter(0), pressAfter(400), pressAfter(200)]).toEqual([1, 1, 2]);
});

test("a committing control rests under a sheet, and a moment longer", () => {
  const onPress = jest.fn();
  const page = (sheetIsOpen: boolean) => (
    <View>
      <Touchable label="Proceed" commits onPress={onPress} />
      <ModalLayer visible={sheetIsOpen}>
        <Touchable label="Save" commits />
      </ModalLayer>
    </View>
  );
  render(page(true));
  act(() => jest.advanceTimersByTime(2000));
  expect(screen.getByLabelText("Save")).toBeEnabled();
  expect(screen.getByLabelText("Proceed")).toBeDisabled();

  // Closing the sheet only starts the wait, so a press straight away is still lost.
  screen.rerender(page(false));
  fireEvent.press(screen.getByLabelText("Proceed"));
  expect(onPress).not.toHaveBeenCalled();

  act(() => jest.advanceTimersByTime(600));
  fireEvent.press(screen.getByLabelText("Proceed"));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test("a committing control that comes up ignores a late second half, and leaves the spot to what was there", () => {
  const onPress = jest.fn();
  const page = (isFilled: boolean) => (
    <DoubleTapShield>
      <Touchable label="Add" />
      {isFilled && <Touchable label="Proceed" commits onPress={onPress} />}
    </DoubleTapShield>
  );
  const isTaken = (timestamp: number): unknown =>
    fireEvent(screen.getByLabelText("Add"), "startShouldSetResponderCapture", {
      nativeEvent: { pageX: 100, pageY: 200, timestamp },
    });
  render(page(false));
  expect(isTaken(1000)).toBe(false);
  // The control mounts after the tap at 1000 and remembers it as the possible first half.
  screen.rerender(page(true));
  act(() => jest.advanceTimersByTime(600));

  // Nothing called `shieldLastTap`, so the shield lets this tap through to "Add"; "Proceed" itself
  // refuses it, being 300 ms after the first.
  expect(isTaken(1300)).toBe(false);
  fireEvent.press(screen.getByLabelText("Proceed"));
  expect(onPress).not.toHaveBeenCalled();

  // 900 ms after the first tap, this is a tap of its own.
  isTaken(1900);
  fireEvent.press(screen.getByLabelText("Proceed"));
  expect(onPress).toHaveBeenCalledTimes(1);
});
