/*
 * Draws a card's heading as one row with a line beneath: an optional icon, the title, and an
 * optional count in parentheses.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { CustomFontTextView } from "../text/CustomFontTextView";
import { ClassicColors } from "../tokens/ClassicColors";
import { ClassicDimensions } from "../tokens/ClassicDimensions";
import { commonStyles } from "../tokens/commonStyles";

type Props = {
  title: ReactNode;
  icon?: ReactNode;
  /** Shown in parentheses at the right. */
  count?: string | number;
  numberOfLines?: number;
};

/** The ruled heading of a card on the classic profiles. */
export function CardHeading({ title, icon, count, numberOfLines }: Props) {
  // A count of 5 shows as "(5)", while 0, an empty string or no count shows nothing. The ternary
  // matters: `count && …` would hand a bare 0 to the view, and React Native allows text only
  // inside a text component.
  return (
    <View style={styles.row}>
      {icon}
      <CustomFontTextView role="heading" numberOfLines={numberOfLines} style={styles.title}>
        {title}
      </CustomFontTextView>
      {count ? <CustomFontTextView style={styles.count}>{`(${count})`}</CustomFontTextView> : null}
    </View>
  );
}

/**
 * The title's `flex: 1` takes up the free width, which keeps the count at the right edge and makes
 * a long title wrap or be cut before it.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingHorizontal: ClassicDimensions.large,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderColor: ClassicColors.separator_color,
  },
  title: {
    ...commonStyles.semiBoldStyle,
    flex: 1,
    fontSize: ClassicDimensions.extra_large_font_size,
    color: ClassicColors.title_color,
  },
  count: { ...commonStyles.regularTextStyle, fontSize: 14, color: ClassicColors.neutral_Gray },
});
