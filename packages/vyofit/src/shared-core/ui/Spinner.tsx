import { ActivityIndicator, type ActivityIndicatorProps } from "react-native";

import { content } from "../tokens/FitColors";

export function Spinner(props: ActivityIndicatorProps) {
  return <ActivityIndicator aria-label="Loading" color={content.primary.default} {...props} />;
}
