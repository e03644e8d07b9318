/** Keeps the keyboard and screen readers out of a covered screen without losing its layout or scroll position. */
export const coveredStyle = { visibility: "hidden" };

/** The same, once the panel has had the time to slide out. */
export const slidAwayStyle = { ...coveredStyle, transitionProperty: "visibility", transitionDelay: "300ms" };
