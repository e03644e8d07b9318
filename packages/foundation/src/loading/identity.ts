import { createContext, use, useSyncExternalStore } from "react";

/** Tells the load hooks whose data they hold, so that nothing of one user reaches the next. */
export interface Identity {
  /** A token, or nothing while nobody is signed in. What is on the screen is brought up to date in a new session. */
  session: () => string | undefined;
  /** Outlasts signing in again, so that what the user sees stays, and what they have done still reaches them. */
  userId: () => string | undefined;
  subscribe: (onChange: () => void) => () => void;
  /** Hears of a failed action before its `onError`, as the session in which it began may have ended. */
  onFailedAction?: (failure: unknown) => void;
  /**
   * Hears of a failed load before the screen does, and may sign the user in again unseen. Gives true once a new session has begun,
   * in which the load runs again.
   */
  renewSession?: (failure: unknown) => Promise<boolean>;
}

const NOBODY: Identity = { session: () => undefined, userId: () => undefined, subscribe: () => () => undefined };

/** The app and the fitness module each provide their own sign-in. */
export const IdentityContext = createContext(NOBODY);

export function useIdentity() {
  const { subscribe, session, userId, renewSession } = use(IdentityContext);
  return {
    session: useSyncExternalStore(subscribe, session),
    userId: useSyncExternalStore(subscribe, userId),
    renewSession,
  };
}
