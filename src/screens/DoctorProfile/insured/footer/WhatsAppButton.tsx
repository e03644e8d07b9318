/*
 * Draws a pressable row holding the WhatsApp icon and a one-line label, with the icon swelling and
 * shrinking. The scale lives in a shared value that only the icon's wrapper reads through its
 * animated style, so the label stays still. The caller's styles come last in both style arrays and
 * so override the defaults.
 */
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from "react-native";
import Animated, { useAnimatedStyle, withRepeat, withTiming } from "react-native-reanimated";

import { IC_WHATSAPP } from "@/assets/imageAssets";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicDimensions } from "@/components/tokens/ClassicDimensions";
import { Colors } from "@/components/tokens/Colors";
import { useAnimation } from "@foundation/motion/useAnimation";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

type Props = { label: string; onPress: () => void; style: StyleProp<ViewStyle>; textStyle: StyleProp<TextStyle> };

/**
 * A count of -1 repeats without end, and true plays every second run backwards: from 1 the scale
 * reaches 1.15 in 250 ms and is back at 1 after 500, with no jump between runs.
 */
const throb = () => withRepeat(withTiming(1.15, { duration: 250 }), -1, true);

export function WhatsAppButton({ label, onPress, style, textStyle }: Props) {
  const scale = useAnimation(1, throb);
  const pulse = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));

  return (
    <Touchable onPress={onPress} style={[styles.button, style]}>
      <Animated.View style={pulse}>
        <Picture source={IC_WHATSAPP} size={20} />
      </Animated.View>
      <CustomFontTextView numberOfLines={1} style={[styles.label, textStyle]}>
        {label}
      </CustomFontTextView>
    </Touchable>
  );
}

/**
 * The label may shrink, so a long one is cut to its single line and does not push the icon out of
 * the row.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    paddingHorizontal: 8,
    borderRadius: ClassicDimensions.border_radius,
    backgroundColor: Colors.background.additional.whatsApp,
  },
  label: { flexShrink: 1 },
});
