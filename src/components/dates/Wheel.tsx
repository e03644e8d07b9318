/*
 * Shows a range of whole numbers as a snapping list between two arrow buttons. The list, its rows
 * and the arrows all report through `choose`, and the value itself stays with the caller. The list
 * works in row positions counted from 0, so values are shifted by `min` on the way in and back on
 * the way out.
 */
import ChevronDown from "lucide-react-native/icons/chevron-down";
import ChevronUp from "lucide-react-native/icons/chevron-up";
import { StyleSheet, View } from "react-native";

import { SnapList } from "@foundation/scroll/SnapList";

import { IconButton } from "../buttons/IconButton";
import { AppText } from "../text/AppText";
import { Colors } from "../tokens/Colors";

type Props = {
  /** What the wheel sets, such as "month". */
  name: string;
  min: number;
  max: number;
  /**
   * Must lie from `min` to `max`, both included, since the list's position is `value - min`. With
   * a `min` of 1900, the value 1990 is row 90 and the row for 1900 is 0.
   */
  value: number;
  format?: (value: number) => string;
  onChange: (value: number) => void;
};

const ROW = 44;
/**
 * Two rows on each side of the chosen one make 2 * 2 + 1 = 5 visible rows, 220 points in all.
 */
const ROWS_AROUND = 2;
const { gray, primary } = Colors.content;

/** A column of whole numbers, set by spinning it, pressing a row or stepping with its arrows. */
export function Wheel({ name, min, max, value, format = String, onChange }: Props) {
  // The arrows stay pressable at the ends and only turn pale, so the limits are enforced here:
  // with a `max` of 31, stepping on from 31 asks for 32 and is dropped. Settling on the current
  // value reports nothing either.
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
        <SnapList
          label={name}
          count={max - min + 1}
          index={value - min}
          itemSize={ROW}
          length={ROW * (2 * ROWS_AROUND + 1)}
          onSelect={(row) => choose(min + row)}
          renderItem={(row, isChosen) => (
            <AppText
              variant={isChosen ? "body1SemiBold" : "body2Regular"}
              color={isChosen ? primary.default : gray.secondary}
            >
              {format(min + row)}
            </AppText>
          )}
        />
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

/**
 * The highlight starts 44 * 2 = 88 points down, behind the middle row. It is drawn before the
 * list, so the numbers appear on top of it.
 */
const styles = StyleSheet.create({
  wheel: { flex: 1 },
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
