/*
 * Opens DurAdez without an account, expecting the log-in prompt.
 */
import type { ScreenCase } from "./screenCase";

export const fitnessScreens: ScreenCase[] = [
  { route: "DurAdez", variant: "signed out", shows: "Please log in to continue." },
];
