type Amount = number | string | null | undefined;

/** Groups digits in threes and rounds nothing: 24500.5 gives "24,500.5". */
export const numberWithCommas = (value: number | string) => String(value).replace(/\B(?=(\d{3})+(?!\d))/g, ",");

/**
 * Whole rupees, grouped by hand so that no phone's locale data can change them: "Rs. 1,500". A missing amount is 0,
 * and a word such as "FREE" comes back as it is.
 */
export function pkrCommaSeparatedCurrency(value: Amount, withPrefix = true) {
  const prefix = withPrefix ? "Rs. " : "";
  if (typeof value === "string" && value.includes(",")) return prefix + value;

  const amount = Number(value ?? 0);
  if (!Number.isFinite(amount)) return typeof value === "string" ? value : `${prefix}0`;
  return prefix + numberWithCommas(Math.round(amount));
}

export const formatPrice = (amount: Amount) => pkrCommaSeparatedCurrency(amount);

/** The first number in a fee as it is shown: "Rs. 2,000 - 3,000" gives 2000, and "FREE" 0. */
export function readAmount(fee: Amount) {
  if (typeof fee === "number") return Number.isFinite(fee) ? fee : 0;
  if (!fee || /free/i.test(fee)) return 0;
  return Number(/\d+(\.\d+)?/.exec(fee.replaceAll(",", ""))?.[0] ?? 0);
}
