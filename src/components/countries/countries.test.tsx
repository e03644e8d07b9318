/*
 * Checks the country data against the phone library, then the ranking of searches, then the picker
 * as a user meets it.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { getCountries } from "libphonenumber-js/min";

import { findCountries, flagOf } from "./countries";
import { CountryPicker } from "./CountryPicker";

test("every country that can be dialled has a name and a flag", () => {
  const codes = findCountries("").map((country) => country.cca2);
  // A country without a flag drops out of the left side and fails the comparison. Both sides are
  // sorted because only membership counts.
  expect(codes.filter(flagOf).sort()).toEqual(getCountries().sort());
});

// "oman" must beat Romania, as a name that starts with the search ranks above one that contains
// it. "cote" matches once accents are stripped.
test.each([
  [" pak", "PK"],
  ["+92", "PK"],
  ["00971", "AE"],
  ["UK", "GB"],
  ["oman", "OM"],
  ["cote", "CI"],
])("%s finds %s first", (query, code) => expect(findCountries(query)[0]?.cca2).toBe(code));

test("the picker opens on the selected country and hands over the one chosen", async () => {
  const onSelect = jest.fn();
  render(<CountryPicker visible selected="PK" onSelect={onSelect} onClose={jest.fn()} />);
  // The data arrives through a dynamic import, hence the wait.
  expect((await screen.findAllByText(/\(\+\d+\)/, {}, { timeout: 20_000 }))[0]).toHaveTextContent("Pakistan (+92)");

  fireEvent.changeText(screen.getByPlaceholderText(/Search/), "saudi");
  fireEvent.press(screen.getByText("Saudi Arabia (+966)"));
  expect(onSelect).toHaveBeenCalledWith({ cca2: "SA", name: "Saudi Arabia", callingCode: ["966"] });
});
