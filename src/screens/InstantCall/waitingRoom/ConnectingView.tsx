/*
 * Fills the screen while a doctor is sought: a banner with rings, avatars and the speciality's
 * name takes the free height, and the caller's card sits below it. The phone is kept awake for as
 * long as this view is mounted. The view can fade and grow in, or be there in full from the first
 * frame.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle, withTiming } from "react-native-reanimated";

import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { colorScheme } from "@/components/tokens/colorScheme";
import type { InstantSpeciality } from "@/model/instantCall";
import { KeepAwake } from "@/widgets/calls/KeepAwake";
import { useAnimation } from "@foundation/motion/useAnimation";

import { AvatarRow } from "./AvatarRow";
import { CircularRippleAnimation } from "./CircularRippleAnimation";

type BannerProps = { speciality: InstantSpeciality; avatars: readonly string[] };

type Props = BannerProps & {
  /** Grows into view instead of standing there at once. */
  enters?: boolean;
  /** The card at the foot. */
  children: ReactNode;
};

/**
 * Runs in both cases; from a start of 1 it has nowhere to go, so nothing is seen to move.
 */
const enter = () => withTiming(1, { duration: 500 });

export function ConnectingView({ enters = false, children, ...banner }: Props) {
  const presence = useAnimation(enters ? 0 : 1, enter);
  // One value drives both: halfway in, the view has half its opacity and half its size.
  const entrance = useAnimatedStyle(() => ({ opacity: presence.get(), transform: [{ scale: presence.get() }] }));

  return (
    <Animated.View style={[styles.view, entrance]}>
      {/* A phone that falls asleep stops asking for a doctor. */}
      <KeepAwake />
      <ConnectingBanner {...banner} />
      {children}
    </Animated.View>
  );
}

/**
 * The rings come first, so that avatars and texts are drawn over them. They are positioned
 * absolutely and take no room in the column.
 */
function ConnectingBanner({ speciality, avatars }: BannerProps) {
  return (
    <View style={styles.banner}>
      <CircularRippleAnimation />
      <AvatarRow avatars={avatars} size={56} />
      <AppText role="heading" variant="h2Medium" align="center" style={styles.title}>
        Connecting with a{" "}
        <AppText variant="h2SemiBold" color={colorScheme.AppBlue}>
          {speciality.specialization_name}
        </AppText>
      </AppText>
      <AppText color={Colors.content.gray.secondary} align="center">
        Finding the best available doctor for you
      </AppText>
    </View>
  );
}

/**
 * The largest ring is wider than the window, even before it swells, so `overflow` has to cut it
 * off at the view's edge.
 */
const styles = StyleSheet.create({
  view: { flex: 1, overflow: "hidden", padding: 16, paddingBottom: 24 },
  banner: { flex: 1, alignItems: "center", justifyContent: "center", gap: 8, paddingHorizontal: 24 },
  title: { marginTop: 16 },
});
