/*
 * Checks the closing contract of `Sheet`: dismissal gestures only ask through `onClose`, while the
 * `visible` prop decides, and `onClosed` follows once the content has gone.
 */
import { fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import { Text } from "react-native";

import { Sheet } from "./Sheet";

const onClose = jest.fn();
const onClosed = jest.fn();
afterEach(() => jest.clearAllMocks());

/**
 * The spread lets each test set `visible` and `dismissible` while both callbacks stay the shared
 * mocks.
 */
const sheet = (props: { visible: boolean; dismissible?: boolean }) => (
  <Sheet title="Choose a city" onClose={onClose} onClosed={onClosed} {...props}>
    <Text>Lahore</Text>
  </Sheet>
);

/**
 * Presses the backdrop, then fires `requestClose`, which travels up from the text to the nearest
 * ancestor that handles it.
 */
function tryToDismiss() {
  fireEvent.press(screen.getByTestId("backdrop"));
  fireEvent(screen.getByText("Lahore"), "requestClose");
}

test("the backdrop, the back key and the close button ask to close, but the owner decides", () => {
  render(sheet({ visible: true }));
  tryToDismiss();
  fireEvent.press(screen.getByRole("button", { name: "Close" }));
  // One call each from the backdrop, the close request and the button. `visible` is still true, so
  // the content stays.
  expect(onClose).toHaveBeenCalledTimes(3);
  expect(screen.getByText("Lahore")).toBeOnTheScreen();
});

test("a sheet that is not dismissible ignores them", () => {
  render(sheet({ visible: true, dismissible: false }));
  tryToDismiss();
  expect(onClose).not.toHaveBeenCalled();
});

test("a leaving sheet asks no more, then drops its content and says so", async () => {
  render(sheet({ visible: true }));
  screen.rerender(sheet({ visible: false }));
  tryToDismiss();
  // Leaving may take time, so the test waits for the callback before looking for the content.
  await waitFor(() => expect(onClosed).toHaveBeenCalledTimes(1));
  expect(screen.queryByText("Lahore")).toBeNull();
  expect(onClose).not.toHaveBeenCalled();
});
