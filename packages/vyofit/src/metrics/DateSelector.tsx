/*
 * Draws options as a row of radio pills and scrolls the chosen one to the middle. Each pill
 * reports its place when it is laid out, and the row reports its width. Once both are known, an
 * effect scrolls, and does so again when the choice or a measurement changes.
 */
import { useEffect, useRef, useState } from "react";
import { ScrollView, StyleSheet } from "react-native";

import { Touchable } from "@foundation/press/Touchable";

import { background, content, stroke } from "../shared-core/tokens/FitColors";
import { FitText } from "../shared-core/ui/FitText";
import { useSize } from "../shared-core/ui/useSize";

type Props<Option> = { data: readonly Option[]; selectedValue: string; onSelect: (option: Option) => void };

/** A row of pills that keeps the chosen one in its middle. */
export function DateSelector<Option extends string>({ data, selectedValue, onSelect }: Props<Option>) {
  const row = useRef<ScrollView>(null);
  const { width, onLayout } = useSize();
  // Filled pill by pill as layouts come in. The updates build on the latest record, since several
  // pills can report before the next render and would otherwise overwrite each other.
  const [middles, setMiddles] = useState<Partial<Record<string, number>>>({});
  // Undefined for a value that is none of the options; then no pill is checked and the row stays
  // where it is.
  const middle = middles[selectedValue];

  useEffect(() => {
    // In a row 200 wide, a middle at 300 scrolls to 200. One at 60 would give -40, which is held
    // at 0.
    if (middle && width > 0) row.current?.scrollTo({ x: Math.max(0, middle - width / 2) });
  }, [middle, width]);

  return (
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
      {data.map((option) => {
        const checked = option === selectedValue;
        return (
          <Touchable
            key={option}
            role="radio"
            checked={checked}
            onPress={() => onSelect(option)}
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
  );
}

/**
 * The growing content and pills fill the row when there is room to spare, and it scrolls when
 * there is not.
 */
const styles = StyleSheet.create({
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
