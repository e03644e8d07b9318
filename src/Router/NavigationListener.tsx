import { CommonActions } from "@react-navigation/native";
import { useEffect } from "react";

import { navigationRef, screenInView } from "@/navigation/NavigationService";
import { signInToFit } from "@/services/account/fitSignIn";
import { AnalyticsService } from "@/services/analytics/AnalyticsService";
import { UserActionTypes } from "@/services/analytics/eventTypes";
import { logGA4AndWebEngageEvent } from "@/services/analytics/logGA4AndWebEngageEvent";
import { currentUser } from "@/state/store";
import { onRouteCommand } from "@platform/routeCommands";
import { subscribeToSDKEvents } from "@vyofit/hostBridge";

import { useLinkingService } from "./links/useLinkingService";
import { routeNames } from "./routeTable";
import { useClosingAtSignOut } from "./useClosingAtSignOut";

/** Who is signed in to the app has only been missed by the fitness module. Anyone else signs in first. */
function signInForFit() {
  AnalyticsService.logUserAction(UserActionTypes.CLICK, "button", {
    entity_name: "Login Now",
    screen_name: "Fit Home landing",
    source_of_action: "Fit",
  });
  if (currentUser().token) return signInToFit();
  const goSomeWhere = navigationRef.getCurrentRoute()?.name === "DurAdez" ? "DurAdez" : "HomeScreen";
  navigationRef.reset({ index: 1, routes: [{ name: "BottomTabs" }, { name: "Auth", params: { goSomeWhere } }] });
}

/** As the screen in view would, which closes what it returns over. */
function openNamedRoute({ route, params }: { route: string; params?: object }) {
  const isKnown = routeNames.some((name) => name === route);
  if (isKnown) screenInView().navigation.dispatch(CommonActions.navigate(route, params));
  return isKnown;
}

/** Listens to everything that opens and closes routes from outside the screens. */
export function NavigationListener() {
  useLinkingService();
  useClosingAtSignOut();
  useEffect(
    () =>
      subscribeToSDKEvents({
        LOG_GA4_AND_WEBENGAGE_EVENTS_FIT_SDK: logGA4AndWebEngageEvent,
        login: signInForFit,
        OPENED_SIGNED_OUT: signInToFit,
      }),
    [],
  );
  useEffect(() => onRouteCommand(openNamedRoute), []);
  return null;
}
