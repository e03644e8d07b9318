import { Pressable, StyleSheet } from "react-native";

import { useHasBeenSeen } from "../press/useHasBeenSeen";

type Props = { color?: string; onPress?: () => void };

/** Dims what lies behind a modal. Keyboards and screen readers skip it: they have the back key. */
export function Backdrop({ color = "rgba(0, 0, 0, 0.5)", onPress }: Props) {
  // The second half of the double tap that opened a layer lands beside it, and must not close it unread.
  const seen = useHasBeenSeen("backdrop");

  return (
    <Pressable
      testID="backdrop"
      accessible={false}
      tabIndex={-1}
      onPress={() => {
        if (seen) onPress?.();
      }}
      style={[StyleSheet.absoluteFill, styles.backdrop, { backgroundColor: color }]}
    />
  );
}

const styles = StyleSheet.create({
  backdrop: { cursor: "auto", outlineWidth: 0, outlineStyle: "solid" },
});
