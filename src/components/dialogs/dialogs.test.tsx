/*
 * Renders both dialogs and tries the ways out of them: the buttons, the back key and a touch on
 * the backdrop. The callbacks are mocks that change no state, so a dialog stays on screen after a
 * press and one test can try several ways in turn.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { Modal } from "react-native";

import { CustomAlert } from "./CustomAlert";
import { ErrorDialog } from "./ErrorDialog";

/**
 * React Native reports Android's back key through the `onRequestClose` of the `Modal`, so the
 * event is fired there.
 */
const pressBack = () => fireEvent(screen.UNSAFE_getByType(Modal), "requestClose");
const touchOutside = () => fireEvent.press(screen.getByTestId("backdrop"));

test("an error dialog closes by its cross and the back key, and by a touch outside only when allowed", () => {
  const closeDialog = jest.fn();
  const dialog = { visible: true, title: "Confirm", firstButtonText: "Yes", secondButtonText: "", closeDialog };
  render(<ErrorDialog {...dialog} />);
  // These are "Yes" and the cross: the empty second label adds none.
  expect(screen.getAllByRole("button")).toHaveLength(2);

  fireEvent.press(screen.getByRole("button", { name: "Yes" }));
  touchOutside();
  expect(closeDialog).not.toHaveBeenCalled();

  fireEvent.press(screen.getByRole("button", { name: "Close" }));
  pressBack();
  screen.rerender(<ErrorDialog {...dialog} shouldCloseByClickingOutSide />);
  touchOutside();
  // One call each from the cross, the back key and the second touch outside.
  expect(closeDialog).toHaveBeenCalledTimes(3);
});

test("an alert fills in its placeholder and is answered only by its buttons", () => {
  const answer = jest.fn();
  render(
    <CustomAlert
      visible
      data={{ heading: "Delete?", description: "Takes {daysCount} days", buttons: ["Delete", "Keep"] }}
      dynamicText={7}
      delteButtonBGColor="red"
      deleteButtonPress={() => answer("delete")}
      cancelButtonPress={() => answer("keep")}
    />,
  );
  expect(screen.getByText("Takes 7 days")).toBeOnTheScreen();

  // Neither of these has a handler to reach, so the recorded answers start with "keep".
  pressBack();
  touchOutside();
  fireEvent.press(screen.getByRole("button", { name: "Keep" }));
  fireEvent.press(screen.getByRole("button", { name: "Delete" }));
  expect(answer.mock.calls).toEqual([["keep"], ["delete"]]);
});
