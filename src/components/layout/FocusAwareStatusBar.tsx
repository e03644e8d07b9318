import { StatusBar, type StatusBarProps } from "react-native";

import { useScreenFocused } from "@foundation/screen/useScreenFocused";

/** A status-bar look that holds only while its screen is focused. */
export function FocusAwareStatusBar(props: StatusBarProps) {
  return useScreenFocused() ? <StatusBar {...props} /> : null;
}
