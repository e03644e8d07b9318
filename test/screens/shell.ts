import type { ScreenCase } from "./screenCase";

export const shellScreens: ScreenCase[] = [
  { route: "Onboarding", shows: "Next" },
  // The splash has no text; it has done its work when the tabs show.
  { route: "AuthLoading", shows: "Bookings", loads: ["callCenterNumbers", "register_for_notifications"] },
];
