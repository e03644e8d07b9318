/*
 * Renders the two-way toggle with its second option chosen, checks that this option is the checked
 * radio, then presses the other one and expects the callback to get that option's text.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";

import { ToggleButtons } from "./ToggleButtons";

test("the toggle marks the chosen medium and reports a press on the other", () => {
  const handleToggle = jest.fn();
  render(
    <ToggleButtons
      buttons={["Mobile Wallet", "Refund In Bank"]}
      selected_button="Refund In Bank"
      handleToggle={handleToggle}
    />,
  );
  expect(screen.getByRole("radio", { name: "Refund In Bank" })).toBeChecked();
  fireEvent.press(screen.getByRole("radio", { name: "Mobile Wallet" }));
  expect(handleToggle).toHaveBeenCalledWith("Mobile Wallet");
});
