import { favoriteDoctorsScreens } from "./favoriteDoctors";
import type { ScreenCase } from "./screenCase";

export const ALL_SCREENS: ScreenCase[] = [
  // One feature to a line.
  ...favoriteDoctorsScreens,
];
