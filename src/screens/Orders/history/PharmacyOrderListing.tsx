/*
 * Shows the order history, for lab or medicine orders, under a header whose back button runs
 * goHome.
 */
import { PharmacyHeader } from "@/components/layout/PharmacyHeader";
import { Screen } from "@/components/layout/Screen";
import type { ScreenProps } from "@/navigation/routeParams";
import { OrderHistory, useGoHome } from "@/widgets/orders/history/OrderHistory";

export function PharmacyOrderListing(screen: ScreenProps<"PharmacyOrderListing">) {
  // A missing param means lab orders; a value other than "Lab Orders" switches the history to
  // medicine orders.
  const { labSelectedBtn = "Lab Orders" } = screen.route.params;
  const goHome = useGoHome();

  return (
    <Screen header={<PharmacyHeader title="My Lab Orders" onBack={goHome} />}>
      <OrderHistory orderType={labSelectedBtn === "Lab Orders" ? "lab" : "medicine"} />
    </Screen>
  );
}
