/*
 * Checks how the drop-down, the button and the switch answer to presses. The props stay fixed
 * after each render, so the tests also show that a press alone does not change the chosen item or
 * the switch's value.
 */
import { fireEvent, render, screen, userEvent } from "@testing-library/react-native";

import { AnimatedDropdown } from "./AnimatedDropdown";
import { AnimatedPressable } from "./AnimatedPressable";
import { AnimatedSwitch } from "./AnimatedSwitch";

const REPORT = { id: "1", value: "LAB_REPORT", label: "Report" };
const INVOICE = { id: "2", value: "BILL", label: "Invoice" };

test("the drop-down shows the chosen item, hands over the pressed one and closes", () => {
  const onSelect = jest.fn();
  render(<AnimatedDropdown items={[REPORT, INVOICE]} selectedValue="BILL" onSelect={onSelect} />);
  fireEvent.press(screen.getByRole("button", { name: "Invoice" }));
  fireEvent.press(screen.getByRole("button", { name: "Report" }));
  expect(onSelect).toHaveBeenCalledWith(REPORT);
  // `getByRole` fails on more than one match, so this also proves the list has closed. The text is
  // still "Invoice" because `selectedValue` was not changed.
  expect(screen.getByRole("button")).toHaveTextContent("Invoice");
});

test("the switch asks for the opposite value and waits for its owner", () => {
  const onChange = jest.fn();
  render(<AnimatedSwitch label="Camera" value onChange={onChange} />);
  fireEvent.press(screen.getByRole("switch", { name: "Camera" }));
  expect(onChange).toHaveBeenCalledWith(false);
  // Still on, since `value` was never passed anew.
  expect(screen.getByRole("switch")).toBeChecked();
});

test("disabled controls ignore presses", async () => {
  const action = jest.fn();
  render(
    <>
      <AnimatedPressable disabled label="Pay" onPress={action} />
      <AnimatedSwitch disabled label="Camera" value onChange={action} />
      <AnimatedDropdown disabled items={[REPORT]} onSelect={action} />
    </>,
  );
  // `getAllByRole` throws when it finds nothing, so the loop cannot pass without pressing
  // something.
  for (const control of screen.getAllByRole(/button|switch/)) await userEvent.press(control);
  expect(action).not.toHaveBeenCalled();
  // The drop-down did not open either.
  expect(screen.queryByText("Report")).toBeNull();
});
