/** The server sends numbers also as text. Unreadable ones count as 0. */
export type ServerNumber = number | string | null | undefined;

export const leadingNumber = (value: ServerNumber) => Number.parseFloat(String(value)) || 0;

export const roundTo = (value: number, decimals: number) => Math.round(value * 10 ** decimals) / 10 ** decimals;

export const within = (value: number, min: number, max: number) => Math.min(Math.max(value, min), max);
