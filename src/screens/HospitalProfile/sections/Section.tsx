/*
 * Provides the frame that the hospital sections share: a gap above, an optional heading and a
 * white panel around the children. Content with its own cards asks for the bare form, which drops
 * the panel. The text styles are exported so that siblings match the frame's type.
 */
import type { ReactNode } from "react";
import { StyleSheet, View, type ViewProps } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { ClassicDimensions } from "@/components/tokens/ClassicDimensions";
import { commonStyles } from "@/components/tokens/commonStyles";

/** The tabs find a section by its measured height. */
export type Measured = Pick<ViewProps, "onLayout">;

type Props = Measured & {
  /**
   * Left undefined, it draws no heading at all; an empty string would still draw one.
   */
  title?: string;
  /** For content that brings its own cards. */
  bare?: boolean;
  children: ReactNode;
};

export const sectionText = StyleSheet.create({
  heading: {
    ...commonStyles.semiBoldStyle,
    fontSize: ClassicDimensions.large_font_size,
    color: ClassicColors.title_color,
  },
  body: { ...commonStyles.regularTextStyle, fontSize: 13, lineHeight: 19, color: ClassicColors.neutral_dark },
});

export function Section({ title, bare = false, onLayout, children }: Props) {
  // The outer view is the measured one, so the reported height includes the 8 above the panel.
  return (
    <View onLayout={onLayout} style={styles.gap}>
      <View style={!bare && styles.panel}>
        {title !== undefined && (
          <CustomFontTextView role="heading" style={[sectionText.heading, bare && styles.bareTitle]}>
            {title}
          </CustomFontTextView>
        )}
        {children}
      </View>
    </View>
  );
}

/**
 * A bare section has no panel padding, so its title brings its own 16 at the sides.
 */
const styles = StyleSheet.create({
  gap: { paddingTop: 8 },
  panel: { gap: 12, padding: 16, backgroundColor: ClassicColors.white },
  bareTitle: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 12 },
});
