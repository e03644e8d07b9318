import { useEffect } from "react";

import { navigationRef, openDestination } from "@/navigation/NavigationService";
import { AnalyticsService } from "@/services/analytics/AnalyticsService";
import { UserActionTypes } from "@/services/analytics/eventTypes";
import { logGA4AndWebEngageEvent } from "@/services/analytics/logGA4AndWebEngageEvent";
import { onRouteCommand } from "@platform/routeCommands";
import { subscribeToSDKEvents } from "@vyofit/hostBridge";

import { useLinkingService } from "./links/useLinkingService";
import { routeNames } from "./routeTable";
import { useClosingAtSignOut } from "./useClosingAtSignOut";

function signInForFit() {
  AnalyticsService.logUserAction(UserActionTypes.CLICK, "button", {
    entity_name: "Login Now",
    screen_name: "Fit Home landing",
    source_of_action: "Fit",
  });
  const goSomeWhere = navigationRef.getCurrentRoute()?.name === "DurAdez" ? "DurAdez" : "HomeScreen";
  navigationRef.reset({ index: 1, routes: [{ name: "BottomTabs" }, { name: "Auth", params: { goSomeWhere } }] });
}

function openNamedRoute({ route, params }: { route: string; params?: object }) {
  const isKnown = routeNames.some((name) => name === route);
  if (isKnown) openDestination({ name: route, params });
  return isKnown;
}

/** Listens to everything that opens and closes routes from outside the screens. */
export function NavigationListener() {
  useLinkingService();
  useClosingAtSignOut();
  useEffect(
    () => subscribeToSDKEvents({ LOG_GA4_AND_WEBENGAGE_EVENTS_FIT_SDK: logGA4AndWebEngageEvent, login: signInForFit }),
    [],
  );
  useEffect(() => onRouteCommand(openNamedRoute), []);
  return null;
}
