import { accountScreens } from "./account";
import { familyProfilesScreens } from "./familyProfiles";
import { favoriteDoctorsScreens } from "./favoriteDoctors";
import type { ScreenCase } from "./screenCase";

export const ALL_SCREENS: ScreenCase[] = [
  // One feature to a line.
  ...accountScreens,
  ...familyProfilesScreens,
  ...favoriteDoctorsScreens,
];
