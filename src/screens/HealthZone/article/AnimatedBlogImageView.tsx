import type { LucideIcon } from "lucide-react-native";
import ArrowLeft from "lucide-react-native/icons/arrow-left";
import Share2 from "lucide-react-native/icons/share-2";
import { View, StyleSheet } from "react-native";
import Animated from "react-native-reanimated";
import { type SharedValue, interpolate, useAnimatedStyle } from "react-native-reanimated";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { overlays } from "@/components/tokens/overlays";
import { Touchable } from "@foundation/press/Touchable";

export const PICTURE_HEIGHT = 310;
const STOPS = [0, 210, PICTURE_HEIGHT];

type Props = { title: string | undefined; offset: SharedValue<number>; onBack: () => void; onShare: () => void };

/** The bar over an article's picture. It turns white and takes the title as the picture scrolls away. */
export function AnimatedBlogImageView({ title, offset, onBack, onShare }: Props) {
  const ground = useAnimatedStyle(() => ({ opacity: interpolate(offset.get(), STOPS, [0, 0.4, 1], "clamp") }));
  const arrived = useAnimatedStyle(() => ({ opacity: interpolate(offset.get(), STOPS, [0, 0, 1], "clamp") }));

  const button = (Icon: LucideIcon, label: string, onPress: () => void) => (
    <Touchable label={label} onPress={onPress} style={[styles.disc, styles.dark]}>
      <Icon size={18} color={ClassicColors.white} />
      <Animated.View style={[styles.disc, styles.light, arrived]}>
        <Icon size={18} color={ClassicColors.black} />
      </Animated.View>
    </Touchable>
  );

  return (
    <View style={styles.bar}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.light, ground]} />
      {button(ArrowLeft, "Back", onBack)}
      <Animated.View aria-hidden style={[styles.title, arrived]}>
        <CustomFontTextView variant="strong" numberOfLines={1}>
          {title}
        </CustomFontTextView>
      </Animated.View>
      {button(Share2, "Share", onShare)}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: "absolute",
    top: 0,
    left: 0,
    right: 0,
    height: 64,
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingHorizontal: 16,
  },
  title: { flex: 1 },
  disc: { width: 36, height: 36, alignItems: "center", justifyContent: "center", borderRadius: 18 },
  dark: { backgroundColor: overlays.inkScrim },
  light: { position: "absolute", backgroundColor: ClassicColors.white },
});
