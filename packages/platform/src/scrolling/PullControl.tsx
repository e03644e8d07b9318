/*
 * Wraps React Native's own refresh control, which wants its spinner colours as a list.
 */
import { RefreshControl } from "react-native";

import type { PullControlProps } from "./types";

export function PullControl({ color, offset, ...props }: PullControlProps) {
  return <RefreshControl colors={[color]} progressViewOffset={offset} {...props} />;
}
