/*
 * Gathers set-up, session and health sync functions into one object that holds no state: its
 * getters read the runtime state or the auth store afresh at each call.
 */
import { useAuthStore } from "../shared-core/auth/useAuthStore";
import { getRuntimeState, initRuntime } from "../shared-core/runtimeState";
import { syncHealthData } from "./healthSync";
import { login, logout, restoreAuthState } from "./session";

/** What lives as long as the process, whichever screen shows. */
export const VyoFitRuntime = {
  init: initRuntime,
  get: getRuntimeState,
  getApiKey: () => getRuntimeState().apiKey,
  getEnvironment: () => getRuntimeState().environment,
  getLoginResponse: () => useAuthStore.getState().loginResponse,
  restoreAuthState,
  login,
  logout,
  syncHealthData,
};
