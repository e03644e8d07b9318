import type { NavigatorScreenParams } from "@react-navigation/native";

import { route } from "@/navigation/routeDefinition";
import type { FitParams } from "@vyofit/shared-core/navigation/fitParams";

declare module "@/navigation/routeParams" {
  interface RouteParams {
    /** The module's routes are reached through the tab only: some share a name with the host's. */
    DurAdez: NavigatorScreenParams<FitParams> | undefined;
  }
}

export const fitTab = route("DurAdez", {
  screen: () => import("@vyofit/HelivaFitRoot").then((file) => file.HostedFitRoot),
});
