/*
 * Checks the cut at seven entries from both sides: exactly seven need no link, nine leave two to
 * unfold.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";

import { TwoColumnInfoComponent } from "./InfoLists";

const items = (count: number) => Array.from({ length: count }, (_, index) => `item ${index + 1}`);

test("a list is cut after seven items, and unfolds on request", () => {
  render(<TwoColumnInfoComponent list={items(7)} />);
  expect(screen.queryByRole("button")).toBeNull();

  screen.rerender(<TwoColumnInfoComponent list={items(9)} />);
  // The entries are given in lower case, so the capital in the pattern also checks that they are
  // capitalized.
  expect(screen.getAllByText(/^Item/)).toHaveLength(7);
  fireEvent.press(screen.getByText("Show 2 more"));
  expect(screen.getAllByText(/^Item/)).toHaveLength(9);
  fireEvent.press(screen.getByText("Show less"));
  expect(screen.getAllByText(/^Item/)).toHaveLength(7);
});
