/*
 * Registers the splash under AuthLoading, imported up front rather than on demand, without params.
 */
import { route } from "@/navigation/routeDefinition";

import { SplashScreen } from "./SplashScreen";

declare module "@/navigation/routeParams" {
  interface RouteParams {
    AuthLoading: undefined;
  }
}

export const splashRoutes = [route("AuthLoading", { screen: { bundled: SplashScreen } })];
