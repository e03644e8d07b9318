/*
 * Signs a user in and out on the server, keeps the auth store in step and announces progress as
 * device events. Login takes a number from the shared counter before its request and writes the
 * outcome to the store only if that number is still the current one. Logout raises the same
 * counter, so a login reply that comes after it goes back to its caller but signs nobody in.
 */
import { DeviceEventEmitter } from "react-native";

import { createFitApiClient, http } from "../api/clients";
import { type FitReply, accepted } from "../api/replies";
import { getRuntimeState } from "../runtimeState";
import { type FitLoginData, toLoginResponse } from "./model";
import { useAuthStore } from "./useAuthStore";

export interface FitLoginParams {
  name: string;
  phone?: string;
  city?: string;
  gender?: string;
  country_code?: string;
  age: number | null;
}

const LOGIN_FAILED = "Login failed. Please try again.";

/** Counts sign-ins and sign-outs, so that a late reply cannot undo a newer one. */
let turn = 0;

export async function login(params: FitLoginParams) {
  // Throws when the SDK is not initialized, before the counter or the loading flag has changed.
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
    return reply;
  } catch (failure) {
    // An Error with an empty message, or a thrown value that is no Error, gets the general text.
    const error = (failure instanceof Error && failure.message) || LOGIN_FAILED;
    if (ownTurn === turn) setLoginError(error);
    DeviceEventEmitter.emit("LOGIN_ERROR", { error });
    throw failure;
  }
}

/** The phone forgets the user at once, whatever the server answers and however late. */
export async function logout() {
  // Must come before the store is cleared, since the request goes out only after that.
  const clientWithOldToken = createFitApiClient();
  turn += 1;
  useAuthStore.getState().logout();
  DeviceEventEmitter.emit("LOGOUT");
  return (await clientWithOldToken.post<FitReply>("/auth/logout")).data;
}
