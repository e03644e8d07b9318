export interface FitUser {
  id: string;
  username: string;
  name: string;
  gender?: string;
  spikeApplicationId?: string;
  spikeSignature?: string;
  spikeEndUserId: string;
  /** As the dashboard last loaded it, unless it has been saved since. */
  weight?: number;
  weightUnit?: "kg" | "lb";
  body?: FitBody;
}

/** What the user has told the profile wizard or the weight planner on this phone. The server never gives it back. */
export interface FitBody {
  gender: "Male" | "Female" | null;
  heightValue: number;
  heightUnit: "ft" | "cm";
  dob: string;
  activityValue: number | null;
  /** The plan saved last, in kilograms, the time by which it is to be reached, and the daily deficit that the server then held. */
  loseTarget?: number | null;
  loseBy?: number;
  loseDeficit?: number | null;
}

export interface FitLoginResponse {
  success: boolean;
  user: FitUser;
  accessToken: string;
}

/** The `data` of the sign-in reply. */
export interface FitLoginData {
  id: number | string;
  name?: string;
  gender?: string;
  token: string;
  service_provider_app_id?: string;
  service_provider_signature?: string;
  /** In minutes. */
  health_data_sync_interval?: number | string;
}

export interface FitAuthState {
  isAuthenticated: boolean;
  user: FitUser | null;
  accessToken: string | null;
  loginResponse: FitLoginResponse | null;
  isLoading: boolean;
  loginError: string | null;
}

/** In place of a reason, when the server gave none. */
export const LOGIN_FAILED = "Login failed. Please try again.";

export const SIGNED_OUT: FitAuthState = {
  isAuthenticated: false,
  user: null,
  accessToken: null,
  loginResponse: null,
  isLoading: false,
  loginError: null,
};

export function signedIn(loginResponse: FitLoginResponse): FitAuthState {
  const { success, user, accessToken } = loginResponse;
  return { ...SIGNED_OUT, isAuthenticated: success, user, accessToken, loginResponse };
}

/** The host sends "user" when it knows no name. */
export function cleanDisplayName(name: string | null | undefined) {
  const trimmed = name?.trim() ?? "";
  return trimmed.toLowerCase() === "user" ? "" : trimmed;
}

export function toLoginResponse(data: FitLoginData): FitLoginResponse {
  const id = String(data.id);
  const name = cleanDisplayName(data.name);
  const vendor = {
    spikeApplicationId: data.service_provider_app_id,
    spikeSignature: data.service_provider_signature,
    spikeEndUserId: id,
  };
  return { success: true, accessToken: data.token, user: { id, name, username: name, gender: data.gender, ...vendor } };
}
