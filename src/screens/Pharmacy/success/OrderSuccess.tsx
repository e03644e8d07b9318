/*
 * Confirms a placed order and shows its details, loaded by the `order_id` from the route. The
 * confirmation doesn't depend on that load: only the part under "Order Detail" switches between
 * the facts and a notice with a retry. The back key and the footer button go separate ways, the
 * first through `resetNavigationStack` and the second to the medicine orders.
 */
import { ScrollView, StyleSheet, View } from "react-native";

import { SUCCESS_CHECK } from "@/assets/illustrations";
import { LoadFailure } from "@/components/feedback/LoadFailure";
import { ButtonBar } from "@/components/layout/ButtonBar";
import { Divider } from "@/components/layout/Divider";
import { Screen } from "@/components/layout/Screen";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { navigateToMedicineOrders, resetNavigationStack } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { OrderFacts } from "@/widgets/orders/orderRows";
import { useOrderDetails } from "@/widgets/orders/useOrderDetails";
import { Picture } from "@foundation/pictures/Picture";
import { useBackKey } from "@foundation/screen/useBackKey";

/**
 * The props stay whole as `screen` because the navigation helpers are passed an object that holds
 * `navigation`.
 */
export function OrderSuccess(screen: ScreenProps<"OrderSuccess">) {
  // The failure notice needs an error and no data. When a later reload fails while the earlier
  // data is still held, the facts stay on the screen. During the first load there is neither, and
  // `OrderFacts` is given undefined.
  const order = useOrderDetails(screen.route.params.order_id);
  useBackKey(() => resetNavigationStack(screen));

  return (
    <Screen footer={<ButtonBar text="View Medicine Orders" commits onPress={() => navigateToMedicineOrders(screen)} />}>
      <ScrollView tabIndex={0} contentContainerStyle={styles.page}>
        <View style={styles.outcome}>
          <Picture source={SUCCESS_CHECK} size={44} />
          <CustomFontTextView role="heading" variant="heading" style={styles.title}>
            Your order has been placed!
          </CustomFontTextView>
          <CustomFontTextView variant="body" style={styles.centred}>
            Our pharmacist will call you shortly for confirmation.
          </CustomFontTextView>
        </View>
        <CustomFontTextView role="heading" variant="title">
          Order Detail
        </CustomFontTextView>
        <Divider />
        {order.error && !order.data ? (
          <LoadFailure compact error={order.error} onRetry={order.reload} />
        ) : (
          <OrderFacts order={order.data} />
        )}
        <CustomFontTextView variant="bodySmall" style={[styles.centred, styles.hint]}>
          Find details about this order in the{" "}
          <CustomFontTextView variant="strongSmall">“Medicine Orders”</CustomFontTextView> section in the app’s menu.
        </CustomFontTextView>
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, padding: 16 },
  outcome: { alignItems: "center", gap: 10, paddingVertical: 32 },
  title: { fontSize: 20, textAlign: "center" },
  centred: { textAlign: "center" },
  hint: { marginTop: 8, padding: 16, borderRadius: 8, backgroundColor: ClassicColors.divider_color },
});
