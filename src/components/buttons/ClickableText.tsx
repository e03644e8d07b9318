/*
 * Makes a piece of text pressable, in the large classic font size unless `style` sets another.
 */
import { StyleSheet, type TextProps } from "react-native";

import { Touchable } from "@foundation/press/Touchable";

import { CustomFontTextView } from "../text/CustomFontTextView";
import { ClassicDimensions } from "../tokens/ClassicDimensions";

type Props = Pick<TextProps, "style" | "maxFontSizeMultiplier"> & { text?: string; onPress?: () => void };

export function ClickableText({ text, onPress, style, ...scaling }: Props) {
  // The wrapper keeps the press event from the caller's `onPress`, which takes no arguments, and
  // allows for none being given.
  return (
    <Touchable onPress={() => onPress?.()} pressedOpacity={1}>
      <CustomFontTextView {...scaling} style={[styles.text, style]}>
        {text}
      </CustomFontTextView>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: ClassicDimensions.large_font_size },
});
