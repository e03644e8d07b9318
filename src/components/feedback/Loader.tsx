import { ActivityIndicator, type ActivityIndicatorProps } from "react-native";

import { ClassicColors } from "../tokens/ClassicColors";

type Props = Pick<ActivityIndicatorProps, "size" | "color" | "style"> & { label?: string };

export function Loader({ color = ClassicColors.app_blue, label = "Loading", ...props }: Props) {
  return <ActivityIndicator accessible role="progressbar" aria-label={label} color={color} {...props} />;
}
