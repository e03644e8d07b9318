/*
 * Confirms a medicine booking and leads on to the bookings. The header's back arrow, the back key
 * and the footer button share `viewOrders`, so they end in the same place.
 */
import { CommonActions } from "@react-navigation/native";

import { SUCCESS_CHECK } from "@/assets/illustrations";
import { EmptyNotice } from "@/components/feedback/EmptyNotice";
import { ButtonBar } from "@/components/layout/ButtonBar";
import { PharmacyHeader } from "@/components/layout/PharmacyHeader";
import { Screen } from "@/components/layout/Screen";
import { bookingsTab } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { refreshBalances } from "@/services/account/freshBalance";
import { useOnMount } from "@foundation/hooks/useOnMount";
import { Picture } from "@foundation/pictures/Picture";
import { useBackKey } from "@foundation/screen/useBackKey";

export function MedicineBookingSuccess({ navigation }: ScreenProps<"MedicineBookingSuccess">) {
  // The reset leaves a single route in the stack, so going back from the bookings can't reach this
  // confirmation or the screens before it.
  const viewOrders = () => navigation.dispatch(CommonActions.reset({ index: 0, routes: [bookingsTab("pharmacy")] }));
  useBackKey(viewOrders);

  // `void` drops the promise: the confirmation shows without waiting for the balances, and the
  // callback returns nothing.
  useOnMount(() => void refreshBalances());

  return (
    <Screen
      header={<PharmacyHeader title="Order Confirmation" onBack={viewOrders} />}
      footer={<ButtonBar text="View Orders" commits onPress={viewOrders} />}
    >
      <EmptyNotice
        picture={<Picture source={SUCCESS_CHECK} size={96} />}
        title="Order Confirmed!"
        message="Your order has been placed successfully. Our representative will call you shortly."
      />
    </Screen>
  );
}
