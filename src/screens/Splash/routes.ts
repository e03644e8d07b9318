import { route } from "@/Router/routeDefinition";

import { SplashScreen } from "./SplashScreen";

export type SplashRoutes = { AuthLoading: undefined };

export const splashRoutes = [route("AuthLoading", { screen: { bundled: SplashScreen } })];
