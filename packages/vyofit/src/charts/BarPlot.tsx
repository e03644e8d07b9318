/*
 * Draws one bar per column, with a bubble over the selected one. Heights come ready from
 * `heightOf`, while the selection lives here and is passed down to raise the chosen column.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { background } from "../shared-core/tokens/FitColors";
import { black } from "../shared-core/tokens/rgba";
import { Caption } from "../shared-core/ui/FitText";
import { LABEL_BAND, OverColumn, PlotColumn, type PlotProps } from "./plot";

export function BarPlot({ columns, heightOf, color, unit, barColors }: PlotProps & { barColors?: string[] }) {
  // Holds a position, not a column, so after a change of data the bubble shows whatever value now
  // stands there.
  const [selected, setSelected] = useState<number>();

  return (
    <View style={styles.bars}>
      {columns.map((column, index) => {
        // Measured from the baseline, whereas the bubble is placed from the column's bottom edge
        // and must add the label band: a bar of 100 puts it at 26 + 100 + 8 = 134.
        const height = heightOf(column.value);
        // Pressing the selected bar again clears it. The flag also lifts the column above its
        // neighbours, which would otherwise cover a bubble wider than the bar.
        const isSelected = index === selected;
        return (
          <PlotColumn
            key={index}
            column={column}
            unit={unit}
            selected={isSelected}
            onPress={() => setSelected(isSelected ? undefined : index)}
          >
            <View style={[styles.bar, { height, backgroundColor: barColors?.[index] ?? color }]} />
            {isSelected && (
              <OverColumn bottom={LABEL_BAND + height + 8}>
                <Caption variant="captionMedium" color={color} align="center" style={styles.bubble}>
                  {column.value}
                </Caption>
              </OverColumn>
            )}
          </PlotColumn>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bars: { flex: 1, flexDirection: "row" },
  bar: { width: "80%", borderTopLeftRadius: 4, borderTopRightRadius: 4 },
  bubble: {
    fontFamily: "DMSans-SemiBold",
    minWidth: 50,
    padding: 5,
    borderRadius: 6,
    backgroundColor: background.gray.white,
    boxShadow: `0 1px 4px ${black(0.2)}`,
  },
});
