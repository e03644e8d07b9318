/*
 * Rows for the details of an order: amounts with an optional note and struck price, and labelled
 * facts beside their icons. `OrderFacts` turns the `FACTS` table into `Fact` rows.
 */
import CalendarDays from "lucide-react-native/icons/calendar-days";
import MapPin from "lucide-react-native/icons/map-pin";
import UserRound from "lucide-react-native/icons/user-round";
import { StyleSheet, View } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { OrderRecord } from "@/model/order";

import { orderStyles } from "./orderStyles";

type AmountProps = {
  label: string;
  note?: string;
  amount: string;
  /** The price before a discount. */ struck?: string;
  strong?: boolean;
};

/**
 * An empty `note` is left out like a missing one, and `Boolean` keeps the bare empty string from
 * becoming a child of the `View`. `struck` is left out only when it is undefined.
 */
export function AmountRow({ label, note, amount, struck, strong }: AmountProps) {
  return (
    <View style={orderStyles.spread}>
      <View style={orderStyles.fill}>
        <CustomFontTextView variant={strong ? "strong" : "body"}>{label}</CustomFontTextView>
        {Boolean(note) && <CustomFontTextView variant="muted">{note}</CustomFontTextView>}
      </View>
      {struck !== undefined && <CustomFontTextView variant="struck">{struck}</CustomFontTextView>}
      <CustomFontTextView variant={strong ? "strong" : "text"}>{amount}</CustomFontTextView>
    </View>
  );
}

export function Fact({ label, value }: { label: string; value: string | undefined }) {
  return (
    <View style={styles.fact}>
      <CustomFontTextView variant="muted">{label}</CustomFontTextView>
      <CustomFontTextView variant="text">{value}</CustomFontTextView>
    </View>
  );
}

/**
 * `as const` keeps the field names as literal types, so `order?.[field]` is checked against
 * `OrderRecord`. The field is also the React key, so it may be listed only once.
 */
const FACTS = [
  [UserRound, "Patient Name", "name"],
  [CalendarDays, "Date ordered", "booked_at"],
  [MapPin, "Address", "address"],
] as const;

/** For whom, when and where to. */
export function OrderFacts({ order }: { order: OrderRecord | undefined }) {
  // While `order` is undefined, the icons and labels are drawn already, with empty values.
  return FACTS.map(([Icon, label, field]) => (
    <View key={field} style={styles.iconRow}>
      <Icon size={24} strokeWidth={1.5} color={ClassicColors.link_color} />
      <Fact label={label} value={order?.[field]} />
    </View>
  ));
}

const styles = StyleSheet.create({
  fact: { flex: 1, gap: 2 },
  iconRow: { flexDirection: "row", alignItems: "center", gap: 16 },
});
