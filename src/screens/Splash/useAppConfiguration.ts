import { useEffect, useEffectEvent } from "react";

import type { SelectedLocation } from "@/model/location";
import { useSelectedLocation, useUser } from "@/state/hooks";

import { initializeConfiguration } from "./appConfiguration";

/** A slow network or an unanswered connection alert must not keep the splash up. */
const MAX_WAIT_MS = 8000;

/** Loads the app's configuration once, and calls `onDone` when it is there or has taken too long. */
export function useAppConfiguration(onDone: (place: SelectedLocation | null) => void) {
  const user = useUser();
  const place = useSelectedLocation();
  const initializeSplashScreen = useEffectEvent(() => initializeConfiguration(user, place));
  const done = useEffectEvent(() => onDone(place));

  useEffect(() => {
    let waiting = true;
    const timer = setTimeout(finish, MAX_WAIT_MS);

    function stopWaiting() {
      waiting = false;
      clearTimeout(timer);
    }

    function finish() {
      if (waiting) done();
      stopWaiting();
    }

    void initializeSplashScreen().then(finish);
    return stopWaiting;
  }, []);
}
