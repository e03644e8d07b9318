import { formatPrice, pkrCommaSeparatedCurrency, readAmount } from "./price";

test.each([
  [999, "Rs. 999"],
  [999.6, "Rs. 1,000"],
  ["1234567.2", "Rs. 1,234,567"],
  [-100, "Rs. -100"],
  ["1,500", "Rs. 1,500"],
  ["FREE", "FREE"],
  [undefined, "Rs. 0"],
])("%p is shown as %p", (amount, shown) => {
  expect(formatPrice(amount)).toBe(shown);
  expect(pkrCommaSeparatedCurrency(amount, false)).toBe(shown.replace("Rs. ", ""));
});

test("an amount is read out of a fee's text", () => {
  const fees = ["Rs. 1,500", "Rs. 2,000 - 3,000", "1,500.50", "Free for 2 days", "on request", Number.NaN];
  expect(fees.map(readAmount)).toEqual([1500, 2000, 1500.5, 0, 0, 0]);
});
