import { type StyleProp, View, type ViewStyle } from "react-native";

import { background } from "../tokens/FitColors";

type Props = Pick<ViewStyle, "width" | "height"> & { radius?: number; style?: StyleProp<ViewStyle> };

/** A grey block that stands in for loading content, inside a `Skeleton`. */
export function Bone({ width, height, radius = 8, style }: Props) {
  return <View style={[{ width, height, borderRadius: radius, backgroundColor: background.gray.disable }, style]} />;
}
