/*
 * Draws the pill that starts a sync and whose icon turns while one runs. The status alone decides:
 * "syncing" disables the press and chooses the spin, while "idle" and "error" look the same here,
 * since the header's label tells them apart.
 */
import AutorenewIcon from "lucide-react-native/icons/refresh-cw";
import { StyleSheet } from "react-native";
import Animated from "react-native-reanimated";
import { Easing, useAnimatedStyle, withRepeat, withTiming } from "react-native-reanimated";

import { useAnimation } from "@foundation/motion/useAnimation";
import { Touchable } from "@foundation/press/Touchable";

import { background, content, stroke } from "../../shared-core/tokens/FitColors";
import { Caption } from "../../shared-core/ui/FitText";
import type { SyncStatus } from "./useManualSync";

/**
 * The repeat count of -1 means without end. A full turn of 360 degrees looks like 0, so the jump
 * back to the start can't be seen, and linear easing keeps the speed even across it.
 */
const spin = () => withRepeat(withTiming(360, { duration: 900, easing: Easing.linear }), -1);
/**
 * A plain value instead of an animation, which puts the icon upright once the sync is over.
 */
const rest = () => 0;

export function SyncNowButton({ status, label, onPress }: { status: SyncStatus; label: string; onPress: () => void }) {
  const isSyncing = status === "syncing";
  const angle = useAnimation(0, isSyncing ? spin : rest);
  const turn = useAnimatedStyle(() => ({ transform: [{ rotate: `${angle.get()}deg` }] }));

  // The wrapper around onPress drops the press event, so the caller's function receives no
  // argument.
  return (
    <Touchable disabled={isSyncing} onPress={() => onPress()} style={styles.pill}>
      <Animated.View style={turn}>
        <AutorenewIcon size={14} color={content.primary.default} />
      </Animated.View>
      <Caption variant="captionMedium" color={content.primary.default} numberOfLines={1}>
        {label}
      </Caption>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    height: 28,
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    paddingHorizontal: 10,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: stroke.primary.light,
    backgroundColor: background.gray.white,
  },
});
