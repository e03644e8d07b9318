/** Keeps the keyboard and screen readers out of a covered screen without losing its layout or scroll position. */
export const coveredStyle = { visibility: "hidden", contentVisibility: "hidden" };

/** Keeps them out of a panel, once it has had the time to slide out. */
export const slidAwayStyle = { visibility: "hidden", transitionProperty: "visibility", transitionDelay: "300ms" };

/**
 * A detached screen has no layout here, so its virtualised list would measure every row as empty and draw them all.
 * The screens library loses a screen's style in this mode, which patches/ mends.
 */
export const detachInactiveScreens = false;
