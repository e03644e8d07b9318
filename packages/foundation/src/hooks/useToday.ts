import { useSyncExternalStore } from "react";

const CHECK_MS = 30_000;

function subscribe(onChange: () => void) {
  const timer = setInterval(onChange, CHECK_MS);
  return () => clearInterval(timer);
}

const startOfToday = () => new Date().setHours(0, 0, 0, 0);

/** The device's date, as the epoch milliseconds at which the day began. A screen left open over midnight gets the new one. */
export const useToday = () => useSyncExternalStore(subscribe, startOfToday);
