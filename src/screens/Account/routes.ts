import { navigatorHeaderStyles } from "@/components/navigationHeader";
import { notAvailableYet, route } from "@/Router/routeDefinition";

export type AccountRoutes = {
  /** `passwordSet` leaves the password field out. */
  UpdateProfile: { passwordSet?: boolean } | undefined;
  LeaveFeedBackForm: undefined;
  AccountDeleteSuccess: { dayCount: number | string };
};

export const accountRoutes = [
  route("UpdateProfile", { screen: notAvailableYet }),
  route("LeaveFeedBackForm", {
    screen: notAvailableYet,
    header: { title: "Leave your feedback", headerTitleStyle: navigatorHeaderStyles.largeTitle },
  }),
  route("AccountDeleteSuccess", { screen: notAvailableYet, options: { gestureEnabled: false } }),
];
