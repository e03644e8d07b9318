import { route } from "@/Router/routeDefinition";
import type { RootStackParams } from "@/Router/routeParams";

export type InsuredRoutes = { InsuredHomeScreen: RootStackParams["HomeScreen"] };

export const insuredHomeRoute = route("InsuredHomeScreen", {
  screen: () => import("./home/InsuredHomeScreen").then((file) => file.InsuredHomeScreen),
});
