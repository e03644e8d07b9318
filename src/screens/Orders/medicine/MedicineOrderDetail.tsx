import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { getMedicineOrderDetail } from "@/api/orders";
import { LoadFailure } from "@/components/feedback/LoadFailure";
import { Divider } from "@/components/layout/Divider";
import { PharmacyHeader } from "@/components/layout/PharmacyHeader";
import { Screen } from "@/components/layout/Screen";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { type OrderRecord, isMedicinePrescription } from "@/model/order";
import type { ScreenProps } from "@/navigation/routeParams";
import { pkrCommaSeparatedCurrency, readAmount } from "@/services/texts/price";
import { useToken } from "@/state/hooks";
import { AttachmentTiles, DocumentViewer } from "@/widgets/orders/attachments";
import { AmountRow, Fact, orderDate } from "@/widgets/orders/orderRows";
import { OrderDetailSkeleton } from "@/widgets/orders/orderSkeletons";
import { orderStyles } from "@/widgets/orders/orderStyles";
import { useLoad } from "@foundation/loading/useLoad";

import { getStatusColor, paymentHeading, priceRows, wholeTotalOf } from "./orderTexts";
import { StatusBadge } from "./StatusBadge";

export function MedicineOrderDetail({ route: { params } }: ScreenProps<"MedicineOrderDetail">) {
  const token = useToken();
  const order = useLoad(() => getMedicineOrderDetail(token, params.orderId), [params.orderId]);

  return (
    <Screen
      scroll
      backgroundColor={ClassicColors.HOME_BACKGROUND_COLOR}
      header={<PharmacyHeader title="Order Status" />}
      contentStyle={orderStyles.page}
    >
      {order.loading && <OrderDetailSkeleton />}
      {!order.loading && !order.data && <LoadFailure message="No order data available" onRetry={order.reload} />}
      {order.data && <OrderCardComponent order={order.data} />}
    </Screen>
  );
}

function OrderCardComponent({ order }: { order: OrderRecord }) {
  const { id, status, pharmacy, items, attachments } = order;
  const [viewed, setViewed] = useState<number>();

  return (
    <View style={orderStyles.card}>
      <View style={orderStyles.spread}>
        <CustomFontTextView role="heading" variant="title">{`Order #${id}`}</CustomFontTextView>
        <StatusBadge status={status} {...getStatusColor(status)} />
      </View>
      <Divider />
      <View style={orderStyles.spread}>
        <CustomFontTextView variant="strong" style={orderStyles.shrink}>
          {pharmacy?.name}
        </CustomFontTextView>
        <CustomFontTextView variant="muted">{orderDate(order)}</CustomFontTextView>
      </View>
      <View style={styles.columns}>
        <Fact label="Ordered By:" value={order.name} />
        <Fact label="Address:" value={order.address} />
      </View>
      {Boolean(items?.length) && <Divider />}
      {items?.map(({ quantity = 1, product_name = "", product_discounted_price }, index) => (
        <AmountRow
          key={index}
          label={`${quantity}x ${product_name}`}
          amount={pkrCommaSeparatedCurrency(readAmount(product_discounted_price) * quantity)}
        />
      ))}
      {!isMedicinePrescription(order) && <PricingBreakdownComponent order={order} />}
      {Boolean(attachments?.length) && (
        <>
          <Divider />
          <CustomFontTextView role="heading" variant="strong">
            Attachments
          </CustomFontTextView>
          <AttachmentTiles order={order} onPress={setViewed} />
        </>
      )}
      {viewed !== undefined && <DocumentViewer order={order} startAt={viewed} onClose={() => setViewed(undefined)} />}
    </View>
  );
}

function PricingBreakdownComponent({ order }: { order: OrderRecord }) {
  return (
    <>
      <Divider />
      {priceRows(order).map(([label, amount]) => (
        <AmountRow key={label} label={label} amount={pkrCommaSeparatedCurrency(amount)} />
      ))}
      <AmountRow strong {...paymentHeading(order)} amount={pkrCommaSeparatedCurrency(wholeTotalOf(order))} />
    </>
  );
}

const styles = StyleSheet.create({ columns: { flexDirection: "row", gap: 16 } });
