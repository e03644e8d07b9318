/*
 * Lists the account screens as data: the route, who is signed in, and a text that it shows.
 */
import type { ScreenCase } from "./screenCase";

export const accountScreens: ScreenCase[] = [
  { route: "UpdateProfile", as: "regular", shows: "Update Profile" },
  {
    route: "LeaveFeedBackForm",
    as: "regular",
    shows: "I have another account",
    loads: ["request_deletion_feedback_options"],
  },
  { route: "AccountDeleteSuccess", params: () => ({ dayCount: 7 }), shows: /in next 7 days/ },
];
