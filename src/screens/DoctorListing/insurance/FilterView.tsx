/*
 * Connects the insurance listing's filters to the shared pill bar, adding its colours, its arrow
 * rules and press reporting. A press is logged, passed on to the listing and then acknowledged
 * with a timed spinner.
 */
import { colorScheme } from "@/components/tokens/colorScheme";
import { windowWidth } from "@/components/tokens/windowMetrics";
import { AnalyticsService } from "@/services/analytics/AnalyticsService";

import { listingColors } from "../classic/listingColors";
import { type PillArrows, PillBar } from "../classic/PillBar";
import { usePressedPill } from "../classic/usePressedPill";
import type { DoctorFilterPill, PillValue } from "../search/pills";

type Props = { filterData: DoctorFilterPill[]; onFilterChange: (value: PillValue) => void };

export const SCREEN_NAME = "Insurance Doctor Listing";

const LOOK = { ink: colorScheme.AppBlue, fill: listingColors.pillFill, appliedFill: listingColors.appliedPillFill };

/**
 * With a window of 360 the forward button shows up to an offset of 440 and moves the row by 210,
 * so some pills seen before stay in view. The back button returns to the very start.
 */
const ARROWS: PillArrows = {
  forwardOpacity: (offset) => (offset <= windowWidth + 80 ? 1 : 0),
  forwardTo: (offset) => offset + windowWidth - 150,
  backTo: () => 0,
};

export function FilterView({ filterData, onFilterChange }: Props) {
  const { busy, acknowledge } = usePressedPill();

  // The pill still holds its state from before the press, so the negated isApplied reports what
  // the press leads to.
  function press(pill: DoctorFilterPill) {
    AnalyticsService.logUserAction("click", "filter-pill", {
      entity_name: pill.key,
      screen_name: SCREEN_NAME,
      source_of_action: "filter-pill",
      is_applied: !pill.isApplied,
    });
    onFilterChange(pill.value);
    acknowledge(pill);
  }

  return <PillBar pills={filterData} look={LOOK} arrows={ARROWS} busy={busy} onPress={press} />;
}
