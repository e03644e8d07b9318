import { StyleSheet } from "react-native";
import Animated, { interpolate, useAnimatedStyle, type SharedValue } from "react-native-reanimated";

import { IC_PLAY_BUTTON } from "@/assets/imageAssets";
import { Disc } from "@/components/layout/Disc";
import { insuredHomeColors } from "@/components/tokens/insuredHomeColors";
import type { HealthZonePost } from "@/model/healthZone";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

/** How far the strip scrolls from one video to the next. */
export const STRIP_STEP = 222;

type Props = {
  /** Without one, the thumbnail is a placeholder. */
  video: HealthZonePost | undefined;
  index: number;
  offset: SharedValue<number>;
  onPlay: (video: HealthZonePost) => void;
};

/** It grows as it reaches the start of the strip. */
export function VideoThumbnail({ video, index, offset, onPlay }: Props) {
  const size = useAnimatedStyle(() => {
    const stepsAway = Math.min(1, Math.abs(offset.get() / STRIP_STEP - index));
    return { width: interpolate(stepsAway, [0, 1], [272, 222]), height: interpolate(stepsAway, [0, 1], [153, 125]) };
  });

  return (
    <Animated.View style={[styles.thumbnail, size]}>
      {video && (
        <Touchable label={`Play ${video.post_title ?? "video"}`} onPress={() => onPlay(video)} style={styles.button}>
          <Picture source={video.post_image} contentFit="cover" style={StyleSheet.absoluteFill} />
          <Disc size={40} color={insuredHomeColors.playButton}>
            <Picture source={IC_PLAY_BUTTON} size={18} />
          </Disc>
        </Touchable>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  thumbnail: { overflow: "hidden", borderRadius: 4, backgroundColor: insuredHomeColors.thumbnail },
  button: { flex: 1, alignItems: "center", justifyContent: "center" },
});
