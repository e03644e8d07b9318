/*
 * Checks through the accessibility tree how buttons and touchables present themselves and which
 * handler gets a press. Elements are found by role and name, so a control that loses its name
 * fails here even if it still looks right.
 */
import { render, screen, userEvent } from "@testing-library/react-native";

import { PressableCard } from "@foundation/press/PressableCard";
import { Touchable } from "@foundation/press/Touchable";

import { AppText } from "../text/AppText";
import { Button } from "./Button";

test("a loading button keeps its name and takes presses until it is disabled", async () => {
  const onPress = jest.fn();
  render(
    <Button loading onPress={onPress}>
      Pay
    </Button>,
  );
  // The visible label gives way to the spinner, so the name "Pay" has to reach the role query by
  // another way than shown text.
  expect(screen.queryByText("Pay")).toBeNull();
  expect(screen.getByRole("progressbar")).toBeOnTheScreen();
  await userEvent.press(screen.getByRole("button", { name: "Pay" }));

  screen.rerender(
    <Button loading disabled onPress={onPress}>
      Pay
    </Button>,
  );
  await userEvent.press(screen.getByRole("button", { name: "Pay", disabled: true }));
  // One mock serves both renders, so a count of 1 means that the press while loading arrived and
  // the press while disabled did not.
  expect(onPress).toHaveBeenCalledTimes(1);
});

// The same `selected` prop has to surface as `checked` for a radio and as `selected` for the other
// two roles.
test.each([
  ["button", { selected: true }],
  ["tab", { selected: true }],
  ["radio", { checked: true }],
] as const)("a chosen %s says so", (role, state) => {
  render(<Touchable role={role} label="Monday" selected />);
  expect(screen.getByRole(role, { name: "Monday", ...state })).toBeOnTheScreen();
});

test("a card and the button in it each get their own presses", async () => {
  const pressed = jest.fn();
  render(
    <PressableCard label="Open profile" onPress={() => pressed("card")}>
      <AppText>Dr. Amna</AppText>
      <Button onPress={() => pressed("book")}>Book</Button>
    </PressableCard>,
  );
  await userEvent.press(screen.getByText("Dr. Amna"));
  await userEvent.press(screen.getByRole("button", { name: "Book" }));
  await userEvent.press(screen.getByRole("button", { name: "Open profile" }));
  // The order matters as well as the count: a press on "Book" that also reached the card would add
  // a second "card" entry after "book".
  expect(pressed.mock.calls).toEqual([["card"], ["book"], ["card"]]);
});
