/** Rupees as the server sends them: a number, or a text such as "1,250", "Rs. 1,250" or "FREE". */
export type RupeeAmount = number | string;

/** Any field of a reply may be missing, whatever its record says. */
export type Amount = RupeeAmount | null | undefined;

/**
 * The first number in an amount, and 0 for "FREE". An amount that is missing or names no number is unknown: it gives
 * `undefined`, and never 0, so that nobody is charged or shown a price that no one named.
 */
export function readAmount(amount: Amount) {
  if (typeof amount === "number") return Number.isFinite(amount) ? amount : undefined;
  if (typeof amount !== "string") return undefined;
  if (/free/i.test(amount)) return 0;
  const number = /-?\d+(\.\d+)?/.exec(amount.replaceAll(",", ""));
  return number ? Number(number[0]) : undefined;
}

/** Without its paisas, which are dropped and not rounded. */
export function readWholeAmount(amount: Amount) {
  const rupees = readAmount(amount);
  return rupees === undefined ? undefined : Math.trunc(rupees);
}

/** Whether an amount is known to be more than nothing. */
export const isPositive = (amount: Amount) => (readAmount(amount) ?? 0) > 0;
