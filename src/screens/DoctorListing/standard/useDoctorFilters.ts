import { useState } from "react";

import { useAppSelector } from "@/state/hooks";
import { useAction } from "@foundation/loading/useAction";

import { filterParams, toggled, without } from "../search/filters";
import { logPillPress } from "../search/logPillPress";
import {
  type DoctorFilterPill,
  type Filter,
  getFiltersByUserType,
  labelsFor,
  pillsOf,
  type PillValue,
} from "../search/pills";
import { useLocation } from "./useLocation";

/** The pills of one listing, which are independent switches, and what they add to its search. */
export function useDoctorFilters(isInsured: boolean, itemName: string | undefined) {
  const offered = getFiltersByUserType(isInsured);
  const isVideoBooking = useAppSelector((state) => state.booking.booking_type === "VC");
  const [applied, setApplied] = useState<readonly Filter[]>(
    offered.filter((value) => value === "video_consultation" && isVideoBooking),
  );
  const { location, requestLocation } = useLocation();
  const nearMe = useAction(async (proceed: (granted: boolean) => void) => proceed(await requestLocation()));
  const params = filterParams(applied);
  const needsPosition = (values: PillValue[]) => values.includes("near_me") && !params.nearMeParam;

  function toggleFilter(pill: DoctorFilterPill) {
    const toggle = () => {
      logPillPress(pill);
      setApplied((current) => toggled(current, pill.value));
    };
    if (needsPosition([pill.value])) nearMe.run((granted) => granted && toggle());
    else toggle();
  }

  /** Near me joins the others once there is a position, which can take a while. */
  function applyExactly(chosen: PillValue[]) {
    const values = chosen.filter((value) => offered.includes(value));
    if (!needsPosition(values)) return setApplied(values);
    setApplied(without(values, ["near_me"]));
    nearMe.run((granted) => granted && setApplied((current) => [...current, "near_me"]));
  }

  const { latitude, longitude } = location;
  return {
    filters: pillsOf(offered, applied, labelsFor(itemName)),
    filterParams: params.nearMeParam ? { ...params, latitude, longitude } : params,
    isLocating: nearMe.busy,
    toggleFilter,
    applyExactly,
  };
}
