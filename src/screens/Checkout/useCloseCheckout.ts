import { CommonActions } from "@react-navigation/native";
import { useEffect } from "react";

import type { RouteName, ScreenProps } from "@/navigation/routeParams";
import { endBookingAttempt } from "@/widgets/booking/unpaidAppointments";

const CHECKOUT_ROUTES = new Set<string>([
  "ConsultationDetails",
  "BookingDetail",
  "Payment",
  "PaymentConfirmation",
] satisfies RouteName[]);

/**
 * Takes the finished checkout out from under its confirmation. Left there, it could be returned to,
 * and would book again or move the appointment that is already paid.
 */
export function useCloseCheckout({ navigation, route: { key } }: ScreenProps<RouteName>) {
  useEffect(() => {
    endBookingAttempt();
    const state = navigation.getState();
    const routes = state.routes.filter((route) => route.key === key || !CHECKOUT_ROUTES.has(route.name));
    if (routes.length < state.routes.length) {
      navigation.dispatch(CommonActions.reset({ ...state, routes, index: routes.length - 1 }));
    }
  }, [navigation, key]);
}
