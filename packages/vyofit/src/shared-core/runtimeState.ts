/*
 * Holds the SDK's options in one module variable, which is set by initRuntime and read through
 * getRuntimeState, which throws until then. A repeated initialization logs a warning and replaces
 * all the options instead of merging them.
 */
import { log } from "@platform/log";

export interface FitInitOptions {
  apiKey: string;
  /** "production", "staging", "review" or "demo"; empty means "production". */
  environment: string;
  appName: string;
  appVersion: string;
}

let state: FitInitOptions | undefined;

export function initRuntime(options: FitInitOptions) {
  if (state) log.warn("VyoFit SDK already initialized. Re-initializing...");
  state = { ...options, environment: options.environment || "production" };
  log.debug("VyoFit SDK initialized:", state.environment, state.appName);
}

export const hasRuntime = () => state !== undefined;

export function getRuntimeState() {
  if (!state) throw new Error("VyoFit SDK not initialized");
  return state;
}
