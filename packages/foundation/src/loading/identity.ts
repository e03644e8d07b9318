import { createContext, use, useSyncExternalStore } from "react";

/** Tells the load hooks whose data they hold, so that nothing of one user reaches the next. */
export interface Identity {
  /** Differs from user to user, as a token does. */
  current: () => string | undefined;
  subscribe: (onChange: () => void) => () => void;
}

const NOBODY: Identity = { current: () => undefined, subscribe: () => () => undefined };

/** The app and the fitness module each provide their own sign-in. */
export const IdentityContext = createContext(NOBODY);

export function useIdentity() {
  const { subscribe, current } = use(IdentityContext);
  return useSyncExternalStore(subscribe, current);
}
