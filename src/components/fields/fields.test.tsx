/*
 * Tests the form fields through what a user can see and do: elements are found by label, role or
 * text, and then typed into or pressed. Callbacks are mocks, so the tests can check both what was
 * reported and how often. The two phone fields share one helper for choosing a country.
 */
import { render, screen, userEvent } from "@testing-library/react-native";

import { CustomInput } from "./CustomInput";
import { FormInput } from "./FormInput";
import { FormPhoneInput } from "./FormPhoneInput";
import { Input } from "./Input";
import { PICKER, TextInputView } from "./TextInputView";

/**
 * Works only while the field still shows +92, since the opening button is found by that code. The
 * name is anchored to the start of the row's text, so whatever follows it in the row doesn't
 * matter.
 */
async function chooseCountry(name: string) {
  await userEvent.press(screen.getByRole("button", { name: "Country code +92" }));
  await userEvent.paste(await screen.findByPlaceholderText(/search|country/i), name);
  await userEvent.press(await screen.findByText(new RegExp(`^${name}`)));
}

// `editable` may arrive as a string as well as a boolean. The string "false" must lock the field
// although it is truthy in JavaScript, and leaving the prop out must not lock it.
test.each([
  [undefined, true],
  [false, true],
  ["true", true],
  ["false", false],
  [true, false],
] as const)("a classic input with editable %j takes typing: %j", async (editable, typed) => {
  const onChangeText = jest.fn();
  render(<Input label="Referral code" editable={editable} onChangeText={onChangeText} />);
  await userEvent.type(screen.getByLabelText("Referral code"), "A");
  // One typed character means exactly one call; a locked field must make none.
  expect(onChangeText).toHaveBeenCalledTimes(typed ? 1 : 0);
});

test("a password starts hidden and is shown by its toggle", async () => {
  const onSecureToggle = jest.fn();
  render(<FormInput label="Password" secureTextEntry showSecureToggle onSecureToggle={onSecureToggle} />);
  expect(screen.getByLabelText("Password")).toHaveProp("secureTextEntry", true);

  await userEvent.press(screen.getByRole("button", { name: "Show password" }));
  expect(screen.getByLabelText("Password")).toHaveProp("secureTextEntry", false);
  // The callback gets the new state, so false means that the password is no longer hidden.
  expect(onSecureToggle).toHaveBeenCalledWith(false);
});

test("a phone field shows edits at once, takes over a new value and reports the chosen country", async () => {
  const onChangeCountry = jest.fn();
  render(<FormPhoneInput value="" onChangeCountry={onChangeCountry} />);
  await userEvent.type(screen.getByLabelText("Phone Number"), "300");
  expect(screen.getByDisplayValue("300")).toBeOnTheScreen();

  // The parent's value was "" while "300" was typed, and the field still showed the edit. A
  // changed `value` prop must then replace that local text.
  screen.rerender(<FormPhoneInput value="3211234567" onChangeCountry={onChangeCountry} />);
  expect(screen.getByDisplayValue("3211234567")).toBeOnTheScreen();

  await chooseCountry("Germany");
  expect(onChangeCountry).toHaveBeenCalledWith(expect.objectContaining({ cca2: "DE", callingCode: ["49"] }));
  expect(screen.getByText("+49")).toBeOnTheScreen();
});

test("the classic phone field reports a calling code and a network only when they are chosen", async () => {
  const callingCode = jest.fn();
  const onChangeProvider = jest.fn();
  render(
    <CustomInput
      label="Phone Number"
      callingCode={callingCode}
      renderNetworkProviderList
      onChangeProvider={onChangeProvider}
      error="Too short"
      providerError="Pick a network"
    />,
  );
  expect(screen.getByText("Too short")).toBeOnTheScreen();
  // Both messages are passed in, but with `error` set only that one may show.
  expect(screen.queryByText("Pick a network")).toBeNull();

  await userEvent.press(screen.getByRole("button", { name: "Mobile network" }));
  await userEvent.press(screen.getByRole("menuitem", { name: "Ufone" }));
  expect(onChangeProvider).toHaveBeenCalledWith(expect.objectContaining({ value: "Ufone" }), 3);
  expect(screen.queryByText("Ufone")).toBeNull();

  await chooseCountry("Germany");
  // Comparing the whole list of calls also proves that nothing was reported on mount or when the
  // network was chosen: the single call is the one for Germany.
  expect(callingCode.mock.calls).toEqual([["+49"]]);
});

test("a picker row shows its placeholder until it has a value, and ignores taps when locked", async () => {
  const onPress = jest.fn();
  const row = { type: PICKER, heading: "City", placeHolder: "Select city", onPress } as const;
  render(<TextInputView {...row} />);
  await userEvent.press(screen.getByText("Select city"));

  // The label now holds heading and value. The row is locked, so the count of one below can come
  // only from the first press.
  screen.rerender(<TextInputView {...row} value="Lahore" editable={false} />);
  await userEvent.press(screen.getByRole("button", { name: "City, Lahore" }));
  expect(onPress).toHaveBeenCalledTimes(1);
});
