/*
 * Checks how dates of birth and phones are taken apart for a form and put together again for
 * sending.
 */
import { buildDob, parseDob } from "./birthDate";
import { BLANK_PERSON, errorsOf, personRules } from "./person";
import { joinPhone, splitPatientPhone } from "./splitPhone";

describe("a date of birth", () => {
  // Months count from 0, so this is 15 June 2026 at 9:00 local time. A birth date is midnight of
  // its day, so the 15th still passes and the 16th does not.
  beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 5, 15, 9) }));
  // Gives the tests that follow the real clock again.
  afterEach(() => jest.useRealTimers());

  // `Date` rolls impossible days over, which exposes them: 31 April becomes 1 May, and 0 May
  // becomes 30 April, so the month no longer matches. "5." passes because `parseInt` stops at the
  // dot.
  it.each([
    ["5", "June", "1990", "1990-06-05"],
    ["5.", "June", "1990", "1990-06-05"],
    ["29", "February", "2024", "2024-02-29"],
    ["15", "June", "2026", "2026-06-15"],
    ["16", "June", "2026", ""],
    ["29", "February", "2023", ""],
    ["31", "April", "1990", ""],
    ["0", "May", "1990", ""],
    ["1", "", "1990", ""],
    ["1", "May", "1899", ""],
  ])("%s %s %s is sent as '%s'", (day, month, year, sent) => expect(buildDob({ day, month, year })).toBe(sent));

  // Month 13 has no name and opens empty, while "36" does not split into three parts and opens as
  // a blank date.
  it.each([
    ["1990-06-05", { day: "05", month: "June", year: "1990" }],
    ["1990-06-15T00:00:00-05:00", { day: "15", month: "June", year: "1990" }],
    ["1990-13-05", { day: "05", month: "", year: "1990" }],
    ["36", { day: "", month: "", year: "" }],
  ])("%s opens in its parts", (stored, parts) => expect(parseDob(stored)).toEqual(parts));
});

// Only a Pakistani number loses its leading zero, so the one under +44 keeps it. No country has
// +999, so the code is cut after four digits, and the two parts still join to the stored phone.
it.each([
  ["+923001234567", "+92", "+92", "3001234567"],
  ["03001234567", undefined, "+92", "3001234567"],
  ["923001234567", "+92", "+92", "3001234567"],
  ["+971501234567", "+92", "+971", "501234567"],
  ["+9203001234567", "+44", "+92", "3001234567"],
  ["07911123456", "+44", "+44", "07911123456"],
  ["+999501234567", "+92", "+9995", "01234567"],
  [undefined, "+92", "+92", ""],
])("splits the phone %s of an account under %s", (phone, accountCode, callingCode, number) => {
  expect(splitPatientPhone(phone, accountCode)).toEqual({ callingCode, number });
});

// `joinPhone` lets the phone library drop a foreign zero, but leaves a Pakistani number as typed,
// so the rule can refuse it.
it("accepts a foreign phone as it was stored, and no Pakistani one with its zero", () => {
  const foreign = { ...BLANK_PERSON, ...splitPatientPhone("+971501234567", "+92") };
  expect(joinPhone(foreign)).toBe("+971501234567");
  expect(errorsOf(foreign, personRules).number).toBeUndefined();
  expect(joinPhone({ ...foreign, number: "0501234567" })).toBe("+971501234567");
  expect(errorsOf({ ...BLANK_PERSON, number: "03001234567" }, personRules).number).toBeDefined();
});
