/*
 * Finds the user's position and a city name for it, then hands both to the caller. `locate` does
 * the asking and the lookup, while the hook runs it as an action and tracks the loader around it.
 */
import { useState } from "react";

import { fetchValidCity } from "@/api/cities";
import { androidNeverAskAgainDialog } from "@/services/device/alerts";
import { cityAt } from "@/services/position/cityAt";
import { findPosition } from "@/services/position/findPosition";
import { useAction } from "@foundation/loading/useAction";
import type { Coordinates } from "@platform/position/types";

import { NEAR_ME_REQUEST } from "../classic/nearMeRequest";

const FALLBACK_CITY = "lahore";

async function locate(onLocating: () => void) {
  const { position } = await findPosition({
    ...NEAR_ME_REQUEST,
    rationale: '"heliva" would like to access your current location.',
    alerts: { ...NEAR_ME_REQUEST.alerts, blocked: androidNeverAskAgainDialog },
    onLocating,
  });
  // Without a position there is nothing to search by. The hook then skips `onFound`, and the
  // filters stay as they were.
  if (!position) return undefined;
  // A failed city check doesn't lose the position: the search still runs from it, under the
  // fallback name.
  const known = await fetchValidCity(await cityAt(position)).catch(() => undefined);
  return { position, nearMeCity: known?.city_name || FALLBACK_CITY };
}

/** Finds the position and names its city. `locationLoader` leaves out the time spent asking for the permission. */
export function useNearMe(onFound: (found: { position: Coordinates; nearMeCity: string }) => void) {
  const [locationLoader, setLocationLoader] = useState(false);
  // The loader goes on when `findPosition` reports that it is locating, and `finally` takes it off
  // on success and failure alike.
  const { run } = useAction(() => locate(() => setLocationLoader(true)).finally(() => setLocationLoader(false)), {
    onSuccess: (found) => found && onFound(found),
  });
  return { find: run, locationLoader };
}
