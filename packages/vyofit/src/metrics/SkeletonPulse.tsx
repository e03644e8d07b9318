import type { ComponentProps } from "react";

import { Skeleton } from "@foundation/pulse/Skeleton";

/** The faint pulse of the placeholders for health figures. */
export function SkeletonPulse(props: Omit<ComponentProps<typeof Skeleton>, "pulse">) {
  return <Skeleton {...props} pulse={{ from: 0.3, pace: "faint" }} />;
}
