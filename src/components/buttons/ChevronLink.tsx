/*
 * Draws a small text link with an optional element before it and an optional chevron after it. It
 * holds no state: a caller that unfolds something passes `expanded` along with the matching text
 * and chevron.
 */
import type { LucideIcon } from "lucide-react-native";
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";

import { Touchable } from "@foundation/press/Touchable";

import { CustomFontTextView } from "../text/CustomFontTextView";
import { ClassicColors } from "../tokens/ClassicColors";
import { ClassicDimensions } from "../tokens/ClassicDimensions";
import { commonStyles } from "../tokens/commonStyles";

type Props = {
  text: string;
  onPress: () => void;
  leading?: ReactNode;
  /**
   * Taken out of the props as `Chevron`, because JSX reads a lower-case tag as a native element.
   * Left out, no icon is drawn.
   */
  chevron?: LucideIcon;
  underlined?: boolean;
  /** Whether what the link unfolds is showing. */
  expanded?: boolean;
};

/** A blue text link of the classic screens, with the chevron that says where it leads. */
export function ChevronLink({ text, onPress, leading, chevron: Chevron, underlined, expanded }: Props) {
  return (
    <Touchable aria-expanded={expanded} onPress={onPress} style={styles.link}>
      {leading}
      <CustomFontTextView style={[styles.text, underlined && styles.underlined]}>{text}</CustomFontTextView>
      {Chevron && <Chevron size={14} color={ClassicColors.link_color} />}
    </Touchable>
  );
}

/**
 * `flex-start` keeps the link as wide as its content instead of stretching it across a column. The
 * shared text style is spread first so that the values below it win.
 */
const styles = StyleSheet.create({
  link: { flexDirection: "row", alignItems: "center", alignSelf: "flex-start", gap: 4 },
  text: {
    ...commonStyles.semiBoldStyle,
    fontSize: ClassicDimensions.general_font_size,
    lineHeight: 19,
    color: ClassicColors.link_color,
  },
  underlined: { textDecorationLine: "underline" },
});
