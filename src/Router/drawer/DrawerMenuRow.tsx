/*
 * Draws one menu row and animates its entrance. A shared value running from 0 to 1 drives both
 * opacity and sideways offset, and an effect starts or resets it when isOpen changes. A press
 * hands the item's id to the parent.
 */
import { useEffect } from "react";
import { StyleSheet } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from "react-native-reanimated";

import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import type { UserRecord } from "@/model/user";
import { Touchable } from "@foundation/press/Touchable";

import type { DrawerMenuItem } from "./DrawerMenuItems";

/**
 * Distance is in layout units, the times in milliseconds. The row with index 3 starts after 3 * 60
 * = 180 ms and arrives at 580 ms.
 */
const ENTRANCE = { distance: 50, duration: 400, stagger: 60 };

interface Props {
  item: DrawerMenuItem;
  index: number;
  /** The row slides in each time this turns true. */
  isOpen: boolean;
  user: UserRecord;
  onPress: (id: DrawerMenuItem["id"]) => void;
}

export function DrawerMenuRow({ item, index, isOpen, user, onPress }: Props) {
  const progress = useSharedValue(0);
  // At progress 0 the row is invisible and 50 to the left; at 0.5 it is half opaque and 25 away;
  // at 1 it rests in place.
  const entrance = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ translateX: (progress.get() - 1) * ENTRANCE.distance }],
  }));

  useEffect(() => {
    // Closing sets 0 at once without animation, so the next entrance starts from the hidden
    // position.
    progress.set(isOpen ? withDelay(index * ENTRANCE.stagger, withTiming(1, { duration: ENTRANCE.duration })) : 0);
  }, [isOpen, index, progress]);

  const color = item.isLogout ? Colors.content.danger.emphasis : Colors.content.gray.default;
  const badge = item.badge?.(user);

  return (
    <Animated.View style={entrance}>
      <Touchable onPress={() => onPress(item.id)} style={styles.row}>
        <item.icon size={20} color={color} strokeWidth={1.75} />
        <AppText variant="body3Medium" color={color} style={styles.title}>
          {item.title}
        </AppText>
        {badge !== undefined && (
          <AppText variant="captionMedium" color={Colors.content.accent.emphasis} style={styles.badge}>
            {badge}
          </AppText>
        )}
      </Touchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 52,
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: Colors.stroke.gray.disable,
    borderRadius: 12,
    backgroundColor: Colors.background.additional.white,
  },
  title: { flex: 1 },
  badge: {
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: 12,
    backgroundColor: Colors.background.accent.secondary,
  },
});
