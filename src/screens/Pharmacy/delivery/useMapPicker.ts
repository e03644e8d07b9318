import { use, useState } from "react";

import { HVBaseComponent } from "@/components/HVBaseComponent";
import type { Place } from "@/model/location";
import { decodeAddress } from "@/services/addresses/decodeAddress";
import { findPosition } from "@/services/position/findPosition";
import { SOMETHING_WENT_WRONG } from "@/services/texts/messages";
import { NOWHERE, OrderDetailContext, regionOf } from "@/widgets/pharmacy/PharmacyProvider";
import { useAction } from "@foundation/loading/useAction";
import { useLoad } from "@foundation/loading/useLoad";
import { useDebounced } from "@foundation/timing/useDebounced";
import type { Region } from "@platform/map/types";
import type { Coordinates } from "@platform/position/types";

import { getPlaces } from "./places";

const DEFAULT_REGION: Region = { latitude: 31.5204, longitude: 74.3587, latitudeDelta: 0.015, longitudeDelta: 0.0121 };
const POSITION_REQUEST = { timeoutMs: 15_000, maximumAgeMs: 10_000 };
const SEARCH_PAUSE_MS = 500;
const SHORTEST_SEARCH = 3;
/** About a metre: a map never comes to rest on exactly the point that it was given. */
const SAME_SPOT = 0.000_01;

const isSameSpot = (a: Coordinates, b: Coordinates) =>
  Math.hypot(a.latitude - b.latitude, a.longitude - b.longitude) < SAME_SPOT;

/** The spot under the map's pin, and the address that belongs to it. `moveMap` is to bring a region under the pin. */
export function useMapPicker(moveMap: (region: Region) => void) {
  const { payload } = use(OrderDetailContext);
  const hasSpot = !isSameSpot(payload.region, NOWHERE);
  const [region, setRegion] = useState(hasSpot ? { ...DEFAULT_REGION, ...payload.region } : DEFAULT_REGION);
  const [typed, setTyped] = useState<string>();

  // The patient may have added a flat or a floor to the address of the stored spot.
  const keepsAddress = isSameSpot(region, regionOf(payload));
  const { latitude, longitude } = region;
  const decoded = useLoad(() => decodeAddress(latitude, longitude), [latitude, longitude], { enabled: !keepsAddress });
  const address = keepsAddress ? payload.address : (decoded.data ?? "");

  const query = useDebounced(typed ?? "", SEARCH_PAUSE_MS);
  const places = useLoad(() => getPlaces(query), [query], { enabled: query.length >= SHORTEST_SEARCH });

  function rest(next: Region) {
    // The spot keeps its address, and is not looked up again.
    if (isSameSpot(next, region)) return setRegion({ ...next, latitude, longitude });
    setTyped(undefined);
    setRegion(next);
  }

  function goTo(spot: Coordinates) {
    const next = { ...region, latitude: spot.latitude, longitude: spot.longitude };
    setTyped(undefined);
    setRegion(next);
    moveMap(next);
  }

  const locating = useAction((offerSwitchOn: boolean) => findPosition({ ...POSITION_REQUEST, offerSwitchOn }), {
    onSuccess({ position, problem }) {
      if (position) goTo(position);
      else if (problem === "askingFailed") HVBaseComponent.renderErrorToast(SOMETHING_WENT_WRONG);
      else if (problem === "denied" || problem === "blocked") goTo(DEFAULT_REGION);
    },
  });

  return {
    region,
    address,
    text: typed ?? address,
    suggestions: typed === undefined ? [] : (places.data ?? []),
    locating: locating.busy,
    setText: setTyped,
    rest,
    locate: () => locating.run(true),
    onReady: () => hasSpot || locating.run(false),
    pick: ({ geometry }: Place) =>
      geometry && goTo({ latitude: geometry.location.lat, longitude: geometry.location.lng }),
  };
}
