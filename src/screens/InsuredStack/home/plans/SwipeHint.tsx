import { View } from "react-native";
import Animated, { useAnimatedStyle, withRepeat, withSequence, withTiming } from "react-native-reanimated";

import { HomeImageAssets } from "@/assets/homeImageAssets";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { homeStyle } from "@/components/tokens/homeStyle";
import { useAnimation } from "@foundation/motion/useAnimation";
import { Picture } from "@foundation/pictures/Picture";

import { cardText } from "../cardText";

const nudge = () => withRepeat(withSequence(withTiming(-6, { duration: 500 }), withTiming(2, { duration: 500 })), -1);

export function SwipeHint() {
  const offset = useAnimation(2, nudge);
  const motion = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));

  return (
    <View style={homeStyle.ic_swipe_right_container}>
      <Animated.View style={motion}>
        <Picture source={HomeImageAssets.swipe} style={homeStyle.ic_swipe_right_image} />
      </Animated.View>
      <CustomFontTextView style={[homeStyle.swipeToViewMoreText, cardText.onDark]}>
        Swipe to view available plans
      </CustomFontTextView>
    </View>
  );
}
