import { navigatorHeaderStyles } from "@/components/navigationHeader";
import { route } from "@/navigation/routeDefinition";
import { userRoute } from "@/navigation/userRoute";

declare module "@/navigation/routeParams" {
  interface RouteParams {
    /** `passwordSet` leaves the password field out. */
    UpdateProfile: { passwordSet?: boolean } | undefined;
    LeaveFeedBackForm: undefined;
    AccountDeleteSuccess: { dayCount?: number | string };
  }
}

export const accountRoutes = [
  userRoute("UpdateProfile", { screen: () => import("./myProfile/MyProfile").then((file) => file.MyProfile) }),
  // Nothing in the app opens this one.
  userRoute("LeaveFeedBackForm", {
    screen: () => import("./deletion/LeaveFeedBackForm").then((file) => file.LeaveFeedBackForm),
    header: { title: "Leave your feedback", headerTitleStyle: navigatorHeaderStyles.largeTitle },
  }),
  route("AccountDeleteSuccess", {
    screen: () => import("./deletion/AccountDeleteSuccess").then((file) => file.AccountDeleteSuccess),
    options: { gestureEnabled: false },
  }),
];
