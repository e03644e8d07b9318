import { SpinnerBase, type SpinnerProps } from "@foundation/pulse/SpinnerBase";

import { content } from "../tokens/FitColors";

export const Spinner = ({ color = content.primary.default, ...props }: SpinnerProps) => (
  <SpinnerBase color={color} {...props} />
);
