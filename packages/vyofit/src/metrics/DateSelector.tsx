import dayjs from "dayjs";
import { useEffect, useRef, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { Touchable } from "@foundation/press/Touchable";

import { background, content, stroke } from "../shared-core/tokens/FitColors";
import { Caption, FitText } from "../shared-core/ui/FitText";
import { useSize } from "../shared-core/ui/useSize";
import { DATE_OPTIONS, type DateOption, useDateSelectionStore } from "./useDateSelectionStore";

/** The pills of the shared day choice, and the day itself when no pill stands for it. */
export function DateSelector() {
  const { selectedDay, customDate, setSelectedDay } = useDateSelectionStore();
  const row = useRef<ScrollView>(null);
  const { width, onLayout } = useSize();
  const [middles, setMiddles] = useState<Partial<Record<DateOption, number>>>({});
  const middle = selectedDay && middles[selectedDay];

  useEffect(() => {
    if (middle && width > 0) row.current?.scrollTo({ x: Math.max(0, middle - width / 2) });
  }, [middle, width]);

  return (
    <View style={styles.block}>
      <ScrollView
        ref={row}
        horizontal
        role="radiogroup"
        aria-label="Period"
        showsHorizontalScrollIndicator={false}
        onLayout={onLayout}
        style={styles.frame}
        contentContainerStyle={styles.pills}
      >
        {DATE_OPTIONS.map((option) => {
          const checked = option === selectedDay;
          return (
            <Touchable
              key={option}
              role="radio"
              checked={checked}
              onPress={() => setSelectedDay(option)}
              onLayout={({ nativeEvent: { layout } }) =>
                setMiddles((known) => ({ ...known, [option]: layout.x + layout.width / 2 }))
              }
              style={[styles.pill, checked && styles.chosen]}
            >
              <FitText
                variant={checked ? "body3Medium" : "body3Regular"}
                color={checked ? content.accent.emphasis : content.gray.default}
              >
                {option}
              </FitText>
            </Touchable>
          );
        })}
      </ScrollView>
      {customDate && <Caption align="center">Viewing data for {dayjs(customDate).format("ddd, MMM D")}</Caption>}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 10, paddingHorizontal: 16, paddingBottom: 8 },
  frame: {
    flexGrow: 0,
    borderRadius: 30,
    borderWidth: 1,
    borderColor: stroke.gray.disable,
    backgroundColor: background.gray.white,
  },
  pills: { flexGrow: 1, padding: 4 },
  pill: { flexGrow: 1, alignItems: "center", paddingVertical: 9, paddingHorizontal: 10, borderRadius: 20 },
  chosen: { backgroundColor: background.accent.secondary },
});
