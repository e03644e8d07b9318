/*
 * Shows the figures that `classicFigures` gives for a doctor as columns, each with its value over
 * its title. The window width is passed along, so the result can depend on the screen. Callers can
 * restyle values and titles through two optional styles, which are applied after the defaults.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { commonStyles } from "@/components/tokens/commonStyles";
import { windowWidth } from "@/components/tokens/windowMetrics";
import type { DoctorRecord } from "@/model/doctor";
import { classicFigures } from "@/services/doctors/figures";

export interface FigureStyles {
  descriptionValue?: StyleProp<TextStyle>;
  descriptionHeading?: StyleProp<TextStyle>;
}

export function CardFigures({ doctor, descriptionValue, descriptionHeading }: FigureStyles & { doctor: DoctorRecord }) {
  // The first column has no rule and each later one draws it on its left, so the row has no line
  // at either end. Titles are the keys and must differ.
  return (
    <View style={styles.row}>
      {classicFigures(doctor, windowWidth).map(({ title, description }, index) => (
        <View key={title} style={[styles.column, index > 0 && styles.divided]}>
          <CustomFontTextView numberOfLines={1} style={[styles.value, descriptionValue]}>
            {description}
          </CustomFontTextView>
          <CustomFontTextView numberOfLines={1} style={[styles.heading, descriptionHeading]}>
            {title}
          </CustomFontTextView>
        </View>
      ))}
    </View>
  );
}

/**
 * Three columns fill the row; they do not shrink, so a fourth would run past its edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", marginHorizontal: 16, marginVertical: 12 },
  column: { width: "33.33%", alignItems: "center", gap: 2 },
  divided: { borderLeftWidth: 1, borderColor: ClassicColors.separator_color },
  value: { ...commonStyles.semiBoldStyle, textAlign: "center", color: ClassicColors.neutral_dark },
  heading: { ...commonStyles.regularTextStyle, textAlign: "center", color: ClassicColors.neutral_Gray },
});
