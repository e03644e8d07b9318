/*
 * Draws the filter chips in one row that scrolls sideways and marks the chip whose id equals
 * `selected`. It holds no state: a press hands the id to `onChange`, and the highlight moves once
 * the parent passes the new id back.
 */
import { ScrollView, StyleSheet } from "react-native";

import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { Touchable } from "@foundation/press/Touchable";

import { FILTER_CHIPS } from "./selection";

/**
 * An id that matches no chip leaves them all unmarked.
 */
export function AppointmentFilterChips({ selected, onChange }: { selected: string; onChange: (id: string) => void }) {
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.bar} contentContainerStyle={styles.row}>
      {FILTER_CHIPS.map(({ id, label }) => (
        <Touchable
          key={id}
          selected={id === selected}
          onPress={() => onChange(id)}
          style={[styles.chip, id === selected && styles.selected]}
        >
          <AppText variant="body3Medium" color={id === selected ? Colors.content.additional.white : undefined}>
            {label}
          </AppText>
        </Touchable>
      ))}
    </ScrollView>
  );
}

/**
 * A ScrollView grows to fill its parent by default. Without the zeros in `bar` it would compete
 * with the list below for height.
 */
const styles = StyleSheet.create({
  bar: { flexGrow: 0, flexShrink: 0 },
  row: { gap: 8, paddingHorizontal: 16, paddingVertical: 12 },
  chip: {
    paddingHorizontal: 14,
    paddingVertical: 7,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: Colors.stroke.gray.default,
  },
  selected: { borderColor: Colors.stroke.primary.emphasis, backgroundColor: Colors.background.primary.default },
});
