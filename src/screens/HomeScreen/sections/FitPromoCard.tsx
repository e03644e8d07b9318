/*
 * Draws the invitation to the Fit tab: a pitch with three overlapping badges above an "Explore
 * now" strip. The badges hop one after another, as if a wave ran through them from left to right.
 * Each runs the same animation from 0 to the number of badges and works out its own hop from its
 * position, so no state is shared between them.
 */
import ArrowRight from "lucide-react-native/icons/arrow-right";
import { StyleSheet, View } from "react-native";
import Animated, { Easing, useAnimatedStyle, withRepeat, withTiming } from "react-native-reanimated";

import { HomeImageAssets } from "@/assets/homeImageAssets";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { useAnimation } from "@foundation/motion/useAnimation";
import { Picture } from "@foundation/pictures/Picture";

/**
 * The order is the order on screen, and the length is how far the wave travels. The duration is
 * fixed, so a fourth badge would shorten each hop from 600 to 450 ms.
 */
const BADGES = [HomeImageAssets.sleep, HomeImageAssets.running, HomeImageAssets.mealScan];
const { white } = Colors.content.additional;
const BLUE = Colors.content.primary.default;

/** Home stays mounted for as long as the app runs, so the badges come to rest after a few waves. */
const wave = () => withRepeat(withTiming(BADGES.length, { duration: 1800, easing: Easing.linear }), 3);

function Badge({ picture, position }: { picture: number; position: number }) {
  // Runs from 0 to 3 in 1800 ms, three times over, starting again from 0 each time.
  const crest = useAnimation(0, wave);
  // A badge moves only while the crest is between its position and the next. At 1.5 the middle
  // badge is at its peak, 2 points up and 1.12 times its size, while the clamp holds the other two
  // at rest. At 0 and at 3 all of them rest, so the restart shows no jerk.
  const hop = useAnimatedStyle(() => {
    const lift = Math.sin(Math.PI * Math.min(Math.max(crest.get() - position, 0), 1));
    return { transform: [{ translateY: -2 * lift }, { scale: 1 + 0.12 * lift }] };
  });

  return (
    <View style={[styles.badge, position > 0 && styles.overlapping]}>
      <Animated.View style={hop}>
        <Picture source={picture} size={32} />
      </Animated.View>
    </View>
  );
}

export function FitPromoCard() {
  return (
    <View style={styles.card}>
      <View style={styles.pitch}>
        <View style={styles.texts}>
          <AppText variant="h2SemiBold" color={white}>
            Fit by heliva
          </AppText>
          <AppText variant="captionRegular" color={white} style={styles.subtitle}>
            {"Track Everything That Matters\nto Your Health."}
          </AppText>
        </View>
        {BADGES.map((picture, position) => (
          <Badge key={position} picture={picture} position={position} />
        ))}
      </View>
      <View style={styles.strip}>
        <AppText variant="body3Bold" color={BLUE}>
          Explore now
        </AppText>
        <ArrowRight size={18} color={BLUE} />
      </View>
    </View>
  );
}

/**
 * `overflow: "hidden"` on the card clips the square corners of the pitch and the strip to its
 * rounded ones.
 */
const styles = StyleSheet.create({
  card: { overflow: "hidden", borderRadius: 16 },
  pitch: {
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: 16,
    paddingVertical: 18,
    backgroundColor: Colors.background.primary.default,
  },
  texts: { flex: 1, gap: 6 },
  subtitle: { lineHeight: 16 },
  badge: {
    width: 50,
    height: 50,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 4,
    borderRadius: 25,
    borderColor: white,
    backgroundColor: Colors.background.primary.quaternary,
  },
  overlapping: { marginLeft: -12 },
  strip: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: 16,
    paddingVertical: 10,
    backgroundColor: Colors.background.info.emphasis,
  },
});
