/*
 * Lays out a struck-through fee and the current fee side by side, leaving out whichever is missing
 * or empty.
 */
import { StyleSheet, View } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { commonStyles } from "@/components/tokens/commonStyles";
import type { FeeDisplay } from "@/services/doctors/fees";

/** A location's fee on the classic cards, after the higher one that it replaces. */
export function ClassicFee({ price, struck }: Partial<FeeDisplay>) {
  // With the ternaries an empty string gives null; `&&` would pass the string itself to the View,
  // outside a text component.
  return (
    <View style={styles.row}>
      {struck ? <CustomFontTextView style={styles.struck}>{struck}</CustomFontTextView> : null}
      {price ? <CustomFontTextView style={styles.price}>{price}</CustomFontTextView> : null}
    </View>
  );
}

/**
 * Baseline alignment lets the 11 and 13 point texts stand on one line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "baseline", gap: 5 },
  struck: {
    ...commonStyles.regularTextStyle,
    fontSize: 11,
    color: ClassicColors.neutral_Gray,
    textDecorationLine: "line-through",
  },
  price: { ...commonStyles.semiBoldStyle, fontSize: 13, color: ClassicColors.title_color },
});
