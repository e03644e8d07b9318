/*
 * Opens the home screen as guest and signed in; the latter also loads the user.
 */
import type { ScreenCase } from "./screenCase";

const loads = ["home/cards", "home/fetch-home-screen"];

export const homeScreens: ScreenCase[] = [
  { route: "HomeScreen", variant: "guest", shows: "Fit by heliva", loads },
  { route: "HomeScreen", as: "regular", shows: "Ongoing Activity", loads: [...loads, "v5/hv/user"] },
];
