/*
 * Draws the toast host beside a modal under fake timers, raises toasts through the static methods,
 * and checks what is shown, what is announced and what is gone once the timers have run. Raising
 * happens inside an async `act`, so the tree has caught up before the assertions read it.
 */
import { act, render, screen, within } from "@testing-library/react-native";
import { AccessibilityInfo, Modal } from "react-native";

import { AppModal } from "../dialogs/AppModal";
import { HVBaseComponent } from "../HVBaseComponent";
import { ToastHost } from "./ToastHost";

const App = ({ modal = false }) => (
  <>
    <AppModal visible={modal}>{null}</AppModal>
    <ToastHost />
  </>
);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("toasts show and are announced once each, and go by themselves", async () => {
  const announce = jest.spyOn(AccessibilityInfo, "announceForAccessibility");
  render(<App />);
  await act(async () => {
    HVBaseComponent.renderErrorToast("No connection");
    HVBaseComponent.renderErrorToast("No connection");
    HVBaseComponent.renderSuccessToast("Saved");
  });
  // Three calls leave two alerts, because the repeated "No connection" joins the one already up
  // and is not announced again.
  expect(screen.getAllByRole("alert")).toHaveLength(2);
  expect(announce.mock.calls).toEqual([["No connection"], ["Saved"]]);

  await act(async () => jest.runAllTimers());
  expect(screen.queryByRole("alert")).toBeNull();
});

test("a toast raised under a modal shows inside it, and outlives it", async () => {
  render(<App modal />);
  await act(async () => HVBaseComponent.renderSuccessToast("Saved"));
  expect(screen.getAllByText("Saved")).toHaveLength(1);
  expect(within(screen.UNSAFE_getByType(Modal)).getByText("Saved")).toBeOnTheScreen();

  // Hiding the modal must hand the toast over to the app's own host without raising it a second
  // time.
  screen.rerender(<App />);
  expect(screen.getByRole("alert", { name: "Saved" })).toBeOnTheScreen();
});
