/*
 * Shows one pharmacy order with its status, its facts and its attached documents. The order is
 * loaded by the id in the route params, and the outcome decides between a skeleton, a failure
 * notice with a retry, and the card. Pressing a document tile stores its index, which mounts the
 * viewer at that document; closing the viewer clears the index and unmounts it again.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { gerPharmacyOrderDetails } from "@/api/orders";
import { LoadFailure } from "@/components/feedback/LoadFailure";
import { Divider } from "@/components/layout/Divider";
import { PharmacyHeader } from "@/components/layout/PharmacyHeader";
import { Screen } from "@/components/layout/Screen";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { ScreenProps } from "@/navigation/routeParams";
import { AttachmentTiles, PDFViewser } from "@/widgets/orders/attachments";
import { OrderFacts } from "@/widgets/orders/orderRows";
import { OrderDetailSkeleton } from "@/widgets/orders/orderSkeletons";
import { OrderStatusLabel } from "@/widgets/orders/OrderStatusLabel";
import { orderStyles } from "@/widgets/orders/orderStyles";
import { useOrderDetails } from "@/widgets/orders/useOrderDetails";

export function PharmacyOrderDetails({ route: { params } }: ScreenProps<"PharmacyOrderDetails">) {
  // The hook calls back with the id first and the token second, whereas the API function takes the
  // token first, so the wrapper swaps them.
  const {
    data: order,
    loading,
    error,
    reload,
  } = useOrderDetails(params.order_id, (id, token) => gerPharmacyOrderDetails(token, id));
  // Index of the document on view, or undefined while the viewer is closed. The first document has
  // index 0, which is why the check further down compares with undefined instead of testing for a
  // truthy value.
  const [viewed, setViewed] = useState<number>();

  return (
    <Screen
      scroll
      backgroundColor={ClassicColors.FORM_BACKGROUND_COLOR}
      header={<PharmacyHeader />}
      contentStyle={orderStyles.page}
    >
      {loading && <OrderDetailSkeleton />}
      {!loading && !order && <LoadFailure error={error} onRetry={reload} />}
      {order && (
        <View style={[orderStyles.card, styles.card]}>
          <View style={orderStyles.spread}>
            <CustomFontTextView role="heading" variant="heading" style={styles.title}>
              Order Details
            </CustomFontTextView>
            <OrderStatusLabel status={order.status} />
          </View>
          <Divider />
          <OrderFacts order={order} />
          <Divider />
          <CustomFontTextView role="heading" variant="strong" style={styles.documents}>
            Attached documents
          </CustomFontTextView>
          <AttachmentTiles order={order} onPress={setViewed} />
          {viewed !== undefined && <PDFViewser order={order} startAt={viewed} onClose={() => setViewed(undefined)} />}
        </View>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  card: { gap: 20, paddingVertical: 24 },
  title: { fontSize: 20 },
  documents: { color: ClassicColors.answer_grey },
});
