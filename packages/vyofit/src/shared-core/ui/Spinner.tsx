import { ActivityIndicator, type ActivityIndicatorProps } from "react-native";

import { content } from "../tokens/FitColors";

export function Spinner(props: ActivityIndicatorProps) {
  // Android's spinner knows no `aria-label`.
  return (
    <ActivityIndicator
      accessible
      role="progressbar"
      accessibilityLabel="Loading"
      color={content.primary.default}
      {...props}
    />
  );
}
