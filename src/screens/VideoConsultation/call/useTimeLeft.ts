import { twoDigits } from "@/services/dates/countdown";
import { useNow } from "@foundation/timing/useNow";

/** The hours, minutes and seconds until an instant, each of at least two digits. Nothing once it has come, or for NaN. */
export function useTimeLeft(instant: number) {
  const left = instant - useNow(1000, instant);
  if (!(left > 0)) return undefined;
  const seconds = Math.floor(left / 1000);
  return {
    hours: twoDigits(Math.floor(seconds / 3600)),
    minutes: twoDigits(Math.floor(seconds / 60) % 60),
    seconds: twoDigits(seconds % 60),
  };
}
