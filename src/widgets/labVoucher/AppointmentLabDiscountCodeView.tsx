/*
 * Draws a lab discount code under a one-line instruction to show it at the reception. The code
 * goes unchanged to VoucherTicket, `stripStyle` reaches that ticket, and `style` shapes the block
 * around it. LabDiscountCard hands the exported height to the question that replaces this block,
 * so a change of the constant moves both.
 */
import BadgePercent from "lucide-react-native/icons/badge-percent";
import { StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { commonStyles } from "@/components/tokens/commonStyles";

import { VoucherTicket } from "./VoucherTicket";

/** The code strip and the claim question take each other's place, so they are equally high. */
export const QUESTION_CARD_HEIGHT = 72;

type Props = { item: { discount_code?: string }; style?: StyleProp<ViewStyle>; stripStyle?: StyleProp<ViewStyle> };

export function AppointmentLabDiscountCodeView({ item, style, stripStyle }: Props) {
  return (
    <View style={[styles.block, style]}>
      <View style={styles.heading}>
        <BadgePercent size={14} color={ClassicColors.app_orange} />
        <CustomFontTextView numberOfLines={1} style={styles.instruction}>
          Show this code to the lab receptionist
        </CustomFontTextView>
      </View>
      <VoucherTicket code={item.discount_code} style={stripStyle} />
    </View>
  );
}

/**
 * Of the 72, the padding takes 12, the gap 4 and the ticket 36, which leaves 20 for the heading.
 */
const styles = StyleSheet.create({
  block: {
    minHeight: QUESTION_CARD_HEIGHT,
    justifyContent: "center",
    gap: 4,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: ClassicColors.link_color,
  },
  heading: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 6 },
  instruction: { ...commonStyles.regularTextStyle, flexShrink: 1, color: ClassicColors.white },
});
