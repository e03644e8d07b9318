import { type ComponentType, createContext, type ReactNode, startTransition, use, useEffect, useState } from "react";

import { loadSharedCode } from "@platform/sharedCode";

import { useBlockBackWhile } from "./useBlockBackWhile";

type Outcome<Props> = { Screen: ComponentType<Props> } | { error: unknown };

/** What the lazy screens beneath show while their code loads. */
export const LazyFallback = createContext<ReactNode>(null);

/** Stands in for a screen that asks before it is left, and cannot ask yet. */
function HeldFallback() {
  useBlockBackWhile(true);
  return use(LazyFallback);
}

/**
 * A screen whose code loads when it first shows. `React.lazy` would hold the fallback for 300 ms
 * however fast the code arrives, and would never try a failed download again.
 */
export function lazyScreen<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  { guardsBack = false } = {},
) {
  let loaded: Outcome<Props> | undefined;

  async function loadAndKeep() {
    await loadSharedCode();
    loaded = { Screen: await load() };
    return loaded;
  }

  return function LazyScreen(props: Props) {
    const [outcome, setOutcome] = useState(() => loaded);

    useEffect(() => {
      if (outcome) return;
      // Drawing a whole screen must not hold up the answer to the press that opened it.
      const show = (next: Outcome<Props>) => startTransition(() => setOutcome(next));
      loadAndKeep().then(show, (error: unknown) => show({ error }));
    }, [outcome]);

    if (!outcome) return guardsBack ? <HeldFallback /> : use(LazyFallback);
    if ("error" in outcome) throw outcome.error;
    return <outcome.Screen {...props} />;
  };
}
