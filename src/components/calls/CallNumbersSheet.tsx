/*
 * Lists phone numbers in a bottom sheet and reports the one that is pressed. It neither dials nor
 * closes itself: a press only hands the phone to `onItemClick`, and the caller changes `visible`.
 * The heading text also serves as the label of the sheet.
 */
import { StyleSheet } from "react-native";

import { IC_CALL_BLUE } from "@/assets/imageAssets";
import type { DialNumber } from "@/model/doctor";

import { Touchable } from "../buttons/Touchable";
import { Picture } from "../pictures/Picture";
import { Sheet } from "../sheets/Sheet";
import { CustomFontTextView } from "../text/CustomFontTextView";
import { ClassicColors } from "../tokens/ClassicColors";
import { ClassicDimensions } from "../tokens/ClassicDimensions";
import { commonStyles } from "../tokens/commonStyles";

type Props = { visible: boolean; numbers: DialNumber[]; onItemClick: (phone: string) => void; onClose: () => void };

const HEADING = "Select clinic number to dial";
/**
 * Numbers past the fifth are not shown, so the caller's order decides which ones can be picked.
 * With seven entries, the last two are left out.
 */
const MOST_NUMBERS = 5;

export function CallNumbersSheet({ visible, numbers, onItemClick, onClose }: Props) {
  // Rows are keyed by position because two entries may share a name or a phone, and they hold no
  // state of their own. An empty name falls back to the phone, yet the press reports the phone in
  // both cases.
  return (
    <Sheet visible={visible} label={HEADING} onClose={onClose} scrollable contentStyle={styles.content}>
      <CustomFontTextView role="heading" style={[styles.text, styles.heading]}>
        {HEADING}
      </CustomFontTextView>
      {numbers.slice(0, MOST_NUMBERS).map(({ name, phone }, index) => (
        <Touchable key={index} pressedOpacity={1} onPress={() => onItemClick(phone)} style={styles.row}>
          <Picture source={IC_CALL_BLUE} size={16} />
          <CustomFontTextView numberOfLines={1} style={styles.text}>
            {name || phone}
          </CustomFontTextView>
        </Touchable>
      ))}
    </Sheet>
  );
}

/**
 * `heading` is laid over `text`, so its bold style wins wherever both set the same key.
 */
const styles = StyleSheet.create({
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
    height: 52,
    paddingHorizontal: 20,
    borderTopWidth: 1,
    borderColor: ClassicColors.separator_color,
  },
});
