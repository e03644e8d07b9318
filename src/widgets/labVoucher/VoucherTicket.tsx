/*
 * Lays a discount code over a picture of a ticket, for the lab visit's code block and for the lab
 * order card.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";

import { VOUCHER_STRIP } from "@/assets/illustrations";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { commonStyles } from "@/components/tokens/commonStyles";
import { Picture } from "@foundation/pictures/Picture";

/** A discount code on its ticket. */
export function VoucherTicket({ code, style }: { code: string | null | undefined; style?: StyleProp<ViewStyle> }) {
  // The picture comes before the text because later siblings are drawn on top. `absoluteFill`
  // takes it out of the layout, so the centring works on the code alone.
  return (
    <View style={[styles.ticket, style]}>
      <Picture source={VOUCHER_STRIP} style={StyleSheet.absoluteFill} />
      <CustomFontTextView numberOfLines={1} style={styles.code}>
        {code}
      </CustomFontTextView>
    </View>
  );
}

const styles = StyleSheet.create({
  ticket: { alignSelf: "stretch", height: 36, alignItems: "center", justifyContent: "center" },
  code: { ...commonStyles.BoldStyle, fontSize: 18, color: ClassicColors.link_color },
});
