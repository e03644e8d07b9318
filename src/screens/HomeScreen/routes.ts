import type { SelectedLocation } from "@/model/location";
import { identityOf, notAvailableYet, route } from "@/Router/routeDefinition";

export interface HomeScreenParams {
  location?: SelectedLocation | null;
  refreshScreen?: boolean;
  showReferralPopup?: boolean;
  appointmentId?: string;
}

export type HomeRoutes = { HomeScreen: HomeScreenParams | undefined };

export const homeRoute = route("HomeScreen", {
  screen: notAvailableYet,
  identity: ({ appointmentId }) => identityOf([appointmentId]),
});
