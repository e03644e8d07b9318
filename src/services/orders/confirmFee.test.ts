/*
 * Checks two ways for a fee to be absent: one left out lets the payment go on with the screen
 * untouched, while one that was waived refuses it, in words of its own.
 */
import { failureText } from "@/api/core/failures";

import { confirmFee } from "./confirmFee";

test("a fee that the server leaves out stands in no payment's way", async () => {
  const show = jest.fn();
  await confirmFee({ shown: "1,800", lookUp: async () => ({ fee: "" }), feeOf: ({ fee }) => fee, show });
  expect(show).not.toHaveBeenCalled();
});

test("a fee that has gone is not called one of nothing", async () => {
  const confirmed = confirmFee({ shown: "1,800", lookUp: async () => "FREE", feeOf: (fee) => fee, show: jest.fn() });
  await expect(confirmed.catch(failureText)).resolves.toMatch(/^There is no fee any more/);
});
