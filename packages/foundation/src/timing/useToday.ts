import { useSyncExternalStore } from "react";

const CHECK_MS = 30_000;

const listeners = new Set<() => void>();
let timer: ReturnType<typeof setInterval> | undefined;

/** One timer serves every row of a list. */
function subscribe(onChange: () => void) {
  listeners.add(onChange);
  timer ??= setInterval(() => listeners.forEach((listener) => listener()), CHECK_MS);
  return () => {
    listeners.delete(onChange);
    if (listeners.size > 0) return;
    clearInterval(timer);
    timer = undefined;
  };
}

const startOfToday = () => new Date().setHours(0, 0, 0, 0);

/** The device's date, as the epoch milliseconds at which the day began. A screen left open over midnight gets the new one. */
export const useToday = () => useSyncExternalStore(subscribe, startOfToday);
