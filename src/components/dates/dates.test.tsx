/*
 * Opens the date picker with the clock held at 10 March 2025, presses its labelled controls and
 * compares what `onDateChange` receives. The fixed clock has to be in place before `open` renders,
 * since today is the latest day on offer.
 */
import { fireEvent, render, screen, within } from "@testing-library/react-native";

import { DatePickerModal } from "./DatePickerModal";

beforeEach(() => jest.useFakeTimers({ now: new Date(2025, 2, 10, 9, 30) }));
afterEach(() => jest.useRealTimers());

function open(date?: Date) {
  const onDateChange = jest.fn();
  render(<DatePickerModal date={date} onDateChange={onDateChange} />);
  return onDateChange;
}

const press = (name: string) => fireEvent.press(screen.getByLabelText(name));

// In the last row 25 December 2024 plus a year would pass today, so it becomes 10 March 2025, and
// the two further presses leave it there. The expected dates are at midnight, so the clock's 9:30
// must not come through.
test.each([
  ["starts on 15 June 1990", undefined, [], new Date(1990, 5, 15)],
  ["keeps the day within a shorter month", new Date(2024, 0, 31), ["Next month"], new Date(2024, 1, 29)],
  ["leaves a leap day behind", new Date(2024, 1, 29), ["Previous year"], new Date(2023, 1, 28)],
  ["stops at today", new Date(2024, 11, 25), ["Next year", "Next day", "Next month"], new Date(2025, 2, 10)],
])("%s", (_, start, steps, chosen) => {
  const onDateChange = open(start);
  steps.forEach(press);
  fireEvent.press(screen.getByText("OK"));
  expect(onDateChange.mock.calls).toEqual([[{ type: "set" }, chosen]]);
});

test("offers no day after today", () => {
  open(new Date());
  expect(within(screen.getByLabelText("day")).getAllByRole("radio")).toHaveLength(10);
  expect(screen.queryByText("Apr")).toBeNull();
});

test("a dismissal drops what was chosen", () => {
  const onDateChange = open();
  fireEvent.press(screen.getByText("1985"));
  fireEvent.press(screen.getByText("Cancel"));
  expect(onDateChange.mock.calls).toEqual([[{ type: "dismissed" }, new Date(1990, 5, 15)]]);
});
