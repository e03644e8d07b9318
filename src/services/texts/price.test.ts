import { exactPrice, formatPrice, pkrCommaSeparatedCurrency, plainPrice } from "./price";

test.each([
  [999, "Rs. 999"],
  [999.6, "Rs. 1,000"],
  ["1234567.2", "Rs. 1,234,567"],
  [-100, "Rs. -100"],
  ["1,500", "Rs. 1,500"],
  ["Rs. 1,500", "Rs. 1,500"],
  ["FREE", "FREE"],
  [0, "Rs. 0"],
  [undefined, "N/A"],
  [Number.NaN, "N/A"],
  ["", "N/A"],
])("%p is shown as %p", (amount, shown) => {
  expect(formatPrice(amount)).toBe(shown);
  expect(pkrCommaSeparatedCurrency(amount, false)).toBe(shown.replace("Rs. ", ""));
});

test("an amount may keep its paisas, or the form that it was sent in", () => {
  expect([24500.5, "1,250", null].map(exactPrice)).toEqual(["Rs. 24,500.5", "Rs. 1,250", "N/A"]);
  expect([24500, "1,250", null].map(plainPrice)).toEqual(["Rs. 24500", "Rs. 1,250", "N/A"]);
});
