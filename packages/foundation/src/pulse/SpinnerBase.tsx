/*
 * Shows the platform's spinner, announced as a progress bar; callers may set its size, colour,
 * style and label, nothing else.
 */
import { ActivityIndicator, type ActivityIndicatorProps } from "react-native";

export type SpinnerProps = Pick<ActivityIndicatorProps, "size" | "color" | "style"> & { label?: string };

export function SpinnerBase({ label = "Loading", ...props }: SpinnerProps) {
  // Android's spinner knows no `aria-label`.
  return <ActivityIndicator accessible role="progressbar" accessibilityLabel={label} {...props} />;
}
