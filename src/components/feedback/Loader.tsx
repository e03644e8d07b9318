/*
 * Draws the shared spinner in the classic blue unless given another colour.
 */
import { SpinnerBase, type SpinnerProps } from "@foundation/pulse/SpinnerBase";

import { ClassicColors } from "../tokens/ClassicColors";

export const Loader = ({ color = ClassicColors.app_blue, ...props }: SpinnerProps) => (
  <SpinnerBase color={color} {...props} />
);
