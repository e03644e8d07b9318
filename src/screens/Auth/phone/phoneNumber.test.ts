/*
 * Checks the number helpers with tables of typed input, mostly Pakistani, with a British number as
 * the contrast.
 */
import { getFormatedNumber, getFormattedPhoneNumberWithoutZero, hasUnknownPrefix, isNumberValid } from "./phoneNumber";

// "0036" is left with two digits once its zeros are gone, too few to judge. An empty stored list
// falls back to the built-in prefixes, while ["36"] replaces them, so 0300 becomes unknown and
// 0361 known.
test.each([
  ["+92", "0036", undefined, false],
  ["+92", "0361", undefined, true],
  ["+92", "421", undefined, true],
  ["+92", "0300", [], false],
  ["+92", "0300", ["36"], true],
  ["+92", "0361", ["36"], false],
  ["+44", "7400", undefined, false],
])("%s %s with the stored prefixes %j has an unknown prefix: %s", (callingCode, number, stored, expected) => {
  expect(hasUnknownPrefix({ callingCode, number }, stored)).toBe(expected);
});

// A trailing space is trimmed away, but one inside the number makes it invalid.
test.each([
  ["03001234567", true],
  ["3001234567 ", true],
  ["300 1234567", false],
  ["3001234567abc", false],
  ["3001", false],
  ["", false],
])("%j can be checked: %s", (number, expected) => {
  expect(isNumberValid({ callingCode: "+92", number })).toBe(expected);
});

test.each([
  ["+92", "03001234567 ", "3001234567", "+923001234567"],
  ["+44", "07400123456", "07400123456", "+44 7400 123456"],
])("%s %j goes to the back end as %s and to the sign-in service as %s", (callingCode, number, local, full) => {
  expect(getFormattedPhoneNumberWithoutZero({ callingCode, number })).toBe(local);
  expect(getFormatedNumber({ callingCode, number })).toBe(full);
});
