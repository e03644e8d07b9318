/*
 * Expects a seeded doctor's name anywhere in a text of the favourites.
 */
import { DOCTORS } from "@sandbox/directory/seed/namedDoctors";

import type { ScreenCase } from "./screenCase";

export const favoriteDoctorsScreens: ScreenCase[] = [
  { route: "FavDoctors", as: "regular", shows: new RegExp(DOCTORS.threeClinics.name), loads: ["favorite_doctors"] },
];
