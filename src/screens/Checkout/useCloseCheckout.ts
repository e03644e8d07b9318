import { CommonActions } from "@react-navigation/native";
import { useEffect } from "react";

import type { RouteName, ScreenProps } from "@/navigation/routeParams";
import { ATTEMPT_ROUTES, endBookingAttempt } from "@/widgets/booking/unpaidAppointments";

const isOver = (route: string) => ATTEMPT_ROUTES.has(route) || route === "PaymentConfirmation";

/**
 * Takes the finished checkout out from under its confirmation, with the slots that led to it. Left there, it could be
 * returned to, and would book again or move the appointment that is already paid.
 */
export function useCloseCheckout({ navigation, route: { key } }: ScreenProps<RouteName>) {
  useEffect(() => {
    endBookingAttempt();
    const state = navigation.getState();
    const own = state.routes.findIndex((route) => route.key === key);
    // A link may have opened what lies above.
    const routes = state.routes.filter(({ name }, position) => position >= own || !isOver(name));
    if (routes.length < state.routes.length) {
      navigation.dispatch(CommonActions.reset({ ...state, routes, index: routes.length - 1 }));
    }
  }, [navigation, key]);
}
