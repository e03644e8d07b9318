import { CommonActions } from "@react-navigation/native";
import { useEffect } from "react";

import { bookingsTab } from "@/navigation/NavigationHelpers";
import type { Destination } from "@/navigation/NavigationService";
import type { AppNavigation, ParamsOf, RouteName } from "@/navigation/routeParams";
import { refreshBalances } from "@/services/account/freshBalance";
import { useLater } from "@foundation/timing/useLater";

const LEAVE_DELAY_MS = 100;

/** What both confirmations do: keep the balance true once the order is paid, and lead out of the checkout for good. */
export function useOrderConfirmed(navigation: AppNavigation, isPaid: boolean) {
  useEffect(() => {
    if (isPaid) void refreshBalances();
  }, [isPaid]);

  const later = useLater(LEAVE_DELAY_MS);
  const resetToOrders = (...above: Destination[]) =>
    navigation.dispatch(CommonActions.reset({ index: above.length, routes: [bookingsTab("lab"), ...above] }));

  return {
    leaveToOrders: () => later(resetToOrders),
    /** Going back from there lands on the lab bookings. */
    openOverOrders: <Name extends RouteName>(name: Name, params: ParamsOf<Name>) => resetToOrders({ name, params }),
  };
}
