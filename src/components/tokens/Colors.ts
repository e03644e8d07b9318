import { palette } from "@foundation/colors/palette";

/** The redesigned palette. */
export const Colors = {
  ...palette,
  content: { ...palette.content, info: { ...palette.content.info, emphasis: "#0165C1" } },
  onboarding: {
    bg: { doctor: "#0E1822", food: "#17120D", progress: "#0C0F12", weight: "#080B14", health: "#080C0B" },
    glow: { health: "#F0A93B" },
  },
};
