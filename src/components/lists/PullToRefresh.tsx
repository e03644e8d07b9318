import { PullControl } from "@platform/scrolling/PullControl";
import type { PullControlProps } from "@platform/scrolling/types";

import { Colors } from "../tokens/Colors";

/** The `refreshControl` of any scroll view or list. */
export const PullToRefresh = (props: Omit<PullControlProps, "color">) => (
  <PullControl color={Colors.content.primary.default} {...props} />
);
