import { type ComponentType, createContext, type ReactNode, use, useEffect, useState } from "react";

import { loadSharedCode } from "@platform/sharedCode";

type Outcome<Props> = { Screen: ComponentType<Props> } | { error: unknown };

/** What the lazy screens beneath show while their code loads. */
export const LazyFallback = createContext<ReactNode>(null);

/**
 * A screen whose code loads when it first shows. `React.lazy` would hold the fallback for 300 ms
 * however fast the code arrives, and would never try a failed download again.
 */
export function lazyScreen<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  let loaded: Outcome<Props> | undefined;

  async function loadAndKeep() {
    await loadSharedCode();
    loaded = { Screen: await load() };
    return loaded;
  }

  return function LazyScreen(props: Props) {
    const [outcome, setOutcome] = useState(() => loaded);

    useEffect(() => {
      if (!outcome) loadAndKeep().then(setOutcome, (error: unknown) => setOutcome({ error }));
    }, [outcome]);

    if (!outcome) return use(LazyFallback);
    if ("error" in outcome) throw outcome.error;
    return <outcome.Screen {...props} />;
  };
}
