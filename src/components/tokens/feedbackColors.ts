/** What the feedback forms add to the classic palette. */
export const feedbackColors = {
  unhappyTint: "rgba(240, 17, 17, 0.15)",
  thumbDownTint: "rgba(240, 17, 17, 0.2)",
  thumbUpTint: "#EAF3EA",
  disabledButton: "#D0D0D0",
  scrim: "rgba(13, 13, 12, 0.5)",
  notSatisfied: "#fccfcf",
  moderate: "#FFD79D",
  satisfied: "#D4D4FF",
};
