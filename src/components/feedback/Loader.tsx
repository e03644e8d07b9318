import { ActivityIndicator, type ActivityIndicatorProps } from "react-native";

import { ClassicColors } from "../tokens/ClassicColors";

type Props = Pick<ActivityIndicatorProps, "size" | "color" | "style"> & { label?: string };

export function Loader({ color = ClassicColors.app_blue, label = "Loading", ...props }: Props) {
  // Android's spinner knows no `aria-label`.
  return <ActivityIndicator accessible role="progressbar" accessibilityLabel={label} color={color} {...props} />;
}
