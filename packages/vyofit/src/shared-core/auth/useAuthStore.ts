import { create } from "zustand";
import { createJSONStorage, persist } from "zustand/middleware";

import type { Identity } from "@foundation/loading/identity";
import { storage } from "@platform/storage";

import { triggerAction } from "../../hostBridge";
import { isUnauthorized } from "../api/replies";
import { type FitAuthState, type FitLoginResponse, type FitUser, SIGNED_OUT, signedIn } from "./model";

interface AuthActions {
  setAuth: (loginResponse: FitLoginResponse) => void;
  /** Does nothing while nobody is signed in. */
  setUser: (changes: Partial<FitUser>) => void;
  setLoginLoading: (isLoading: boolean) => void;
  setLoginError: (loginError: string) => void;
  logout: () => void;
  clearAuth: () => void;
}

export const useAuthStore = create<FitAuthState & AuthActions>()(
  persist(
    (set) => ({
      ...SIGNED_OUT,
      setAuth: (loginResponse) =>
        set(({ user }) => {
          const known = user?.id === loginResponse.user.id ? user : undefined;
          return signedIn({ ...loginResponse, user: { ...known, ...loginResponse.user } });
        }),
      setUser: (changes) => set(({ user }) => ({ user: user && { ...user, ...changes } })),
      setLoginLoading: (isLoading) =>
        set(({ loginError }) => ({ isLoading, loginError: isLoading ? null : loginError })),
      setLoginError: (loginError) => set({ loginError, isLoading: false }),
      logout: () => set(SIGNED_OUT),
      clearAuth: () => set(SIGNED_OUT),
    }),
    {
      name: "auth-storage",
      storage: createJSONStorage(() => storage),
      // A sign-in does not outlive the process that began it.
      partialize: (state) => ({ ...state, isLoading: false }),
    },
  ),
);

/** Has the host sign its user in unseen, unless that is under way. */
export function askHostForSession() {
  if (!useAuthStore.getState().isLoading) triggerAction({ name: "OPENED_SIGNED_OUT" });
}

/** For a failure that the user meets, so that the next try goes through. */
export function renewIfOver(failure: unknown) {
  if (isUnauthorized(failure)) askHostForSession();
}

const nextChange = () =>
  new Promise<void>((resolve) => {
    const stop = useAuthStore.subscribe(() => {
      stop();
      resolve();
    });
  });

async function renewSession(failure: unknown) {
  if (!isUnauthorized(failure)) return false;
  const { accessToken } = useAuthStore.getState();
  askHostForSession();
  while (useAuthStore.getState().isLoading) await nextChange();
  return useAuthStore.getState().accessToken !== accessToken;
}

export const fitIdentity: Identity = {
  session: () => useAuthStore.getState().accessToken ?? undefined,
  userId: () => useAuthStore.getState().user?.id,
  subscribe: useAuthStore.subscribe,
  onFailedAction: renewIfOver,
  renewSession,
};

export const useAuth = () => useAuthStore();

/** Runs `forget` when the user has signed out, or another has signed in: for a store that holds what is theirs. */
export const onUserChange = (forget: () => void) =>
  useAuthStore.subscribe(({ user }, earlier) => {
    if (user?.id !== earlier.user?.id) forget();
  });

/** For work that outlives its screen: gives a function that tells whether the user of this moment is still signed in. */
export function watchUser() {
  const userId = useAuthStore.getState().user?.id;
  return () => useAuthStore.getState().user?.id === userId;
}
