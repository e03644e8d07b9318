/*
 * Draws a button with an optional icon before its text, either filled with `color` or outlined in
 * it. Props it does not use itself, such as `disabled` and `onPress`, go straight to Touchable.
 */
import type { LucideIcon } from "lucide-react-native";
import { StyleSheet } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { ClassicDimensions } from "@/components/tokens/ClassicDimensions";
import { commonStyles } from "@/components/tokens/commonStyles";
import { Touchable, type TouchableProps } from "@foundation/press/Touchable";

type Props = Pick<TouchableProps, "disabled" | "selected" | "style"> & {
  text: string;
  icon?: LucideIcon;
  /** The fill, or with `outlined` the border and the text. */
  color?: string;
  outlined?: boolean;
  onPress?: () => void;
};

/** The full-width button of the older appointment screens. */
export function ClassicButton({ text, icon: Icon, color = ClassicColors.app_blue, outlined, style, ...props }: Props) {
  // Icon and text share this colour: white on a fill, `color` when outlined.
  const ink = outlined ? color : ClassicColors.white;

  // Later styles win, so the caller's `style` can override the rest. The border is drawn in both
  // looks, which keeps them the same size.
  return (
    <Touchable {...props} style={[styles.box, { borderColor: color }, !outlined && { backgroundColor: color }, style]}>
      {Icon && <Icon size={18} color={ink} />}
      <CustomFontTextView style={[styles.text, { color: ink }]}>{text}</CustomFontTextView>
    </Touchable>
  );
}

/**
 * `minHeight` together with the text's `flexShrink` lets a long label wrap and the button grow.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    minHeight: ClassicDimensions.big_button_height,
    paddingHorizontal: 10,
    borderRadius: 6,
    borderWidth: 1,
  },
  text: { ...commonStyles.semiBoldStyle, flexShrink: 1, fontSize: 14, textAlign: "center" },
});
