/*
 * Records the labels passed to onFilterSelect, joined by commas, to check both the preselection
 * and the sequence of presses.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";

import { FilterPills, type Pill } from "./FilterPills";

const PILLS = ["All", "Mine", "Doctor"].map((label) => ({ label, added_by: label.toUpperCase() }));
/**
 * The async act lets the promise behind a press settle. Until then the pressed pill is disabled,
 * and the second press on Mine would not count.
 */
const press = (name: string) => act(async () => fireEvent.press(screen.getByRole("button", { name })));

function recorder() {
  const reports: string[] = [];
  return { reports, report: (selected: Pill[]) => reports.push(selected.map(({ label }) => label).join()) };
}

test("the preselection is reported whenever it changes, unless no pill carries it", () => {
  const { reports, report } = recorder();
  const bar = (value?: string) => <FilterPills initialPills={PILLS} onFilterSelect={report} defaultSelected={value} />;
  render(bar());
  screen.rerender(bar("DOCTOR"));
  screen.rerender(bar("LAB"));

  // LAB matches no pill: nothing is reported, but the old selection is cleared.
  expect(reports).toEqual(["All", "Doctor"]);
  expect(screen.queryByRole("button", { selected: true })).toBeNull();
});

test('of several choices, "All" stands alone', async () => {
  const { reports, report } = recorder();
  render(<FilterPills initialPills={PILLS} onFilterSelect={report} isMultiSelect />);
  for (const label of ["Doctor", "Mine", "All", "Mine", "Mine"]) await press(label);

  // The first entry is the preselection. Mine comes before Doctor because the result follows the
  // pills' order, not the order of presses.
  expect(reports).toEqual(["All", "Doctor", "Mine,Doctor", "All", "Mine", ""]);
});
