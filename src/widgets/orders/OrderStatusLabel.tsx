/*
 * Words an order's status as a title with an icon, both in the colour that a table holds for that
 * status.
 */
import CircleCheck from "lucide-react-native/icons/circle-check";
import CircleX from "lucide-react-native/icons/circle-x";
import Clock from "lucide-react-native/icons/clock";
import Truck from "lucide-react-native/icons/truck";
import { View } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { orderColors } from "@/components/tokens/orderColors";

import { orderStyles } from "./orderStyles";

const { neutral_dark, alert_red } = ClassicColors;
/**
 * Also the base of CONFIRMED and NOT_ANSWERING, so a new icon here reaches those two as well.
 */
const PENDING = { title: "Pending", color: neutral_dark, icon: Clock };

/**
 * Keys match by exact spelling and case. CANCELED and REJECTED share a title and differ only in
 * colour.
 */
const orderStatus = new Map([
  ["RECEIVED", PENDING],
  ["CONFIRMED", { ...PENDING, title: "In Progress" }],
  ["DISPATCHED", { title: "Dispatched", color: orderColors.dispatched, icon: Truck }],
  ["COMPLETED", { title: "Delivered", color: neutral_dark, icon: CircleCheck }],
  ["CANCELED", { title: "Rejected", color: alert_red, icon: CircleX }],
  ["REJECTED", { title: "Rejected", color: orderColors.rejected, icon: CircleX }],
  ["NOT_ANSWERING", { ...PENDING, color: orderColors.rejected }],
]);

export function OrderStatusLabel({ status = "" }: { status: string | undefined }) {
  // A missing or unknown status has no entry and shows as "Pending". `icon` is renamed because JSX
  // takes a lowercase tag for a built-in element, not a component.
  const { title, color, icon: Icon } = orderStatus.get(status) ?? PENDING;

  return (
    <View style={orderStyles.row}>
      <CustomFontTextView variant="strong" style={{ color }}>
        {title}
      </CustomFontTextView>
      <Icon size={16} color={color} />
    </View>
  );
}
