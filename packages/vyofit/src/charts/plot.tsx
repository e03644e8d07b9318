import type { PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";

import { Touchable } from "@foundation/press/Touchable";

import { Caption, type FitTextProps } from "../shared-core/ui/FitText";
import type { Column } from "./series";

export const PLOT_TOP = 16;
export const LABEL_BAND = 26;

export interface PlotProps {
  columns: Column[];
  /** A value's height over the baseline. */
  heightOf: (value: number) => number;
  color: string;
  unit: string;
}

export function AxisLabel({ children, ...props }: FitTextProps) {
  return (
    <Caption variant="caption3Regular" numberOfLines={1} {...props}>
      {children}
    </Caption>
  );
}

/** Centres its content on a column, however narrow that is. */
export function OverColumn({ bottom, children }: PropsWithChildren<{ bottom: number }>) {
  return <View style={[styles.over, { bottom }]}>{children}</View>;
}

type ColumnProps = PropsWithChildren<{ column: Column; unit: string; selected: boolean; onPress: () => void }>;

/** The pressable strip of one value, with its name beneath. Its children stand on the baseline. */
export function PlotColumn({ column: { name, value, isLabelled }, unit, selected, onPress, children }: ColumnProps) {
  return (
    // Thirty columns are too narrow to be buttons; a screen reader is told each value without a press.
    <Touchable
      role="img"
      tabIndex={-1}
      label={`${name}: ${value} ${unit}`}
      exactTouchArea
      pressedOpacity={1}
      onPress={onPress}
      style={[styles.column, selected && styles.raised]}
    >
      {children}
      {isLabelled && (
        <OverColumn bottom={4}>
          <AxisLabel>{name}</AxisLabel>
        </OverColumn>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: "center", justifyContent: "flex-end", paddingBottom: LABEL_BAND },
  raised: { zIndex: 1 },
  over: { position: "absolute", left: -55, right: -55, alignItems: "center", pointerEvents: "none" },
});
