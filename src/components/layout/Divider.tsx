import { View, type StyleProp, type ViewStyle } from "react-native";

import { Colors } from "../tokens/Colors";

type Props = { color?: string; thickness?: number; style?: StyleProp<ViewStyle> };

export function Divider({ color = Colors.stroke.gray.disable, thickness = 1, style }: Props) {
  return <View style={[{ height: thickness, backgroundColor: color }, style]} />;
}
