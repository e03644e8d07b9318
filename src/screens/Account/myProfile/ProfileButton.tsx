import type { ComponentProps } from "react";
import { StyleSheet } from "react-native";

import { Button } from "@/components/buttons/Button";
import { Colors } from "@/components/tokens/Colors";
import { typography } from "@/components/tokens/typography";

type Props = Omit<ComponentProps<typeof Button>, "textStyle"> & { danger?: boolean };

/** Filled in the primary colour, or outlined in red. Dimmed while disabled. */
export function ProfileButton({ danger, style, ...props }: Props) {
  return (
    <Button
      {...props}
      pressedOpacity={0.8}
      style={[styles.box, danger && styles.dangerBox, props.disabled && styles.disabled, style]}
      textStyle={[styles.label, danger && styles.dangerLabel]}
    />
  );
}

const styles = StyleSheet.create({
  box: { minHeight: 46, borderRadius: 8, backgroundColor: Colors.background.primary.default },
  dangerBox: {
    borderWidth: 1,
    borderColor: Colors.stroke.danger.emphasis,
    backgroundColor: Colors.background.additional.white,
  },
  disabled: { opacity: 0.6 },
  label: { ...typography.body2Medium, paddingHorizontal: 8 },
  dangerLabel: { color: Colors.content.danger.emphasis },
});
