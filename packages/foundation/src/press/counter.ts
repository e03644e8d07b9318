/** Counts an event for `useSyncExternalStore`. */
export function createCounter() {
  let count = 0;
  const listeners = new Set<() => void>();

  return {
    read: () => count,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    increment() {
      count += 1;
      for (const listener of listeners) listener();
    },
  };
}

/** The sheets and dialogs that have closed. Each uncovers whatever lay under the finger that closed it. */
export const closedLayers = createCounter();
