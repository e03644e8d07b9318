/** The brand's blue: both palettes, the launcher icon and the splash screen take it from here. */
export const NAVY = "#004182";
