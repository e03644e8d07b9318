/*
 * Draws the full card of one medicine order: number and status on top, then pharmacy and
 * recipient, items, prices and attachments, with the last three left out where they don't apply.
 * The sections take the whole order and get their figures and wording from orderTexts, then format
 * the amounts as currency here. The one piece of state is the attachment being viewed, which
 * AttachmentsSection keeps to itself.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { Divider } from "@/components/layout/Divider";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { type OrderRecord, isMedicinePrescription } from "@/model/order";
import { formatDate } from "@/services/dates/format";
import { pkrCommaSeparatedCurrency } from "@/services/texts/price";
import { AttachmentTiles, DocumentViewer } from "@/widgets/orders/attachments";
import { AmountRow, Fact } from "@/widgets/orders/orderRows";
import { orderStyles } from "@/widgets/orders/orderStyles";

import { getStatusColor, itemTotalOf, paymentHeading, priceRows, wholeTotalOf } from "./orderTexts";
import { StatusBadge } from "./StatusBadge";

type Props = { order: OrderRecord };

export function OrderCardComponent({ order }: Props) {
  const { id, status, items, attachments } = order;
  // Boolean() is needed around the lengths: a bare 0 on the left of && would be rendered as a
  // number, which React Native refuses outside a text element.
  return (
    <View style={orderStyles.card}>
      <View style={orderStyles.spread}>
        <CustomFontTextView role="heading" variant="title">{`Order #${id}`}</CustomFontTextView>
        <StatusBadge status={status} {...getStatusColor(status)} />
      </View>
      <OrderDetailsComponent order={order} />
      {Boolean(items?.length) && <OrderItemsComponent order={order} />}
      {!isMedicinePrescription(order) && <PricingBreakdownComponent order={order} />}
      {Boolean(attachments?.length) && <AttachmentsSection order={order} />}
    </View>
  );
}

/**
 * Like the other sections, this returns a fragment that begins with its own divider, so a section
 * that is left out takes its divider with it.
 */
function OrderDetailsComponent({ order }: Props) {
  return (
    <>
      <Divider />
      <View style={orderStyles.spread}>
        <CustomFontTextView variant="strong" style={orderStyles.shrink}>
          {order.pharmacy?.name}
        </CustomFontTextView>
        <CustomFontTextView variant="muted">{formatDate(order.booked_at)}</CustomFontTextView>
      </View>
      <View style={styles.columns}>
        <Fact label="Ordered By:" value={order.name} />
        <Fact label="Address:" value={order.address} />
      </View>
    </>
  );
}

/**
 * A missing quantity reads as 1x, matching itemTotalOf, which multiplies by 1 in the same case.
 * Change both defaults together, or label and amount will disagree.
 */
function OrderItemsComponent({ order }: Props) {
  return (
    <>
      <Divider />
      {order.items?.map((item, index) => (
        <AmountRow
          key={index}
          label={`${item.quantity ?? 1}x ${item.product_name ?? ""}`}
          amount={pkrCommaSeparatedCurrency(itemTotalOf(item))}
        />
      ))}
    </>
  );
}

/**
 * The label doubles as the React key, so priceRows must not return the same label twice.
 */
function PricingBreakdownComponent({ order }: Props) {
  return (
    <>
      <Divider />
      {priceRows(order).map(([label, amount]) => (
        <AmountRow key={label} label={label} amount={pkrCommaSeparatedCurrency(amount)} />
      ))}
      <RenderPaymentHeading order={order} />
    </>
  );
}

/**
 * The amount is the order's whole total, whether it is still due or already paid; paymentHeading
 * changes just the label and the note beside it.
 */
function RenderPaymentHeading({ order }: Props) {
  return <AmountRow strong {...paymentHeading(order)} amount={pkrCommaSeparatedCurrency(wholeTotalOf(order))} />;
}

function AttachmentsSection({ order }: Props) {
  // Holds the number a pressed tile reports, or undefined while the viewer is closed. The check
  // below compares with undefined because 0 is a valid number that a plain truth test would take
  // for closed. Closing unmounts the viewer, so the next press starts it afresh.
  const [viewed, setViewed] = useState<number>();
  return (
    <>
      <Divider />
      <CustomFontTextView role="heading" variant="strong">
        Attachments
      </CustomFontTextView>
      <AttachmentTiles strip order={order} onPress={setViewed} />
      {viewed !== undefined && <DocumentViewer order={order} startAt={viewed} onClose={() => setViewed(undefined)} />}
    </>
  );
}

const styles = StyleSheet.create({ columns: { flexDirection: "row", gap: 16 } });
