import { useSyncExternalStore } from "react";

import { createEmitter } from "@platform/emitter";

let count = 0;
const removals = createEmitter<void>();

function noteRemoval() {
  count += 1;
  removals.emit();
}

/**
 * The props of a control that takes its own row out of a list. The next row's slides under the finger, so after each
 * removal all such controls rest for a moment, and a double tap takes one row.
 */
export function useRemoval(remove: (() => void) | undefined) {
  const commits = useSyncExternalStore(removals.subscribe, () => count);

  function onPress() {
    noteRemoval();
    remove?.();
  }

  return { commits, onPress };
}
