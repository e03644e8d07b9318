import type { ViewProps } from "react-native";

/** The props that let a value be stepped without a drag: by a screen reader's swipes here, by arrow keys in the browser. */
export const stepping = (step: (by: 1 | -1) => void): ViewProps => ({
  accessibilityActions: [{ name: "increment" }, { name: "decrement" }],
  onAccessibilityAction: ({ nativeEvent }) => step(nativeEvent.actionName === "increment" ? 1 : -1),
});
