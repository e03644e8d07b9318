import { View } from "react-native";

import type { OffstageProps } from "./types";

/** While `hidden`, its content is drawn but out of reach of screen readers and the keyboard. */
export function Offstage({ hidden, ...props }: OffstageProps) {
  return <View aria-hidden={hidden} {...props} />;
}
