/*
 * Lays out a button in one row: an optional picture, a label that takes the free width, and a
 * second picture or text pushed to the far end. The caller's styles come last in both the box and
 * the texts, so they override the defaults.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { Picture, type PictureSource } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

type Props = {
  children: string;
  onPress: () => void;
  disabled?: boolean;
  img?: PictureSource;
  /** Takes the place of `secondaryText`. */
  rightImg?: PictureSource;
  /**
   * Applies to the right picture only; the left one is drawn without a tint.
   */
  rightImgTint?: string;
  secondaryText?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** A button with its label at one end and a fee or an icon at the other. */
export function SplitDrawableButton({ children, img, rightImg, rightImgTint, secondaryText, ...button }: Props) {
  // Used for the label and the secondary text alike, so a colour in textStyle changes both. One
  // line and no font scaling keep the button's height steady when the system text size grows.
  const text = (content: string | undefined, style?: TextStyle) => (
    <CustomFontTextView numberOfLines={1} allowFontScaling={false} style={[styles.text, style, button.textStyle]}>
      {content}
    </CustomFontTextView>
  );

  // Without a right picture the secondary text is rendered even when undefined, so an empty text
  // element then ends the row.
  return (
    <Touchable
      onPress={button.onPress}
      disabled={button.disabled}
      pressedOpacity={1}
      style={[styles.box, button.style]}
    >
      {img ? <Picture source={img} size={16} /> : null}
      {text(children, styles.label)}
      {rightImg ? <Picture source={rightImg} size={16} tintColor={rightImgTint} /> : text(secondaryText)}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    paddingHorizontal: 13,
    paddingVertical: 16,
    borderRadius: 4,
  },
  text: { color: ClassicColors.white },
  label: { flex: 1 },
});
