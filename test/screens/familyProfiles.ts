/*
 * Opens the list of patients and the form that adds one.
 */
import type { ScreenCase } from "./screenCase";

export const familyProfilesScreens: ScreenCase[] = [
  { route: "Users", as: "regular", shows: "Nasreen Khan", loads: ["fetch_patients"] },
  { route: "AddProfile", as: "regular", shows: /^Relationship to Patient/ },
];
