/*
 * Draws a coloured strip with the discount's text, an optional icon and an optional gloss that
 * keeps sliding across. The gloss is a component of its own, so its animation hooks run only while
 * `glossy` mounts it, and the early return for a missing strip skips no hooks.
 */
import { StyleSheet, View } from "react-native";
import Animated, { Easing, useAnimatedStyle, withRepeat, withTiming } from "react-native-reanimated";

import { IC_DISCOUNT, IC_SHINY_GRADIENT } from "@/assets/imageAssets";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { ClassicDimensions } from "@/components/tokens/ClassicDimensions";
import { commonStyles } from "@/components/tokens/commonStyles";
import type { DiscountStrip } from "@/services/doctors/discounts";
import { useAnimation } from "@foundation/motion/useAnimation";
import { Picture } from "@foundation/pictures/Picture";

/**
 * An absolute child of a centring band starts out in the middle, so 255 points each way take the
 * 46 point gloss clear of a band up to 464 wide: (255 - 23) * 2.
 */
const GLOSS_REACH = 255;
/**
 * -1 repeats without end, and as no reverse is asked for, each pass jumps back to where it began
 * and covers the 510 points again in four seconds.
 */
const sweep = () => withRepeat(withTiming(GLOSS_REACH, { duration: 4000, easing: Easing.linear }), -1);

function Gloss() {
  const translateX = useAnimation(-GLOSS_REACH, sweep);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: translateX.get() }] }));

  return (
    <Animated.View style={[styles.gloss, slide]}>
      <Picture source={IC_SHINY_GRADIENT} size={46} contentFit="fill" />
    </Animated.View>
  );
}

/** The band along the edge of a discounted location's card. */
export function DiscountBand({ strip, glossy }: { strip: DiscountStrip | undefined; glossy?: boolean }) {
  if (!strip) return null;

  // The gloss comes first, so the icon and the text are drawn over it.
  return (
    <View style={styles.band}>
      {glossy && <Gloss />}
      {strip.showIcon && <Picture source={IC_DISCOUNT} size={15} />}
      <CustomFontTextView numberOfLines={1} style={styles.text}>
        {strip.text}
      </CustomFontTextView>
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 6,
    minHeight: 26,
    paddingHorizontal: 10,
    overflow: "hidden",
    backgroundColor: ClassicColors.discount_strip_color,
  },
  gloss: { position: "absolute", pointerEvents: "none" },
  text: {
    ...commonStyles.semiBoldStyle,
    flexShrink: 1,
    fontSize: ClassicDimensions.extra_small_font_size,
    color: ClassicColors.white,
  },
});
