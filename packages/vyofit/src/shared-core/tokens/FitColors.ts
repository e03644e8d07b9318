import { palette } from "@foundation/colors/palette";

/** The module's own palette. */
export const FitColors = {
  ...palette,
  content: { ...palette.content, info: { ...palette.content.info, emphasis: "#004280" } },
};

export const { background, content, stroke } = FitColors;
