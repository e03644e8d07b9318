/*
 * Draws a plain horizontal rule; it sets no width, so the parent's layout must stretch it.
 */
import { View } from "react-native";

import { Colors } from "../tokens/Colors";

type Props = { color?: string; thickness?: number };

export function Divider({ color = Colors.stroke.gray.disable, thickness = 1 }: Props) {
  return <View style={{ height: thickness, backgroundColor: color }} />;
}
