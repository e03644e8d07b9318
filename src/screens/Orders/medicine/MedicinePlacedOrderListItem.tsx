/*
 * Draws one medicine order as a pressable card: the pharmacy, the total where there is one, the
 * contents, and a foot with status and booking date. It keeps no state of its own; the caller
 * hands in the order and decides what a press does.
 */
import { StyleSheet, View } from "react-native";

import { PHARMACY_PLACEHOLDER } from "@/assets/pharmacyImages";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { orderColors } from "@/components/tokens/orderColors";
import { isPositive } from "@/model/amount";
import { type OrderRecord, isMedicinePrescription } from "@/model/order";
import { formatDate } from "@/services/dates/format";
import { pkrCommaSeparatedCurrency } from "@/services/texts/price";
import { handleSingularPlural } from "@/services/texts/text";
import { orderStyles } from "@/widgets/orders/orderStyles";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";
import { besideText } from "@foundation/text/enlarged";

import { wholeTotalOf } from "./orderTexts";
import { StatusBadge } from "./StatusBadge";

/**
 * Items win over attachments, so an order with both lists just its items. Without items, all
 * attachments together make a single line that starts with their count, and an order with neither
 * gives an empty array, which draws nothing.
 */
function contentsOf({ items, attachments }: OrderRecord) {
  // The number in front also makes each line unique, so the card can use the line itself as its
  // React key even when two items share a name.
  if (items?.length) return items.map(({ product_name }, index) => `${index + 1}. ${product_name ?? ""}`);
  return attachments?.length ? [`${attachments.length} Attachment${handleSingularPlural(attachments.length)}`] : [];
}

export function MedicinePlacedOrderListItem({ order, onPress }: { order: OrderRecord; onPress: () => void }) {
  // A prescription gets no total here: undefined fails the isPositive check below, which hides the
  // amount. A total of zero is hidden in the same way.
  const total = isMedicinePrescription(order) ? undefined : wholeTotalOf(order);

  // The fallbacks for picture and name use || and not ??, so an empty string from the server is
  // replaced as well as a missing value.
  return (
    <Touchable onPress={onPress} style={[orderStyles.card, styles.card]}>
      <Picture source={order.pharmacy?.image_url || PHARMACY_PLACEHOLDER} size={56} style={styles.logo} />
      <View style={styles.texts}>
        <View style={[orderStyles.spread, besideText().row]}>
          <CustomFontTextView variant="strong" numberOfLines={1} style={orderStyles.shrink}>
            {order.pharmacy?.name || "Pharmacy"}
          </CustomFontTextView>
          {isPositive(total) && (
            <CustomFontTextView variant="strong">{pkrCommaSeparatedCurrency(total)}</CustomFontTextView>
          )}
        </View>
        {contentsOf(order).map((line) => (
          <CustomFontTextView key={line} variant="bodySmall" numberOfLines={2}>
            {line}
          </CustomFontTextView>
        ))}
        <View style={[orderStyles.spread, styles.foot]}>
          <StatusBadge status={order.status} color={ClassicColors.black} backgroundColor={orderColors.statusBadge} />
          <CustomFontTextView variant="muted">{formatDate(order.booked_at)}</CustomFontTextView>
        </View>
      </View>
    </Touchable>
  );
}

/**
 * flex: 1 on the texts gives them the width the picture leaves, so long lines are cut or wrapped
 * inside the card.
 */
const styles = StyleSheet.create({
  card: { flexDirection: "row", marginBottom: 12 },
  logo: { borderRadius: 8 },
  texts: { flex: 1, gap: 4 },
  foot: { marginTop: 6 },
});
