/*
 * Shows how many doctors are online in a banner that shrinks as the list beneath it scrolls. The
 * scroll offset becomes one progress value from 0 to 1, and the animated styles for height,
 * headline, subheading and avatar row all derive from it, so they stay in step. The content's
 * measured height feeds the box and is passed on to the parent, which can leave room for a banner
 * that is positioned absolutely.
 */
import { useState } from "react";
import { type LayoutChangeEvent, StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle, useDerivedValue, type SharedValue } from "react-native-reanimated";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { colorScheme } from "@/components/tokens/colorScheme";
import type { InstantDoctorsList } from "@/model/instantCall";
import { avatarsOf } from "@/widgets/instantCall/avatars";

import { AvatarRow } from "./AvatarRow";

type Props = {
  doctors: InstantDoctorsList | undefined;
  /** Of the list that it lies over. */
  scrollY?: SharedValue<number>;
  /** Tells the height before it collapses, which grows with the text. */
  onMeasured?: (height: number) => void;
};

/**
 * Both the first guess until the content is measured and the least height that the content takes.
 */
export const BANNER_HEIGHT = 180;
const COLLAPSE_DISTANCE = 100;

export function OnlineDoctorsBanner({ doctors, scrollY, onMeasured }: Props) {
  const [fullHeight, setFullHeight] = useState(BANNER_HEIGHT);
  const count = doctors?.online_doctors?.count ?? 0;
  // The clamp holds the progress within its range: an offset of 50 gives 0.5, a list pulled down
  // to -20 gives 0, and 250 gives 1. Without `scrollY` the banner stays open.
  const collapse = useDerivedValue(() => Math.min(Math.max((scrollY?.get() ?? 0) / COLLAPSE_DISTANCE, 0), 1));
  // Loses 60 at the most: a full height of 180 becomes 150 halfway and 120 at the end.
  const box = useAnimatedStyle(() => ({ height: fullHeight - 60 * collapse.get() }));
  const headline = useAnimatedStyle(() => ({
    opacity: 1 - 0.2 * collapse.get(),
    transform: [{ translateY: -20 * collapse.get() }, { scale: 1 - 0.3 * collapse.get() }],
  }));
  // Fades four times as fast as the banner collapses, so it is gone after 25 of the 100 points,
  // before the avatar row moves up over its place.
  const subheading = useAnimatedStyle(() => ({ opacity: Math.max(1 - 4 * collapse.get(), 0) }));
  // Climbs much further than the headline, 85 against 20, to close the gap that the faded
  // subheading leaves.
  const row = useAnimatedStyle(() => ({
    transform: [{ translateY: -85 * collapse.get() }, { scale: 1 - 0.4 * collapse.get() }],
  }));

  // Measures the content and not the animated box. Transforms do not change layout, and the
  // content keeps its height while the box shrinks, so scrolling does not feed back into
  // `fullHeight`.
  function measure({ nativeEvent: { layout } }: LayoutChangeEvent) {
    setFullHeight(layout.height);
    onMeasured?.(layout.height);
  }

  return (
    <Animated.View style={[styles.banner, box]}>
      <View onLayout={measure} style={styles.content}>
        <Animated.View style={headline}>
          <CustomFontTextView role="heading" variant="heading" style={styles.headline}>
            {"Connect with ZUD Verified\nDoctor Instantly"}
          </CustomFontTextView>
        </Animated.View>
        <Animated.View style={subheading}>
          <CustomFontTextView variant="bodySmall" style={styles.subheading}>
            Instant video/audio consultation with doctor
          </CustomFontTextView>
        </Animated.View>
        <Animated.View style={[styles.row, row]}>
          <AvatarRow avatars={avatarsOf(doctors?.online_doctors?.doctors)} size={40} />
          <View>
            <CustomFontTextView variant="label" style={[styles.count, count > 0 && styles.online]}>
              {count > 0 ? `${count} DOCTORS ONLINE` : "no Available Doctors"}
            </CustomFontTextView>
            <CustomFontTextView variant="caption">{`Est. wait time: ${doctors?.waiting_time ?? ""}`}</CustomFontTextView>
          </View>
        </Animated.View>
      </View>
    </Animated.View>
  );
}

/**
 * The banner lets touches through, so that a drag which begins on it still scrolls the list.
 */
const styles = StyleSheet.create({
  banner: {
    position: "absolute",
    width: "100%",
    pointerEvents: "none",
    backgroundColor: colorScheme.AppBackground,
  },
  content: { alignItems: "center", gap: 6, minHeight: BANNER_HEIGHT, paddingTop: 20, paddingBottom: 16 },
  headline: { paddingHorizontal: 16, fontSize: 20, lineHeight: 28, textAlign: "center", color: colorScheme.AppBlue },
  subheading: { paddingHorizontal: 16, textAlign: "center" },
  row: { flexDirection: "row", alignItems: "center", gap: 12, marginTop: 17 },
  count: { textTransform: "uppercase" },
  online: { color: colorScheme.AppGreen },
});
