/*
 * Draws one row of a drop-down, which shrinks a little and darkens under the finger. Both effects
 * are worked out from one press progress, while `selected` comes from the caller and sets the
 * fill, the font variant and whether the row darkens.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import Animated, { useAnimatedStyle } from "react-native-reanimated";

import { Touchable } from "@foundation/press/Touchable";
import { usePressProgress } from "@foundation/press/usePressProgress";

import { AppText } from "../text/AppText";
import { ClassicColors } from "../tokens/ClassicColors";
import { Colors } from "../tokens/Colors";

type Props = {
  label: string;
  selected: boolean;
  onPress: () => void;
  style: StyleProp<ViewStyle>;
  textStyle: StyleProp<TextStyle>;
};

export function DropdownItemComponent({ label, selected, onPress, style, textStyle }: Props) {
  const { progress, pressHandlers } = usePressProgress();
  const shrink = useAnimatedStyle(() => ({ transform: [{ scale: 1 - 0.02 * progress.get() }] }));
  // A full press gives black at 0.05. A selected row already has its grey fill and gets no shade
  // on top.
  const shade = useAnimatedStyle(() => ({ opacity: selected ? 0 : 0.05 * progress.get() }));

  // The shade comes before the text and so lies beneath it. `style` follows the selected fill, so
  // a background given there wins.
  return (
    <Touchable {...pressHandlers} exactTouchArea selected={selected} pressedOpacity={1} onPress={onPress}>
      <Animated.View style={[styles.row, selected && styles.selected, style, shrink]}>
        <Animated.View style={[StyleSheet.absoluteFill, styles.shade, shade]} />
        <AppText variant={selected ? "body3Medium" : "body3Regular"} style={[styles.text, textStyle]}>
          {label}
        </AppText>
      </Animated.View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", minHeight: 38, padding: 8, borderRadius: 4, overflow: "hidden" },
  selected: { backgroundColor: Colors.background.gray.secondary },
  shade: { backgroundColor: ClassicColors.black },
  text: { lineHeight: 22 },
});
