/** The colours that only the classic listings use. */
export const listingColors = {
  pillFill: "#F7F8FB",
  appliedPillFill: "#D4D4FF",
  barShadow: "0 2px 4px rgba(0, 0, 0, 0.08)",
  tabShadow: "0 0 6px rgba(0, 0, 0, 0.2)",
  veil: "rgba(255, 255, 255, 0.5)",
  platinumBorder: "rgba(255, 158, 21, 0.35)",
  onlineBand: "rgba(222, 222, 253, 1)",
  onlineButton: "rgba(243, 243, 255, 1)",
  onlineDot: "#3cc343",
  link: "#3F3F3F",
};
