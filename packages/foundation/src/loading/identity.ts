import { createContext, use, useSyncExternalStore } from "react";

/** Tells the load hooks whose data they hold, so that nothing of one user reaches the next. */
export interface Identity {
  /** Differs from session to session, as a token does. What is on the screen loads again in a new one. */
  current: () => string | undefined;
  /** Stays the same when the user signs in again, so that what they have done still reaches them. */
  userId: () => string | undefined;
  subscribe: (onChange: () => void) => () => void;
}

const NOBODY: Identity = { current: () => undefined, userId: () => undefined, subscribe: () => () => undefined };

/** The app and the fitness module each provide their own sign-in. */
export const IdentityContext = createContext(NOBODY);

export function useIdentity() {
  const { subscribe, current } = use(IdentityContext);
  return useSyncExternalStore(subscribe, current);
}
