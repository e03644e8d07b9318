/*
 * Describes a score for the ring, where `progress` stands in for a missing `value`.
 */
import type { ServerNumber } from "../shared-core/format/numbers";

export interface Score {
  /** From 0 to 100. */
  progress?: ServerNumber;
  label?: string;
  value?: ServerNumber;
  maxValue?: ServerNumber;
}
