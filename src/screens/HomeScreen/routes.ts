import type { SelectedLocation } from "@/model/location";
import { identityOf, route } from "@/Router/routeDefinition";

export interface HomeScreenParams {
  location?: SelectedLocation | null;
  refreshScreen?: boolean;
  showReferralPopup?: boolean;
  appointmentId?: string;
}

export type HomeRoutes = { HomeScreen: HomeScreenParams | undefined };

export const homeRoute = route("HomeScreen", {
  screen: () => import("./Home").then((file) => file.Home),
  identity: ({ appointmentId }) => identityOf([appointmentId]),
});
