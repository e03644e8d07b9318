/*
 * Opens the insured account's home and names the six requests it makes on opening.
 */
import type { ScreenCase } from "./screenCase";

export const insuredHomeScreens: ScreenCase[] = [
  {
    route: "InsuredHomeScreen",
    as: "insured",
    shows: "Your Package Covers:",
    loads: [
      "home/cards",
      "insurance/home",
      "insurance/specializations",
      "health_zone/home_videos",
      "corporate_insurance/package",
      "v5/hv/user",
    ],
  },
];
