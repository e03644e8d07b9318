import { login, logout } from "./shared-core/auth/session";
import { useAuthStore } from "./shared-core/auth/useAuthStore";
import { getRuntimeState, hasRuntime, initRuntime } from "./shared-core/runtimeState";

export type { FitLoginParams } from "./shared-core/auth/session";

export interface WearableSummary {
  is_connected?: boolean;
  slug?: string;
  device_name?: string;
  last_synced?: string;
}

/** The module as its host sees it. */
export const vyoFit = {
  initSDK: initRuntime,
  getState: getRuntimeState,
  isInitialized: () => hasRuntime() && useAuthStore.getState().isAuthenticated,
  login,
  logout,
  /** Whether a sync ran. No health store is connected yet. */
  syncHealthData: async (_wearable?: WearableSummary) => false,
};
