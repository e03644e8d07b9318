import { type Amount, readAmount } from "@/model/amount";

/** Stands in the place of an amount that nobody knows. */
export const UNKNOWN = "N/A";

/** Groups digits in threes and rounds nothing: 24500.5 gives "24,500.5". */
export const numberWithCommas = (value: number | string) => String(value).replace(/\B(?=(\d{3})+(?!\d))/g, ",");

/**
 * Whole rupees, grouped by hand so that no phone's locale data can change them: "Rs. 1,500". A text that is grouped
 * already keeps its form, and a word such as "FREE" comes back as it is.
 */
export function pkrCommaSeparatedCurrency(value: Amount, withPrefix = true) {
  const prefix = withPrefix ? "Rs. " : "";
  const text = typeof value === "string" ? value.replace(/^\s*Rs\.?/, "").trim() : "";
  if (text && !/\d/.test(text)) return text;
  if (text.includes(",")) return prefix + text;

  const amount = readAmount(value);
  return amount === undefined ? UNKNOWN : prefix + numberWithCommas(Math.round(amount));
}

export const formatPrice = (amount: Amount) => pkrCommaSeparatedCurrency(amount);

/** Keeps the paisas, unlike `formatPrice`. */
export function exactPrice(value: Amount) {
  const amount = readAmount(value);
  return amount === undefined ? UNKNOWN : `Rs. ${numberWithCommas(Math.round(amount * 100) / 100)}`;
}

/** The amount as it was sent, neither grouped nor rounded. */
export const plainPrice = (amount: Amount) => (readAmount(amount) === undefined ? UNKNOWN : `Rs. ${amount}`);
