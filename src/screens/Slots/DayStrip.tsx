import { type ReactNode, useEffect, useRef, useState } from "react";
import { ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";

type Props<Day> = {
  days: readonly Day[];
  selectedIndex: number;
  /** Chips are all one width, so the strip can scroll to any of them without measuring. */
  chipWidth: number;
  gap: number;
  renderChip: (day: Day, selected: boolean) => ReactNode;
};

const MARGIN = 16;

/** A row of day chips that keeps the selected one in its middle. */
export function DayStrip<Day extends { date: string }>({
  days,
  selectedIndex,
  chipWidth,
  gap,
  renderChip,
}: Props<Day>) {
  const strip = useRef<ScrollView>(null);
  const [contentWidth, setContentWidth] = useState(0);
  const { width } = useWindowDimensions();
  const offset = Math.max(0, MARGIN + selectedIndex * (chipWidth + gap) - (width - chipWidth) / 2);

  useEffect(() => {
    strip.current?.scrollTo({ x: offset });
  }, [offset, contentWidth]);

  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      onContentSizeChange={setContentWidth}
      style={styles.strip}
    >
      <View role="tablist" aria-label="Days" style={[styles.chips, { gap }]}>
        {days.map((day, index) => (
          <View key={day.date} style={{ width: chipWidth }}>
            {renderChip(day, index === selectedIndex)}
          </View>
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  chips: { flexDirection: "row", paddingHorizontal: MARGIN },
});
