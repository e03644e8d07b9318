/*
 * Offers the 30-day and 7-day ranges; the parent holds the selection and gets each choice through
 * onSelect.
 */
import { Segments } from "../../shared-core/ui/Segments";
import type { GoalRange } from "./useGoalDetail";

const OPTIONS = [
  { value: "30d", label: "30 Days" },
  { value: "7d", label: "7 Days" },
] as const;

export function GoalRangeToggle(props: { selected: GoalRange; onSelect: (range: GoalRange) => void }) {
  return <Segments label="Range" options={OPTIONS} {...props} />;
}
