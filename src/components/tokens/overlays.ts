/** What dims or lifts a layer above the screen. */
export const overlays = {
  scrim: "rgba(0, 0, 0, 0.5)",
  darkScrim: "rgba(0, 0, 0, 0.6)",
  deepScrim: "rgba(0, 0, 0, 0.7)",
  inkScrim: "rgba(7, 8, 8, 0.5)",
  overPicture: "rgba(5,5,5,0.5)",
  cardShadow: "0 1px 6px rgba(0, 50, 99, 0.08)",
  barShadow: "0 2px 8px rgba(0, 0, 0, 0.12)",
  floatingShadow: "0 4px 16px rgba(0, 0, 0, 0.18)",
  focusRing: "0 0 0 3px rgba(31, 88, 145, 0.2)",
};
