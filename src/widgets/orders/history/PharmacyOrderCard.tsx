/*
 * Draws one medicine order as a pressable card. Pressing the card opens the order's details by its
 * id, while a press on an attachment is handed to the caller, so the card keeps no viewer state of
 * its own.
 */
import { useNavigation } from "@react-navigation/native";
import { View } from "react-native";

import { Divider } from "@/components/layout/Divider";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import type { OrderRecord } from "@/model/order";
import { getFormattedDate } from "@/services/dates/format";
import { PressableCard } from "@foundation/press/PressableCard";

import { AttachmentTiles } from "../attachments";
import { OrderStatusLabel } from "../OrderStatusLabel";
import { orderStyles } from "../orderStyles";

/**
 * `index` is passed on just as `AttachmentTiles` gives it, and `OrderHistory` uses it as the
 * viewer's `startAt`. Both must therefore count an order's files in the same way.
 */
export function PharmacyOrderCard({ order, onViewFile }: { order: OrderRecord; onViewFile: (index: number) => void }) {
  const navigation = useNavigation();

  return (
    <PressableCard
      label={`Order ${order.id}`}
      onPress={() => navigation.navigate("PharmacyOrderDetails", { order_id: order.id })}
      style={orderStyles.card}
    >
      <View style={orderStyles.spread}>
        <CustomFontTextView variant="body">{getFormattedDate(order.booked_at)}</CustomFontTextView>
        <OrderStatusLabel status={order.status} />
      </View>
      <Divider />
      <CustomFontTextView variant="strong">{order.name}</CustomFontTextView>
      <CustomFontTextView variant="bodySmall">{order.address}</CustomFontTextView>
      <AttachmentTiles order={order} onPress={onViewFile} />
    </PressableCard>
  );
}
