import type { LucideIcon } from "lucide-react-native";

import { Colors } from "../tokens/Colors";
import { Touchable, type TouchableProps } from "./Touchable";

type Props = Omit<TouchableProps, "children"> & { icon: LucideIcon; label: string; size?: number; color?: string };

/** A control that shows only an icon. */
export function IconButton({ icon: Icon, size = 22, color = Colors.content.gray.default, ...props }: Props) {
  return (
    <Touchable {...props}>
      <Icon size={size} color={color} />
    </Touchable>
  );
}
