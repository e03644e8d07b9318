/*
 * Gathers the runtime's entry points into one object for the host: starting up, signing in and
 * out, reading the state and syncing health data.
 */
import { VyoFitRuntime } from "./runtime/VyoFitRuntime";
import { useAuthStore } from "./shared-core/auth/useAuthStore";
import { type FitInitOptions, hasRuntime } from "./shared-core/runtimeState";

export type { FitLoginParams } from "./runtime/session";
export type { WearableSummary } from "./shared-core/health/pull";

/** The module as its host sees it. */
export const vyoFit = {
  initSDK(options: FitInitOptions) {
    VyoFitRuntime.init(options);
    VyoFitRuntime.restoreAuthState();
  },
  getState: VyoFitRuntime.get,
  // Without a runtime the answer is false, and the sign-in state is not read.
  isInitialized: () => hasRuntime() && useAuthStore.getState().isAuthenticated,
  login: VyoFitRuntime.login,
  logout: VyoFitRuntime.logout,
  syncHealthData: VyoFitRuntime.syncHealthData,
};
