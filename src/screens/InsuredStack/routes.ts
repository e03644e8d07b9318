/*
 * Registers the insured home route, whose screen is imported on demand and takes the parameters of
 * HomeScreen.
 */
import { route } from "@/navigation/routeDefinition";

declare module "@/navigation/routeParams" {
  interface RouteParams {
    InsuredHomeScreen: RouteParams["HomeScreen"];
  }
}

export const insuredHomeRoute = route("InsuredHomeScreen", {
  screen: () => import("./home/InsuredHomeScreen").then((file) => file.InsuredHomeScreen),
});
