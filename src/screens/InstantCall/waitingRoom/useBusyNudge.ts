import { useEffect, useEffectEvent, useState } from "react";

import type { InstantSpeciality } from "@/model/instantCall";
import { useRepeatModalUntilTrue } from "@foundation/timing/useRepeatModalUntilTrue";

import { logNudge } from "./popupEvents";

const DEFAULT_SECONDS = 60;

/** Tells a user who waits for `speciality` that the doctors are busy, a full delay after the wait began or was renewed. */
export function useBusyNudge(speciality: InstantSpeciality | undefined, seconds: number | string | undefined) {
  const isWaiting = speciality !== undefined;
  const [isDue, setDue] = useState(false);
  if (isDue && !isWaiting) setDue(false);

  const { start, stop } = useRepeatModalUntilTrue({
    delayInSeconds: Number(seconds) || DEFAULT_SECONDS,
    shouldContinue: () => isDue,
    isVisible: () => isDue,
    showModal() {
      setDue(true);
      logNudge(speciality);
    },
  });

  const follow = useEffectEvent((waiting: boolean) => (waiting ? start() : stop()));
  useEffect(() => follow(isWaiting), [isWaiting]);

  return {
    isDue,
    keepWaiting() {
      setDue(false);
      start();
    },
  };
}
