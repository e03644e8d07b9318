/*
 * Runs `readAmount` over two tables: values that must give an exact number, and values that must
 * give `undefined` rather than 0.
 */
import { readAmount } from "./amount";

test.each([
  [1500.5, 1500.5],
  ["1,250", 1250],
  ["Rs. 2,000 - 3,000", 2000],
  ["Rs.1,500.50", 1500.5],
  [-100, -100],
  ["-100", -100],
  ["0", 0],
  ["Free for 2 days", 0],
])("%p is an amount of %d", (amount, rupees) => {
  expect(readAmount(amount)).toBe(rupees);
});

test.each([undefined, null, "", "on request", Number.NaN, Infinity])("%p is no amount", (amount) => {
  expect(readAmount(amount)).toBeUndefined();
});
