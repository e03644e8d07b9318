import { PullControl } from "@platform/scrolling/PullControl";
import type { PullControlProps } from "@platform/scrolling/types";

import { Colors } from "../tokens/Colors";

type Props = Omit<PullControlProps, "color"> & { color?: string };

/** The `refreshControl` of any scroll view or list. */
export function PullToRefresh({ color = Colors.content.primary.default, ...props }: Props) {
  return <PullControl color={color} {...props} />;
}
