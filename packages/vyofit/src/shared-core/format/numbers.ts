/** The server sends numbers also as text, which may be grouped ("1,250"). Unreadable ones count as 0. */
export type ServerNumber = number | string | null | undefined;

export const leadingNumber = (value: ServerNumber) => Number.parseFloat(String(value).replaceAll(",", "")) || 0;

/** A typed number as code writes it: many keyboards offer a comma for the decimal point. */
export const withPoint = (typed: string) => typed.replace(",", ".");

export const roundTo = (value: number, decimals: number) => Math.round(value * 10 ** decimals) / 10 ** decimals;

export const within = (value: number, min: number, max: number) => Math.min(Math.max(value, min), max);

/** As the server sends it, but for the endless decimals of a third, which would run into what stands beside it. */
export const formatPlain = (value: ServerNumber) => String(roundTo(leadingNumber(value), 2));

export const formatPercent = (value: ServerNumber) => `${formatPlain(value)}%`;

const grouped = (value: number, { compact = false, locale = "en-US" } = {}) =>
  (Math.round(value) || 0).toLocaleString(locale, compact ? { notation: "compact", maximumFractionDigits: 1 } : {});

export const formatKcal = (value: ServerNumber, unit?: string, options?: { compact?: boolean; locale?: string }) =>
  grouped(leadingNumber(value), options) + (unit ? ` ${unit}` : "");

export function formatWeight(value: ServerNumber, compact = false) {
  const grams = leadingNumber(value);
  if (grams >= 1_000_000) return `${Math.round(grams / 1_000_000)} t`;
  return grams >= 1000 ? `${grouped(grams / 1000, { compact })} kg` : `${grouped(grams, { compact })} g`;
}
