import type { ReactNode } from "react";
import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from "react-native";

import { Touchable } from "./Touchable";

type Props = {
  /** Names the card's own action. */
  label: string;
  onPress?: () => void;
  disabled?: boolean;
  pressedOpacity?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/**
 * A card that is pressable as a whole and holds buttons of its own. Buttons may not nest, so the card itself has no
 * role: keyboards and screen readers reach its action through a button that lies behind the content.
 */
export function PressableCard({ label, onPress, disabled, pressedOpacity = 0.85, style, children }: Props) {
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={disabled ? undefined : onPress}
      style={({ pressed }) => [style, pressed && !disabled && { opacity: pressedOpacity }]}
    >
      <Touchable label={label} onPress={onPress} disabled={disabled} exactTouchArea style={StyleSheet.absoluteFill} />
      {children}
    </Pressable>
  );
}
