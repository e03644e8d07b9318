/*
 * Registers the Onboarding route, which takes no params and has the back-swipe gesture switched
 * off.
 */
import { route } from "@/navigation/routeDefinition";

declare module "@/navigation/routeParams" {
  interface RouteParams {
    Onboarding: undefined;
  }
}

export const onboardingRoutes = [
  route("Onboarding", {
    screen: () => import("./OnboardingScreen").then((file) => file.OnboardingScreen),
    options: { gestureEnabled: false },
  }),
];
