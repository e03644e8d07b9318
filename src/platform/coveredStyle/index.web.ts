/** Keeps the keyboard and screen readers out of a covered screen without losing its layout or scroll position. */
export const coveredStyle = { visibility: "hidden" };
