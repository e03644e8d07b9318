import { useEffect, useSyncExternalStore } from "react";

/** A store that may restore itself from the device. */
interface Store {
  getState: () => unknown;
  persist?: { hasHydrated: () => boolean; onFinishHydration: (listener: () => void) => () => void };
}

/** Runs once the store has been restored, which may be at once. */
export function whenHydrated({ persist }: Store, run: () => void) {
  if (!persist || persist.hasHydrated()) return run();
  const stop = persist.onFinishHydration(() => {
    stop();
    run();
  });
}

/** Only a restore that ends while the component is shown calls back. */
export function useOnStoreHydration({ persist }: Store, callback: () => void) {
  useEffect(() => persist?.onFinishHydration(callback), [persist, callback]);
}

export const useStoreHasHydrated = ({ persist }: Store) =>
  useSyncExternalStore(
    (onChange) => persist?.onFinishHydration(onChange) ?? (() => undefined),
    () => persist?.hasHydrated() ?? true,
  );
