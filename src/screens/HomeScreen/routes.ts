/*
 * Defines the home screen's route and adds its parameters to the app-wide `RouteParams` type, so
 * that navigation to it is type-checked.
 */
import type { SelectedLocation } from "@/model/location";
import { identityOf, route } from "@/navigation/routeDefinition";

import { Home } from "./Home";

export interface HomeScreenParams {
  location?: SelectedLocation | null;
  refreshScreen?: boolean;
  showReferralPopup?: boolean;
  appointmentId?: string;
}

declare module "@/navigation/routeParams" {
  interface RouteParams {
    HomeScreen: HomeScreenParams | undefined;
  }
}

export const homeRoute = route("HomeScreen", {
  screen: { bundled: Home },
  // Only the appointment id counts towards the identity; a changed location or refresh flag does
  // not.
  identity: ({ appointmentId }) => identityOf([appointmentId]),
});
