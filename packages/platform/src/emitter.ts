/**
 * Passes each emitted value to the listeners subscribed at that moment, in the order they joined.
 */
export type Unsubscribe = () => void;
export type Subscribe<Value> = (listener: (value: Value) => void) => Unsubscribe;

export function createEmitter<Value>() {
  const listeners = new Set<(value: Value) => void>();

  const subscribe: Subscribe<Value> = (listener) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  };

  // The copy keeps a round unchanged when a listener subscribes or leaves during it.
  return { subscribe, emit: (value: Value) => Array.from(listeners).forEach((listener) => listener(value)) };
}
