/*
 * Sets two ready-made price texts side by side, the struck one first and the current one after it.
 * Either may be missing, and with neither the row stays in the layout, empty.
 */
import { StyleSheet, View } from "react-native";

import type { FeeDisplay } from "@/services/doctors/fees";

import { CustomFontTextView } from "../text/CustomFontTextView";
import { ClassicColors } from "../tokens/ClassicColors";
import { commonStyles } from "../tokens/commonStyles";

/** A location's fee on the classic cards, after the higher one that it replaces. */
export function ClassicFee({ price, struck }: Partial<FeeDisplay>) {
  // Both are tested for truth, so an empty text is left out like a missing one.
  return (
    <View style={styles.row}>
      {struck ? <CustomFontTextView style={styles.struck}>{struck}</CustomFontTextView> : null}
      {price ? <CustomFontTextView style={styles.price}>{price}</CustomFontTextView> : null}
    </View>
  );
}

/**
 * Aligning by the baseline keeps sizes 11 and 13 on one line of writing.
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
