/*
 * Drives the family member form as a user would, finding fields by placeholder and buttons by
 * role, text or label. The first test goes through the flow's own button and sheet to what
 * `onSubmit` receives; the second renders the bare form and looks at the country picker. Both wait
 * until the picker's title has left the tree before they press on, as the picker takes a moment to
 * go.
 */
import { fireEvent, render, screen, waitForElementToBeRemoved } from "@testing-library/react-native";

import { FamilyMemberFlow } from "./FamilyMemberFlow";

const typeInto = (placeholder: string, text: string) =>
  fireEvent.changeText(screen.getByPlaceholderText(placeholder), text);

it("filters what is typed and hands over only complete values", async () => {
  const onSubmit = jest.fn();
  render(<FamilyMemberFlow initialValues={{ relationship: "Sister" }} onSubmit={onSubmit} />);
  fireEvent.press(screen.getByText("Create a new profile"));

  typeInto("Enter full name", "Hina Khan");
  // The letter is dropped before the cut, so "1a23" becomes "123" and then "12". In the same way
  // "19-945" becomes "19945" and then "1994", while "Septembers" loses its tenth letter.
  typeInto("DD", "1a23");
  typeInto("Month", "Septembers");
  typeInto("YYYY", "19-945");
  typeInto("XXX XXXX XXX", "416 555-0123");
  // Everything but the gender is filled in by now, the relationship through `initialValues`, so
  // the missing gender alone keeps "Add" disabled.
  expect(screen.getByRole("button", { name: "Add" })).toBeDisabled();
  fireEvent.press(screen.getByRole("radio", { name: "Female" }));

  // The initial values name no country code, so "+92" is the one that `personFrom` takes from
  // `BLANK_PERSON`.
  fireEvent.press(screen.getByRole("button", { name: "Country code +92" }));
  typeInto("Search country", " CANA");
  fireEvent.press(await screen.findByText("Canada (+1)"));
  await waitForElementToBeRemoved(() => screen.queryByText("Add Country"));

  fireEvent.press(screen.getByRole("button", { name: "Add" }));
  expect(onSubmit).toHaveBeenCalledWith({
    fullName: "Hina Khan",
    relationship: "Sister",
    day: "12",
    month: "September",
    year: "1994",
    countryCode: "+1",
    phone: "4165550123",
    gender: "female",
  });
});

it("marks every country of the chosen dial code, and keeps a search that finds none for the next opening", async () => {
  render(<FamilyMemberFlow withinBottomSheet initialValues={{ countryCode: "+7" }} />);
  fireEvent.press(screen.getByRole("button", { name: "Country code +7" }));

  typeInto("Search country", "+7");
  // Countries are compared by dial code alone, so both that share "+7" are marked.
  expect(await screen.findAllByRole("button", { name: /Russia|Kazakhstan/, selected: true })).toHaveLength(2);
  typeInto("Search country", "Atlantis");
  expect(screen.getByText("No countries found")).toBeOnTheScreen();

  fireEvent.press(screen.getByRole("button", { name: "Close" }));
  await waitForElementToBeRemoved(() => screen.queryByText("Add Country"));
  fireEvent.press(screen.getByRole("button", { name: "Country code +7" }));
  // The query is state of `CountryPickerSheet`, which stays mounted while its picker is hidden, so
  // closing does not clear it.
  expect(screen.getByDisplayValue("Atlantis")).toBeOnTheScreen();
});
