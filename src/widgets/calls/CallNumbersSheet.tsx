/*
 * Shows a sheet with a clinic's phone numbers and reports the one pressed. It neither dials nor
 * hides itself: `useClinicCall` owns `visible`, and its `dial` closes the sheet before it asks for
 * the call.
 */
import { StyleSheet } from "react-native";

import { IC_CALL_BLUE } from "@/assets/imageAssets";
import { Sheet } from "@/components/sheets/Sheet";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { ClassicDimensions } from "@/components/tokens/ClassicDimensions";
import { commonStyles } from "@/components/tokens/commonStyles";
import type { DialNumber } from "@/model/doctor";
import { phoneText } from "@/services/people/phone";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

type Props = {
  visible: boolean;
  /**
   * The order matters, as the list is cut from the end. An empty list leaves the heading alone in
   * the sheet.
   */
  numbers: DialNumber[];
  onItemClick: (phone: DialNumber["phone"]) => void;
  onClose: () => void;
};

const HEADING = "Select clinic number to dial";
/**
 * With seven numbers, `slice` keeps indexes 0 to 4 and the last two cannot be picked here.
 */
const MOST_NUMBERS = 5;

export function CallNumbersSheet({ visible, numbers, onItemClick, onClose }: Props) {
  // Rows are keyed by position, so two entries with the same name or phone do not clash. A missing
  // or empty name is replaced by the formatted phone, while the press still hands over `phone` as
  // it came.
  return (
    <Sheet
      visible={visible}
      label={HEADING}
      onClose={onClose}
      scrollable
      style={styles.sheet}
      contentStyle={styles.content}
    >
      <CustomFontTextView role="heading" style={[styles.text, styles.heading]}>
        {HEADING}
      </CustomFontTextView>
      {numbers.slice(0, MOST_NUMBERS).map(({ name, phone }, index) => (
        <Touchable key={index} pressedOpacity={1} onPress={() => onItemClick(phone)} style={styles.row}>
          <Picture source={IC_CALL_BLUE} size={16} />
          <CustomFontTextView numberOfLines={1} style={styles.text}>
            {name || phoneText(phone)}
          </CustomFontTextView>
        </Touchable>
      ))}
    </Sheet>
  );
}

/**
 * `heading` has to follow `text` in the style array for its bold style to win over the regular
 * one. The row has a minimum height rather than a fixed one, so it can grow with enlarged text.
 */
const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  content: { paddingBottom: 35 },
  text: {
    ...commonStyles.regularTextStyle,
    flexShrink: 1,
    fontSize: ClassicDimensions.large_font_size,
    color: ClassicColors.title_color,
  },
  heading: { ...commonStyles.BoldStyle, paddingHorizontal: 20, paddingBottom: 14 },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 52,
    paddingVertical: 6,
    paddingHorizontal: 20,
    borderTopWidth: 1,
    borderColor: ClassicColors.separator_color,
  },
});
