import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

type Props<Item> = {
  items: readonly Item[];
  columns: number;
  gap: number;
  renderChip: (item: Item, position: number) => ReactNode;
};

/** Chips in equal columns. Those of an unfinished last row keep the width of one column. */
export function ChipGrid<Item>({ items, columns, gap, renderChip }: Props<Item>) {
  return (
    <View style={[styles.grid, { margin: -gap / 2 }]}>
      {items.map((item, position) => (
        // Rounded down, since Android would wrap a row that is a fraction of a point too wide.
        <View key={position} style={{ width: `${Math.floor(1000 / columns) / 10}%`, padding: gap / 2 }}>
          {renderChip(item, position)}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap" },
});
