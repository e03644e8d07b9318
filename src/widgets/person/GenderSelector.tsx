/*
 * Draws the options as pills in one radio group and keeps no selection of its own: a press hands
 * the option's value to `onChange`, and the pills follow the `value` that the caller passes back.
 */
import { StyleSheet, View } from "react-native";

import { RadioPill } from "@/components/options/RadioPill";

type Props = {
  /**
   * Null, or a string that no option has, leaves each pill unselected.
   */
  value: string | null;
  onChange: (value: string) => void;
  /**
   * The values are also the React keys, so no two may be equal.
   */
  options?: readonly { label: string; value: string }[];
};

const DEFAULT_OPTIONS = [
  { label: "Male", value: "male" },
  { label: "Female", value: "female" },
  { label: "Other", value: "other" },
];

export function GenderSelector({ value, onChange, options = DEFAULT_OPTIONS }: Props) {
  return (
    <View role="radiogroup" aria-label="Gender" style={styles.row}>
      {options.map((option) => (
        <RadioPill
          key={option.value}
          label={option.label}
          selected={option.value === value}
          onPress={() => onChange(option.value)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", columnGap: 32 },
});
