import { useRef, useState } from "react";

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
  // A booking that is begun from the listing changes the type.
  const [openedForVideo] = useState(isVideoBooking);
  const [applied, setApplied] = useState<readonly Filter[]>(
    offered.filter((value) => value === "video_consultation" && openedForVideo),
  );
  const { location, requestLocation } = useLocation();
  // The drawer can turn it off again while the phone is still looking for its position.
  const wantsNearMe = useRef(false);
  const nearMe = useAction(async (turnOn: () => void) => {
    if ((await requestLocation()) && wantsNearMe.current) turnOn();
  });
  const params = filterParams(applied);
  const needsPosition = (values: PillValue[]) => values.includes("near_me") && !params.nearMeParam;

  function turnNearMeOn(turnOn: () => void) {
    wantsNearMe.current = true;
    nearMe.run(turnOn);
  }

  function toggleFilter(pill: DoctorFilterPill) {
    const toggle = () => {
      logPillPress(pill);
      setApplied((current) => toggled(current, pill.value));
    };
    if (needsPosition([pill.value])) turnNearMeOn(toggle);
    else toggle();
  }

  /** Near me joins the others once there is a position, which can take a while. */
  function applyExactly(chosen: PillValue[]) {
    const values = chosen.filter((value) => offered.includes(value));
    wantsNearMe.current = false;
    if (!needsPosition(values)) return setApplied(values);
    setApplied(without(values, ["near_me"]));
    turnNearMeOn(() => setApplied((current) => [...current, "near_me"]));
  }

  const { latitude, longitude } = location;
  return {
    filters: pillsOf(offered, applied, labelsFor(itemName)),
    filterParams: params.nearMeParam ? { ...params, latitude, longitude } : params,
    isLocating: nearMe.busy,
    openedForVideo,
    toggleFilter,
    applyExactly,
  };
}
