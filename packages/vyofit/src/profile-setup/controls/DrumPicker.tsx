/*
 * A vertical picker built on SnapList, which does the scrolling and reports the chosen index. The
 * list and the rows share one offset value, and each row works out its own size and opacity from
 * its distance to that offset. A fixed band marks the middle row and lets touches through to the
 * list.
 */
import { StyleSheet, View } from "react-native";
import Animated from "react-native-reanimated";
import { type SharedValue, interpolate, useAnimatedStyle, useSharedValue } from "react-native-reanimated";

import { SnapList } from "@foundation/scroll/SnapList";

import { content, stroke } from "../../shared-core/tokens/FitColors";
import { FitText } from "../../shared-core/ui/FitText";

const ROW = 52;
/**
 * Five rows are visible, so two full rows lie above the band. An even count would leave no row in
 * the middle.
 */
const WINDOW = 5 * ROW;

type Props = { label: string; items: string[]; selectedIndex: number; onSelect: (index: number) => void };

/** A wheel whose rows shrink and fade away from its middle. */
export function DrumPicker({ label, items, selectedIndex, onSelect }: Props) {
  // Starts at the selected row, so that the first frame already shows that row at full size.
  const offset = useSharedValue(selectedIndex * ROW);

  return (
    <View style={styles.drum}>
      <SnapList
        label={label}
        count={items.length}
        index={selectedIndex}
        itemSize={ROW}
        length={WINDOW}
        offset={offset}
        onSelect={onSelect}
        renderItem={(row) => <DrumRow row={row} offset={offset} text={items[row]} />}
      />
      <View style={styles.band} />
    </View>
  );
}

function DrumRow({ row, offset, text }: { row: number; offset: SharedValue<number>; text?: string }) {
  // At an offset of 130 the wheel stands at row 2.5, so row 2 is half a row away and gets an
  // opacity of 0.9. The distance stops at 2, since interpolate would otherwise carry on past its
  // last point and fade farther rows still more.
  const look = useAnimatedStyle(() => {
    const rowsAway = Math.min(2, Math.abs(offset.get() / ROW - row));
    return {
      opacity: interpolate(rowsAway, [0, 1, 2], [1, 0.8, 0.45]),
      transform: [{ scale: interpolate(rowsAway, [0, 1, 2], [1, 20 / 34, 15 / 34]) }],
    };
  });

  return (
    <Animated.View style={look}>
      <FitText variant="h1Bold" color={content.gray.emphasis} allowFontScaling={false} style={styles.text}>
        {text}
      </FitText>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  drum: { flex: 1, height: WINDOW },
  band: {
    position: "absolute",
    top: 2 * ROW,
    left: 0,
    right: 0,
    height: ROW,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: stroke.primary.light,
    pointerEvents: "none",
  },
  text: { fontSize: 34, lineHeight: 40 },
});
