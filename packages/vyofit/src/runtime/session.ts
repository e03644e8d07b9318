import { DeviceEventEmitter } from "react-native";

import { log } from "@platform/log";

import { withdrawResultNotification } from "../meals/camera/scanNotices";
import { createFitApiClient, http } from "../shared-core/api/clients";
import { type FitReply, accepted, apiErrorMessage } from "../shared-core/api/replies";
import { type FitLoginData, type FitUser, LOGIN_FAILED, toLoginResponse } from "../shared-core/auth/model";
import { useAuthStore } from "../shared-core/auth/useAuthStore";
import { connectionParamsOf, openLiveConnection } from "../shared-core/health/SpikeConnection";
import { whenHydrated } from "../shared-core/hydration";
import { getRuntimeState, hasRuntime } from "../shared-core/runtimeState";
import { beginSyncInterval, endSyncing } from "./healthSync";

export interface FitLoginParams {
  name: string;
  phone?: string;
  city?: string;
  gender?: string;
  country_code?: string;
  age: number | null;
}

type FitLoginReply = FitReply<FitLoginData>;

/** Counts sign-ins and sign-outs, so that a late reply cannot undo a newer one. */
let turn = 0;

/** The sign-in stands without it: the module's root tries again. */
async function connectHealthData(user: FitUser) {
  const params = connectionParamsOf(user);
  if (params)
    await openLiveConnection(params).catch((failure: unknown) => log.warn("Spike connection failed:", failure));
}

/** Takes up the periodic sync of a sign-in from an earlier run, once that has been read from the device. */
export function restoreAuthState() {
  if (!hasRuntime()) return log.warn("Cannot restore auth state: SDK not initialized");
  whenHydrated(useAuthStore, () => {
    if (!useAuthStore.getState().isAuthenticated) return;
    log.debug("🔄 Restored auth state from persisted store");
    beginSyncInterval();
  });
}

export async function login(params: FitLoginParams): Promise<FitLoginReply> {
  getRuntimeState();
  const ownTurn = ++turn;
  const { setLoginLoading, setAuth, setLoginError } = useAuthStore.getState();
  setLoginLoading(true);
  DeviceEventEmitter.emit("LOGIN_STARTED");
  try {
    const reply = accepted(await http.post<FitLoginData>("/auth/login", params));
    if (!reply.data?.token) throw new Error("No token received in login response");
    if (ownTurn !== turn) return reply;
    const response = toLoginResponse(reply.data);
    setAuth(response);
    DeviceEventEmitter.emit("LOGIN_SUCCESS", { user: response.user, token: response.accessToken });
    await connectHealthData(response.user);
    if (ownTurn === turn) beginSyncInterval(reply.data.health_data_sync_interval);
    return reply;
  } catch (failure) {
    const error = apiErrorMessage(failure, { fallback: LOGIN_FAILED });
    if (ownTurn === turn) setLoginError(error);
    DeviceEventEmitter.emit("LOGIN_ERROR", { error });
    throw failure;
  }
}

/** The phone forgets the user at once, whatever the server answers and however late. */
export async function logout() {
  const clientWithOldToken = createFitApiClient();
  turn += 1;
  useAuthStore.getState().logout();
  endSyncing();
  void withdrawResultNotification();
  DeviceEventEmitter.emit("LOGOUT");
  return (await clientWithOldToken.post<FitReply>("/auth/logout")).data;
}
