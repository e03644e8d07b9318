import { route } from "@/Router/routeDefinition";

export type OnboardingRoutes = { Onboarding: undefined };

export const onboardingRoutes = [
  route("Onboarding", {
    screen: () => import("./OnboardingScreen").then((file) => file.OnboardingScreen),
    options: { gestureEnabled: false },
  }),
];
