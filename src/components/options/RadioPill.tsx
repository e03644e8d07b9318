/*
 * Draws a radio mark with a label beside it. The caller owns `selected`; a change to it recolours
 * the ring and the text at once, while the dot inside fades and grows over time on the Reanimated
 * side.
 */
import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle, useDerivedValue, withTiming } from "react-native-reanimated";

import { Touchable } from "@foundation/press/Touchable";

import { AppText } from "../text/AppText";
import { Colors } from "../tokens/Colors";

type Props = { label: string; selected: boolean; onPress: () => void };

/**
 * A press is passed on even when the pill is already selected, so `onPress` should tolerate
 * repeats.
 */
export function RadioPill({ label, selected, onPress }: Props) {
  // Runs from 0 for unselected to 1 for selected, and starts a new timing whenever `selected`
  // changes.
  const presence = useDerivedValue(() => withTiming(selected ? 1 : 0));
  // One value drives both properties, so at 0.5 the dot is half opaque and half its size. The dot
  // stays mounted at 0, which lets it animate out as well as in.
  const growth = useAnimatedStyle(() => ({ opacity: presence.get(), transform: [{ scale: presence.get() }] }));

  return (
    <Touchable role="radio" checked={selected} onPress={onPress} style={styles.row}>
      <View style={[styles.mark, selected && styles.selectedMark]}>
        <Animated.View style={[styles.dot, growth]} />
      </View>
      <AppText
        variant={selected ? "body3Medium" : "body3Regular"}
        color={selected ? Colors.content.primary.default : Colors.content.gray.secondary}
      >
        {label}
      </AppText>
    </Touchable>
  );
}

/**
 * The ring is 20 wide with a border of 2, which leaves 16 inside; the dot of 10 sits centred with
 * 3 on each side.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8, paddingVertical: 4 },
  mark: {
    width: 20,
    height: 20,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 2,
    borderRadius: 10,
    borderColor: Colors.stroke.gray.rest,
  },
  selectedMark: { borderColor: Colors.stroke.primary.emphasis },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: Colors.background.primary.default },
});
