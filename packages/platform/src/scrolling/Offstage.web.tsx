/*
 * Adds `inert` to `aria-hidden`, so that hidden content cannot take focus or clicks.
 */
import { View } from "react-native";

import type { OffstageProps } from "./types";

export function Offstage({ hidden, ...props }: OffstageProps) {
  const reach = { "aria-hidden": hidden, inert: hidden };
  return <View {...reach} {...props} />;
}
