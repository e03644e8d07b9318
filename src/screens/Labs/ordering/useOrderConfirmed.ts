import { CommonActions } from "@react-navigation/native";
import { useEffect } from "react";

import { bookingsTab } from "@/navigation/NavigationHelpers";
import type { Destination } from "@/navigation/NavigationService";
import type { AppNavigation, ParamsOf, RouteName } from "@/navigation/routeParams";
import { useAppDispatch } from "@/state/hooks";
import { mergeUser } from "@/state/slices/user";
import { useOnMount } from "@foundation/hooks/useOnMount";

import type { BalanceLeft } from "../params";
import { unpaidLabOrder } from "./placeOrder";

const LEAVE_DELAY_MS = 100;

/** What both confirmations do: keep the balance true once the order is paid, and lead out of the checkout for good. */
export function useOrderConfirmed(navigation: AppNavigation, isPaid: boolean, balanceLeft: BalanceLeft | undefined) {
  const dispatch = useAppDispatch();

  useOnMount(unpaidLabOrder.forget);
  useEffect(() => {
    if (isPaid && balanceLeft) dispatch(mergeUser(balanceLeft));
  }, [isPaid, balanceLeft, dispatch]);

  const resetToOrders = (...above: Destination[]) =>
    navigation.dispatch(CommonActions.reset({ index: above.length, routes: [bookingsTab("lab"), ...above] }));

  return {
    leaveToOrders: () => void setTimeout(() => navigation.isFocused() && resetToOrders(), LEAVE_DELAY_MS),
    /** Going back from there lands on the lab bookings. */
    openOverOrders: <Name extends RouteName>(name: Name, params: ParamsOf<Name>) => resetToOrders({ name, params }),
  };
}
