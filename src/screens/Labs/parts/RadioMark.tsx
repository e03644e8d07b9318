/*
 * Draws a radio's mark only, with no press handling; `color` applies to the selected state alone.
 */
import Circle from "lucide-react-native/icons/circle";
import CircleDot from "lucide-react-native/icons/circle-dot";

import { Colors } from "@/components/tokens/Colors";

export function RadioMark({ selected, color = Colors.content.primary.default }: { selected: boolean; color?: string }) {
  return selected ? (
    <CircleDot size={20} strokeWidth={3} color={color} />
  ) : (
    <Circle size={20} color={Colors.stroke.gray.rest} />
  );
}
