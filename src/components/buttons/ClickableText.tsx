import { StyleSheet, type StyleProp, type TextStyle } from "react-native";

import { Touchable } from "@foundation/press/Touchable";

import { CustomFontTextView } from "../text/CustomFontTextView";
import { ClassicDimensions } from "../tokens/ClassicDimensions";

type Props = { text?: string; onPress?: () => void; style?: StyleProp<TextStyle> };

export function ClickableText({ text, onPress, style }: Props) {
  return (
    <Touchable onPress={() => onPress?.()} pressedOpacity={1}>
      <CustomFontTextView style={[styles.text, style]}>{text}</CustomFontTextView>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: ClassicDimensions.large_font_size },
});
