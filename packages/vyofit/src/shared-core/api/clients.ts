/*
 * Sends the module's HTTP requests, to the REST API through `http` and to the chat service through
 * `chatHttp`. Each call builds a new axios client from the runtime state and the token held at
 * that moment, so a request made after a change of user does not reuse the former token. REST
 * requests also carry the API key and details of the app and device; chat requests add only the
 * token.
 */
import axios, { type AxiosRequestConfig } from "axios";

import { withoutGaps } from "@foundation/replies/withoutGaps";
import { deviceInfo } from "@platform/deviceInfo";
import { settings } from "@platform/settings";

import { useAuthStore } from "../auth/useAuthStore";
import { getRuntimeState } from "../runtimeState";
import type { FitReply } from "./replies";

const SDK_VERSION = "4.3.0";
/** A server that never answers must not keep a screen waiting for good. */
const TIME_LIMIT = { timeout: 30_000, timeoutErrorMessage: "The server took too long to answer. Please try again." };
const DEFAULTS = {
  ...TIME_LIMIT,
  parseReviver: withoutGaps(),
  // Otherwise a browser is made to look up a cookie before each request.
  withXSRFToken: false,
};

/** A build is given the hosts of the environment that it is for. */
const BASES = {
  apiBaseUrl: `${settings.VYOFIT_API_URL}api/lr/vyofit/v1`,
  chatBaseUrl: `${settings.VYOFIT_CHAT_URL}api/v2`,
};
/**
 * All four names lead to the same hosts, so the map serves to reject an unknown environment in
 * `runtime`.
 */
const ENV_CONFIG = new Map(["production", "staging", "review", "demo"].map((name) => [name, BASES]));

/**
 * Signed out, this gives no header at all rather than "Bearer undefined".
 */
function bearer() {
  const token = useAuthStore.getState().loginResponse?.accessToken;
  return token ? { Authorization: `Bearer ${token}` } : {};
}

function runtime() {
  const state = getRuntimeState();
  const bases = ENV_CONFIG.get(state.environment);
  if (!bases) throw new Error(`Unknown VyoFit environment: ${state.environment}`);
  return { ...state, ...bases };
}

/** Carries the token of the moment at which it is made. */
export function createFitApiClient() {
  const { apiKey, environment, appName, appVersion, apiBaseUrl } = runtime();
  const gateway = {
    "CF-Access-Client-Id": settings.CF_ACCESS_CLIENT_ID,
    "CF-Access-Client-Secret": settings.CF_ACCESS_CLIENT_SECRET,
  };
  const client = axios.create({
    baseURL: apiBaseUrl,
    ...DEFAULTS,
    headers: {
      "x-api-key": apiKey || undefined,
      "x-vyofit-sdk-version": SDK_VERSION,
      "x-platform-name": "android",
      "x-platform-version": deviceInfo.osVersion,
      "x-app-name": appName || undefined,
      "x-app-version": appVersion || undefined,
      ...bearer(),
      ...(environment === "staging" && gateway),
    },
  });
  // The device name comes from a promise, so it is added per request. That keeps
  // `createFitApiClient` synchronous, and `logout` relies on this to capture the old token before
  // clearing it.
  client.interceptors.request.use(async (request) => {
    request.headers.set("x-device-name", await deviceInfo.getDeviceName());
    return request;
  });
  return client;
}

function createFitChatClient() {
  return axios.create({ baseURL: runtime().chatBaseUrl, headers: bearer(), ...DEFAULTS });
}

type Options = Pick<AxiosRequestConfig, "params" | "headers" | "signal" | "timeout" | "parseReviver">;

/** The REST API. `Data` is the type of the reply's `data`. */
export const http = {
  // The methods are `async` so that an error thrown while the client is being made, such as an
  // unknown environment, reaches the caller as a rejected promise.
  get: async <Data>(path: string, options?: Options) => createFitApiClient().get<FitReply<Data>>(path, options),
  post: async <Data>(path: string, body?: object, options?: Options) =>
    createFitApiClient().post<FitReply<Data>>(path, body, options),
  put: async <Data>(path: string, body?: object, options?: Options) =>
    createFitApiClient().put<FitReply<Data>>(path, body, options),
  patch: async <Data>(path: string, body?: object, options?: Options) =>
    createFitApiClient().patch<FitReply<Data>>(path, body, options),
  delete: async (path: string, options?: Options) => createFitApiClient().delete<FitReply>(path, options),
};

/** The coach's chat service, whose bodies have no envelope. */
export const chatHttp = {
  get: async <Body>(path: string, options?: Options) => createFitChatClient().get<Body>(path, options),
  post: async <Body>(path: string, body: object, options?: Options) =>
    createFitChatClient().post<Body>(path, body, options),
  put: async <Body>(path: string, body: object, options?: Options) =>
    createFitChatClient().put<Body>(path, body, options),
  delete: async <Body>(path: string, options?: Options) => createFitChatClient().delete<Body>(path, options),
};
