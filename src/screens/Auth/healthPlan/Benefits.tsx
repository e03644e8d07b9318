/*
 * Shows a fixed list of benefits as bulleted lines, each with a bold part nested in the sentence
 * so that the text wraps as one.
 */
import { StyleSheet, View } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { ClassicDimensions } from "@/components/tokens/ClassicDimensions";
import { commonStyles } from "@/components/tokens/commonStyles";

/**
 * Each entry is the start, the bold part and the end. They are joined as they stand, so the spaces
 * belong in the strings. The bold part also serves as the React key and must differ between
 * entries.
 */
const BENEFITS = [
  ["   Video Consultations with ", "Specialist Doctors.", ""],
  ["   Upto ", "20% discount ", "on clinic appointments."],
  ["   Upto ", "40% discount ", "on lab tests."],
  ["   Upto ", "10% discount ", "on pharmacy orders."],
] as const;

export function Benefits() {
  return (
    <View style={styles.list}>
      {BENEFITS.map(([start, stressed, end]) => (
        <CustomFontTextView key={stressed} style={styles.line}>
          •{start}
          <CustomFontTextView style={[styles.line, commonStyles.BoldStyle]}>{stressed}</CustomFontTextView>
          {end}
        </CustomFontTextView>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 14, marginBottom: 16 },
  line: {
    ...commonStyles.regularTextStyle,
    fontSize: ClassicDimensions.general_font_size,
    lineHeight: 20,
    color: ClassicColors.title_color,
  },
});
