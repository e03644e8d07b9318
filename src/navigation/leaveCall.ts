import type { NavigationState } from "@react-navigation/native";

import { closeRoutes } from "@foundation/stacks/closeRoutes";

import { navigateToSpecificTab, type ScreenContext } from "./NavigationHelpers";
import { rootStack } from "./NavigationService";
import type { RouteName, TabName } from "./routeParams";

/** Where a call is joined, or waited for. */
const STEPS_TO_CALL = new Set<string>([
  "BottomTabs",
  "BottomTabsOne",
  "AppointmentDetail",
  "AppointmentDetailRedesigned",
  "SelectSpeciality",
  "InstantConsultationSpeciality",
] satisfies RouteName[]);

/**
 * Whether a screen only led to the call, and may close with it. A waiting room whose doctor has yet to come did not: the call has
 * interrupted it, like the Fit tab. The checkout of a paid call may close, as its last step opens from Home again.
 */
function hasLedToCall({ name, params = {}, state }: NavigationState["routes"][number]) {
  const isWaiting = "isWaiting" in params && params.isWaiting;
  const isPaid = "isPaid" in params && params.isPaid;
  const tab = state?.routes[state.index ?? 0];
  return (STEPS_TO_CALL.has(name) || isPaid) && !isWaiting && tab?.name !== "DurAdez";
}

/**
 * Closes the screen that follows a call, and the steps that led to the call, so that back doesn't reach them. What the call has
 * interrupted then shows, such as a form, or else the tab.
 */
export function leaveCall(screen: ScreenContext & { route: { key: string } }, tab: TabName) {
  const routes = rootStack.getState()?.routes ?? [];
  const isOwn = ({ key }: { key?: string }) => key === screen.route.key;
  const own = routes.findIndex((route) => isOwn(route) || route.state?.routes.some(isOwn));
  // The press can come again while the screen slides away.
  if (own === -1) return;
  const interrupted = routes.findLastIndex((route, position) => position < own && !hasLedToCall(route));
  if (interrupted !== -1) return closeRoutes(rootStack, (_, position) => position > interrupted && position <= own);
  closeRoutes(rootStack, (_, position) => position > 0 && position < own);
  navigateToSpecificTab(screen, tab);
}
