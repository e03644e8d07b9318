/** The brand's blue: the palette, the launcher icon and the splash screen take it from here. */
export const NAVY = "#004182";
