import { route } from "@/Router/routeDefinition";

import { SplashScreen } from "./SplashScreen";

export type SplashRoutes = { AuthLoading: undefined };

// Nearly every start shows the splash first, so its code comes with the app's.
export const splashRoutes = [route("AuthLoading", { screen: async () => SplashScreen })];
