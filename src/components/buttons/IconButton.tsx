/*
 * Wraps a single icon in a touchable and passes every other prop on to it.
 */
import type { LucideIcon } from "lucide-react-native";

import { Touchable, type TouchableProps } from "@foundation/press/Touchable";

import { Colors } from "../tokens/Colors";

/**
 * The icon takes the place of `children`, and `label` is required because no visible text names
 * the control.
 */
type Props = Omit<TouchableProps, "children"> & { icon: LucideIcon; label: string; size?: number; color?: string };

/** A control that shows only an icon. */
export function IconButton({ icon: Icon, size = 22, color = Colors.content.gray.default, ...props }: Props) {
  return (
    <Touchable {...props}>
      <Icon size={size} color={color} />
    </Touchable>
  );
}
