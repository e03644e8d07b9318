import { useEffect } from "react";

import type { RouteName, ScreenProps } from "@/navigation/routeParams";
import { ATTEMPT_ROUTES, endBookingAttempt } from "@/widgets/booking/unpaidAppointments";
import { closeRoutes } from "@foundation/stacks/closeRoutes";

const isOver = (route: string) => ATTEMPT_ROUTES.has(route) || route === "PaymentConfirmation";

/**
 * Takes the finished checkout out from under its confirmation, with the slots that led to it. Left there, it could be
 * returned to, and would book again or move the appointment that is already paid.
 */
export function useCloseCheckout({ navigation, route: { key } }: ScreenProps<RouteName>) {
  useEffect(() => {
    endBookingAttempt();
    const own = navigation.getState().routes.findIndex((route) => route.key === key);
    // A link may have opened what lies above.
    closeRoutes(navigation, ({ name }, position) => position < own && isOver(name));
  }, [navigation, key]);
}
