/*
 * Carries out a press on a service tile. The store is prepared and the press logged first, whether
 * or not sign-in follows, and only then is the destination chosen.
 */
import { NavigateTo, type ScreenContext } from "@/navigation/NavigationHelpers";
import { AnalyticsService } from "@/services/analytics/AnalyticsService";
import { setBookingType } from "@/state/slices/booking";
import { clearLabCart } from "@/state/slices/labTest";
import type { AppDispatch } from "@/state/store";

import type { Service } from "./serviceConfig";

type Caller = ScreenContext & { dispatch: AppDispatch; signedIn: boolean };

/** Fixes the booking type that the later screens read, then opens the service, through sign-in where it needs one. */
export function navigateToService(service: Service, caller: Caller, extraParams?: object) {
  const { label, screen, nestedScreen, nestedParams } = service;

  caller.dispatch(setBookingType(service.bookingType));
  if (service.clearCart) caller.dispatch(clearLabCart());
  AnalyticsService.logUserAction("click", "service", {
    entity_name: label,
    screen_name: "home",
    source_of_action: "home-screen",
  });

  // Sign-in is told only the screen to go on to. The service's parameters are not passed, and no
  // landing is logged.
  if (service.requiresAuth && !caller.signedIn) {
    NavigateTo(caller, "Auth", { bookingObj: null, goSomeWhere: screen });
    return;
  }

  // Later spreads win, so `extraParams` override the service's own. Medicines opens its stack with
  // `{ screen: "MedicineListing", params: { pharmacyId: 1 } }`.
  const params = { ...service.params, ...extraParams };
  NavigateTo(caller, screen, nestedScreen ? { screen: nestedScreen, params: { ...nestedParams, ...params } } : params);
  AnalyticsService.logScreenView("landing", screen, { source_of_action: "home service press" });
}
