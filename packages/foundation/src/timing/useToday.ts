import { useSyncExternalStore } from "react";
import { AppState } from "react-native";

const CHECK_MS = 30_000;

const listeners = new Set<() => void>();
let stopWatching: (() => void) | undefined;

function watch() {
  const check = () => listeners.forEach((listener) => listener());
  const timer = setInterval(check, CHECK_MS);
  // The timer stands still while the phone sleeps.
  const comeback = AppState.addEventListener("change", check);
  return () => {
    clearInterval(timer);
    comeback.remove();
  };
}

/** One timer serves every row of a list. */
function subscribe(onChange: () => void) {
  listeners.add(onChange);
  stopWatching ??= watch();
  return () => {
    listeners.delete(onChange);
    if (listeners.size > 0) return;
    stopWatching?.();
    stopWatching = undefined;
  };
}

const startOfToday = () => new Date().setHours(0, 0, 0, 0);

/** The device's date, as the epoch milliseconds at which the day began. A screen left open over midnight gets the new one. */
export const useToday = () => useSyncExternalStore(subscribe, startOfToday);
