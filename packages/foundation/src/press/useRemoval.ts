import { useSyncExternalStore } from "react";

import { createEmitter } from "@platform/emitter";

import { shieldLastTap } from "./DoubleTapShield";

let count = 0;
const removals = createEmitter<void>();

function noteRemoval() {
  count += 1;
  removals.emit();
}

/**
 * The props of a control that takes its own row out of a list. The next row's slides under the finger, so after each
 * removal all such controls rest for a moment, and a double tap takes one row. Whatever else comes up there, such as the
 * page beneath a list that is now empty, is deaf to it as well.
 */
export function useRemoval(remove: (() => void) | undefined) {
  const commits = useSyncExternalStore(removals.subscribe, () => count);

  function onPress() {
    noteRemoval();
    shieldLastTap();
    remove?.();
  }

  return { commits, onPress };
}
