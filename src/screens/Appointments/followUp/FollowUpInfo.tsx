/*
 * Draws the follow-up offer as a card: a pulsing gift illustration, the offer's title, a thank-you
 * line naming the doctor, a ticked list of selling points and two buttons. It keeps no offer state
 * of its own. Both button presses go straight to callbacks from the parent, which decides what
 * booking or postponing means.
 */
import SquareCheck from "lucide-react-native/icons/square-check";
import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle, withRepeat, withTiming } from "react-native-reanimated";

import { CONFETTI, GIFT_BOX } from "@/assets/illustrations";
import { Button } from "@/components/buttons/Button";
import { HtmlView } from "@/components/html/HtmlView";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { classicTypography } from "@/components/tokens/classicTypography";
import { windowWidth } from "@/components/tokens/windowMetrics";
import { useAnimation } from "@foundation/motion/useAnimation";
import { Picture } from "@foundation/pictures/Picture";

import type { FollowUpDetails } from "../params";
import { classic } from "../shared/classicStyles";

type Props = {
  followUpObject: FollowUpDetails;
  docName: string;
  bookButtonPressed: () => void;
  remindMeLaterPressed: () => void;
};

/**
 * Styles `del` inside a point's HTML as grey struck-through text. It sits at module level so that
 * HtmlView gets the same object on each render.
 */
const POINT_TAGS = { del: { textDecorationLine: "line-through", color: ClassicColors.neutral_Gray } } as const;

/**
 * When `followUpInfo` is absent the list is simply left out and the buttons follow the greeting.
 * Each point's HTML also serves as its React key, so the points of one offer have to differ from
 * each other.
 */
export function FollowUpInfo({ followUpObject, docName, bookButtonPressed, remindMeLaterPressed }: Props) {
  return (
    <View style={[classic.card, styles.card]}>
      <Gift />
      <CustomFontTextView role="heading" variant="title" style={styles.title}>
        {followUpObject.followUpTitle}
      </CustomFontTextView>
      <CustomFontTextView variant="body" style={classic.centred}>
        {`Thank you for using heliva. Book your next appointment with ${docName}`}
      </CustomFontTextView>
      {followUpObject.followUpInfo?.map((point) => (
        <View key={point} style={styles.point}>
          <SquareCheck size={18} color={ClassicColors.green_color} />
          <HtmlView html={point} baseStyle={classicTypography.body} tagsStyles={POINT_TAGS} style={classic.fill} />
        </View>
      ))}
      <View style={styles.buttons}>
        <Button look="navy" size="medium" color={ClassicColors.app_orange} onPress={bookButtonPressed}>
          Yes, Book appointment now!
        </Button>
        <Button look="navyOutlined" size="medium" color={ClassicColors.dark_color} onPress={remindMeLaterPressed}>
          No, Remind me later
        </Button>
      </View>
    </View>
  );
}

/**
 * The -1 repeats without end and `true` reverses every second run, so the scale goes 1 to 1.15 in
 * 1.2 seconds and then back to 1, where a plain repeat would jump.
 */
const swell = () => withRepeat(withTiming(1.15, { duration: 1200 }), -1, true);

/**
 * The confetti is positioned absolutely and drawn first, so it lies behind the box and takes no
 * room in the layout. The box alone gives the wrapper its height, and the pulse moves nothing
 * around it.
 */
function Gift() {
  const scale = useAnimation(1, swell);
  const swelling = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));

  return (
    <View style={styles.gift}>
      <Animated.View style={[styles.behind, swelling]}>
        <Picture source={CONFETTI} style={styles.confetti} />
      </Animated.View>
      <Picture source={GIFT_BOX} style={styles.box} />
    </View>
  );
}

/**
 * These values are computed once, when the module loads. A window exactly 375 wide gets the
 * smaller confetti, since the test is strictly greater than.
 */
const styles = StyleSheet.create({
  card: { paddingVertical: 24 },
  title: { fontSize: 20, textAlign: "center" },
  point: { flexDirection: "row", gap: 10, paddingHorizontal: 8 },
  buttons: { alignSelf: "center", width: "88%", gap: 12, marginTop: 8 },
  gift: { alignItems: "center", justifyContent: "center" },
  behind: { position: "absolute" },
  confetti: windowWidth > 375 ? { width: 200, height: 150 } : { width: 170, height: 120 },
  box: { width: 143, height: 152 },
});
