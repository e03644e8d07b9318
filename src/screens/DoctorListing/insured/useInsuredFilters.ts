/*
 * Connects the pills of an insured listing to its selection. A press is acknowledged, logged and
 * toggled, and `change` then computes the next selection, stores it and reports it. Near me takes
 * a detour through the position search, and online now through a short delay, so both reach
 * `change` some time after the press.
 */
import { useEffect, useRef } from "react";

import { useUser } from "@/state/hooks";
import { useLatest } from "@foundation/hooks/useLatest";

import { usePressedPill } from "../classic/usePressedPill";
import { logPillPress } from "../search/logPillPress";
import type { DoctorFilterPill, Filter, PillValue } from "../search/pills";
import { insuredEvents } from "./insuredEvents";
import { afterPress, expanded, type Selection, withNearMe } from "./selection";
import { shownPills } from "./shownPills";
import type { InsuredListing } from "./useInsuredListing";
import { useNearMe } from "./useNearMe";

const ONLINE_NOW_DELAY_MS = 500;

/** The pills of an insured listing and what pressing them does. Presses count only while no first page loads. */
export function useInsuredFilters({ item, selection, setSelection, list }: InsuredListing) {
  const company = useUser().insurance_covered_by ?? "";
  const { acknowledge, ...pressed } = usePressedPill();
  const latest = useLatest({ selection, loading: list.loading });
  const onlineNowTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(onlineNowTimer.current), []);

  function change(filter: Filter, transition: (current: Selection) => Selection) {
    // Checked again here because a first page may have begun loading while the timer or the
    // position search ran. The selection also comes from `latest`, so that a late change builds on
    // the current one.
    if (latest.current.loading) return;
    const next = transition(latest.current.selection);
    setSelection(next);
    insuredEvents.filterChanged(filter, next);
  }

  const nearMe = useNearMe((found) => change("near_me", (current) => withNearMe(current, found)));

  function toggle(value: PillValue) {
    const now = () => change(value, (current) => afterPress(current, value));
    if (list.loading) return;
    // Switching near me on needs a position first. Switching it off doesn't, so it goes on to the
    // plain toggle below.
    if (value === "near_me" && !selection.applied.includes(value)) return nearMe.find();
    if (value !== "online_now") return now();
    // A second press within 500 ms restarts the wait, so two quick presses end in a single toggle.
    // The effect above clears the timer on unmount.
    clearTimeout(onlineNowTimer.current);
    onlineNowTimer.current = setTimeout(now, ONLINE_NOW_DELAY_MS);
  }

  function press(pill: DoctorFilterPill) {
    acknowledge(pill);
    logPillPress(pill);
    toggle(pill.value);
  }

  return {
    ...pressed,
    pills: shownPills(selection, item?.name, company),
    locationLoader: nearMe.locationLoader,
    press,
    toggle,
    expandSearch: () => change("distance", expanded),
  };
}

export type InsuredFilters = ReturnType<typeof useInsuredFilters>;
