/*
 * Ties the consultation's screens to route names and gives the native call activities the
 * components to show. The components named here come through dynamic imports, so a screen's module
 * is fetched when its loader runs and not when the routes are set up.
 */
import { nestedStack, route, type ScreenRoute } from "@/navigation/routeDefinition";
import { userRoute } from "@/navigation/userRoute";

/**
 * Used by the `CallScreen` route and by `full_screen` alike, so both end up at the same component.
 */
const callScreen = () => import("./incoming/CallScreen").then((file) => file.CallScreen);
const landingView = () => import("./classic/landing/LandingView").then((file) => file.LandingView);

const title = "Video Consultation";

export const videoConsultationRoutes = [
  userRoute("VideoConsultation", {
    screen: () => import("./VideoConsultation").then((file) => file.VideoConsultation),
    options: { gestureEnabled: false },
  }),
  route("CallScreen", { screen: callScreen }),
];

/** The classic call, which ends on another feature's feedback screen. */
export const CallStack = (feedback: ScreenRoute) =>
  nestedStack("CallStack", [
    route("LandingView", { screen: landingView, options: { title } }),
    route("CallScreenActivity", {
      screen: () => import("./classic/inCall/CallScreenActivity").then((file) => file.CallScreenActivity),
      options: { title, gestureEnabled: false },
    }),
    feedback,
  ]);

/** The root components that the native call activities show. */
export const callWindows = { full_screen: callScreen, permission_screen: landingView };
