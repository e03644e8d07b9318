import ChevronDown from "lucide-react-native/icons/chevron-down";
import ChevronUp from "lucide-react-native/icons/chevron-up";
import { useEffect, useState } from "react";
import { type ScrollView, StyleSheet, View } from "react-native";

import { Touchable } from "@foundation/press/Touchable";
import { SettlingScrollView } from "@platform/scrolling/SettlingScrollView";

import { IconButton } from "../buttons/IconButton";
import { AppText } from "../text/AppText";
import { Colors } from "../tokens/Colors";

type Props = {
  /** What the wheel sets, such as "month". */
  name: string;
  min: number;
  max: number;
  value: number;
  format?: (value: number) => string;
  onChange: (value: number) => void;
};

const ROW = 44;
const ROWS_AROUND = 2;
const { gray, primary } = Colors.content;

/** A column of whole numbers, set by spinning it, pressing a row or stepping with its arrows. */
export function Wheel({ name, min, max, value, format = String, onChange }: Props) {
  const [view, setView] = useState<ScrollView | null>(null);
  const [contentHeight, setContentHeight] = useState(0);
  const restingOffset = (value - min) * ROW;
  const values = Array.from({ length: max - min + 1 }, (_, row) => min + row);

  // Never animated: a glide that is cut short would settle on, and choose, another row.
  useEffect(() => {
    view?.scrollTo({ y: restingOffset, animated: false });
  }, [view, restingOffset, contentHeight]);

  function choose(next: number) {
    if (next !== value && next >= min && next <= max) onChange(next);
  }

  return (
    <View style={styles.wheel}>
      <IconButton
        icon={ChevronUp}
        label={`Previous ${name}`}
        color={value > min ? gray.secondary : gray.disable}
        onPress={() => choose(value - 1)}
        style={styles.row}
      />
      <View>
        <View style={styles.window} />
        <SettlingScrollView
          ref={setView}
          role="radiogroup"
          aria-label={name}
          snapToInterval={ROW}
          decelerationRate="fast"
          showsVerticalScrollIndicator={false}
          style={styles.rows}
          contentContainerStyle={styles.content}
          onContentSizeChange={(_, height) => setContentHeight(height)}
          onSettled={(offset) => choose(min + Math.round(offset / ROW))}
        >
          {values.map((row) => (
            <Touchable
              key={row}
              role="radio"
              checked={row === value}
              tabIndex={-1}
              exactTouchArea
              onPress={() => choose(row)}
              style={styles.row}
            >
              <AppText
                variant={row === value ? "body1SemiBold" : "body2Regular"}
                color={row === value ? primary.default : gray.secondary}
              >
                {format(row)}
              </AppText>
            </Touchable>
          ))}
        </SettlingScrollView>
      </View>
      <IconButton
        icon={ChevronDown}
        label={`Next ${name}`}
        color={value < max ? gray.secondary : gray.disable}
        onPress={() => choose(value + 1)}
        style={styles.row}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  wheel: { flex: 1 },
  rows: { height: ROW * (2 * ROWS_AROUND + 1) },
  content: { paddingVertical: ROW * ROWS_AROUND },
  row: { height: ROW, alignItems: "center", justifyContent: "center" },
  window: {
    position: "absolute",
    top: ROW * ROWS_AROUND,
    left: 0,
    right: 0,
    height: ROW,
    borderRadius: 8,
    backgroundColor: Colors.background.primary.light,
  },
});
