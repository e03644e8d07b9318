import type { SelectedLocation } from "@/model/location";
import { identityOf, route } from "@/Router/routeDefinition";

import { Home } from "./Home";

export interface HomeScreenParams {
  location?: SelectedLocation | null;
  refreshScreen?: boolean;
  showReferralPopup?: boolean;
  appointmentId?: string;
}

export type HomeRoutes = { HomeScreen: HomeScreenParams | undefined };

export const homeRoute = route("HomeScreen", {
  screen: { bundled: Home },
  identity: ({ appointmentId }) => identityOf([appointmentId]),
});
