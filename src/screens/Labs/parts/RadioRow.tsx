/*
 * Offers a small set of choices as a wrapping row of radio pills, with the selection held by the
 * caller.
 */
import { StyleSheet, View } from "react-native";

import { RadioPill } from "@/components/options/RadioPill";

type Props<Value> = {
  groupLabel: string;
  options: readonly { value: Value; label: string }[];
  selected: Value;
  onChange: (value: Value) => void;
};

/**
 * `as const` keeps the values as literals, so `onChange` gets one of the two modes and not just a
 * string.
 */
export const SERVICE_MODES = [
  { value: "LAB_VISIT", label: "Lab Visit" },
  { value: "HOME_SAMPLE", label: "Home Sample" },
] as const;

/**
 * Values serve as keys too, so they must be unique within `options`.
 */
export function RadioRow<Value extends string>({ groupLabel, options, selected, onChange }: Props<Value>) {
  return (
    <View role="radiogroup" aria-label={groupLabel} style={styles.row}>
      {options.map(({ value, label }) => (
        <RadioPill key={value} label={label} selected={value === selected} onPress={() => onChange(value)} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: "row", flexWrap: "wrap", columnGap: 32, marginTop: 8 } });
