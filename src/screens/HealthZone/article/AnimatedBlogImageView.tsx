/*
 * Draws an article's header over its scrolling content, driven by one shared scroll offset. The
 * offset is read inside animated styles, so scrolling changes heights, opacities and colours
 * without rendering the component again. Between 0 and OPEN_HEIGHT the picture box shrinks to the
 * height of the bar, while the bar's white ground, its title and the black icons fade in. The
 * offset is written by its owner and only read here.
 */
import type { LucideIcon } from "lucide-react-native";
import ArrowLeft from "lucide-react-native/icons/arrow-left";
import Share2 from "lucide-react-native/icons/share-2";
import { StyleSheet, View } from "react-native";
import { type SharedValue, interpolate, interpolateColor, useAnimatedStyle } from "react-native-reanimated";
import Animated from "react-native-reanimated";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { Colors } from "@/components/tokens/Colors";
import { overlays } from "@/components/tokens/overlays";
import type { HealthZoneArticle } from "@/model/healthZone";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

/** The list under the header leaves this much room for it. */
export const OPEN_HEIGHT = 310;
const BAR_HEIGHT = 64;
/**
 * Opacities are given for these three offsets and run straight between them, so a list passed to
 * useOpacity needs three values in this order.
 */
const STOPS = [0, 210, OPEN_HEIGHT];
const { white: WHITE, black: BLACK } = ClassicColors;

type Offset = SharedValue<number>;
type Props = { data: HealthZoneArticle; offset: Offset; onBack: () => void; onShare: () => void };

const useOpacity = (offset: Offset, atStops: number[]) =>
  useAnimatedStyle(() => ({ opacity: interpolate(offset.get(), STOPS, atStops, "clamp") }));

/** An article's picture, which shrinks to a white bar with the title as the article scrolls under it. */
export function AnimatedBlogImageView({ data, offset, onBack, onShare }: Props) {
  // Starts at 310 and loses 246 over 310 of scrolling: at offset 155 the height is 187. Clamping
  // holds it at 310 when the article is pulled down past its top, and at 64 further on.
  const box = useAnimatedStyle(() => ({
    height: interpolate(offset.get(), [0, OPEN_HEIGHT], [OPEN_HEIGHT, BAR_HEIGHT], "clamp"),
  }));
  const ground = useOpacity(offset, [0, 0.4, 1]);
  // Invisible up to 210 and half visible at 260, so the title does not cover the picture while
  // much of it still shows.
  const title = useOpacity(offset, [0, 0, 1]);

  return (
    <>
      <Animated.View style={[styles.top, styles.box, box]}>
        <Picture source={data.post_image} contentFit="cover" style={styles.picture} />
      </Animated.View>
      <View style={[styles.top, styles.bar]}>
        <Animated.View style={[styles.ground, ground]} />
        <RoundButton icon={ArrowLeft} label="Back" offset={offset} onPress={onBack} />
        <Animated.View aria-hidden style={[styles.title, title]}>
          <CustomFontTextView variant="strong" numberOfLines={1}>
            {data.title}
          </CustomFontTextView>
        </Animated.View>
        <RoundButton icon={Share2} label="Share" offset={offset} onPress={onShare} />
      </View>
    </>
  );
}

type ButtonProps = { icon: LucideIcon; label: string; offset: Offset; onPress: () => void };

/** An icon's tint cannot be animated, so a white one gives way to a black one. */
function RoundButton({ icon: Icon, offset, ...press }: ButtonProps) {
  const dark = overlays.overPicture;
  const disc = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(offset.get(), [0, OPEN_HEIGHT], [dark, WHITE]),
  }));
  // The two icons lie on each other and cross over late: at 260 white has 0.2 and black 0.5.
  const white = useOpacity(offset, [1, 0.4, 0]);
  const black = useOpacity(offset, [0, 0, 1]);

  return (
    <Touchable {...press}>
      <Animated.View style={[styles.disc, disc]}>
        <Animated.View style={white}>
          <Icon size={18} color={WHITE} />
        </Animated.View>
        <Animated.View style={[styles.over, black]}>
          <Icon size={18} color={BLACK} />
        </Animated.View>
      </Animated.View>
    </Touchable>
  );
}

/**
 * The picture stays 320 high inside a box of 310 or less, so shrinking the box crops it from below
 * instead of rescaling it.
 */
const styles = StyleSheet.create({
  top: { position: "absolute", top: 0, left: 0, right: 0 },
  // A drag that starts on the picture scrolls the article.
  box: { overflow: "hidden", pointerEvents: "none", backgroundColor: Colors.background.gray.tertiary },
  picture: { height: 320 },
  bar: { height: BAR_HEIGHT, flexDirection: "row", alignItems: "center", gap: 12, paddingHorizontal: 16 },
  ground: { position: "absolute", inset: 0, backgroundColor: WHITE, boxShadow: overlays.cardShadow },
  title: { flex: 1 },
  disc: { width: 36, height: 36, alignItems: "center", justifyContent: "center", borderRadius: 18 },
  over: { position: "absolute" },
});
