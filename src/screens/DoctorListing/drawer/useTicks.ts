/*
 * Keeps a draft of ticked values next to the listing's selection. A key made from that selection
 * shows when the draft must be replaced, and the replacement happens during render, so no stale
 * ticks are painted.
 */
import { useState } from "react";

import { toggled } from "../search/filters";
import type { Filter, PillValue } from "../search/pills";
import type { FilterCategory } from "./filterCategories";

/** The drawer's own ticks. They start over from the listing's selection at each opening, and when that changes. */
export function useTicks(categories: FilterCategory[], isOpen: boolean) {
  const options = categories.flatMap((group) => group.options);
  const selected = options.filter((option) => option.selected).map((option) => option.value);
  // Undefined while closed, so reopening with the same selection still counts as a change. An open
  // drawer with nothing selected gives an empty string, which differs from undefined.
  const origin = isOpen ? selected.join() : undefined;
  const [startedFrom, setStartedFrom] = useState(origin);
  const [ticks, setTicks] = useState<Filter[]>(selected);

  if (origin !== startedFrom) {
    setStartedFrom(origin);
    if (isOpen) setTicks(selected);
  }

  // Values come out in the order of the options, not in the order of ticking.
  return {
    values: options.map((option) => option.value).filter((value) => ticks.includes(value)),
    flip: (value: PillValue) => setTicks((current) => toggled(current, value)),
    clear: () => setTicks([]),
  };
}
