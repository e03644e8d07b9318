import { useSyncExternalStore } from "react";

let removals = 0;
const listeners = new Set<() => void>();

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/**
 * The props of a control that takes its own row out of a list. The next row's slides under the finger, so after each
 * removal all such controls rest for a moment, and a double tap takes one row.
 */
export function useRemoval(remove: (() => void) | undefined) {
  const commits = useSyncExternalStore(subscribe, () => removals);

  function onPress() {
    announceRemoval();
    remove?.();
  }

  return { commits, onPress };
}

function announceRemoval() {
  removals += 1;
  for (const listener of listeners) listener();
}
