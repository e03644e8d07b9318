/*
 * Draws one pressable, bordered row with an icon and a label in the same colour. It holds no
 * state, and a press goes straight to the caller's `onPress`.
 */
import type { ComponentType } from "react";
import { StyleSheet } from "react-native";

import { Touchable } from "@foundation/press/Touchable";

import { AppText } from "../text/AppText";
import { Colors } from "../tokens/Colors";

type Props = {
  /**
   * Any component that takes `size` and `color` will do, so the row is not tied to one icon set.
   */
  icon: ComponentType<{ size?: number; color?: string }>;
  label: string;
  color?: string;
  onPress: () => void;
};

/** One bordered choice of a sheet. */
export function OptionRow({ icon: Icon, label, color = Colors.content.gray.default, onPress }: Props) {
  return (
    <Touchable label={label} onPress={onPress} style={styles.row}>
      <Icon size={20} color={color} />
      <AppText variant="body2Medium" color={color} style={styles.label}>
        {label}
      </AppText>
    </Touchable>
  );
}

/**
 * The height is a minimum and the label may shrink, so a long label can wrap and make the row
 * taller.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 56,
    paddingVertical: 6,
    paddingHorizontal: 16,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: Colors.stroke.gray.default,
  },
  label: { flexShrink: 1 },
});
