import { useSyncExternalStore } from "react";

import { createCounter } from "./counter";

const removals = createCounter();

/**
 * The props of a control that takes its own row out of a list. The next row's slides under the finger, so after each
 * removal all such controls rest for a moment, and a double tap takes one row.
 */
export function useRemoval(remove: (() => void) | undefined) {
  const commits = useSyncExternalStore(removals.subscribe, removals.read);

  function onPress() {
    removals.increment();
    remove?.();
  }

  return { commits, onPress };
}
