import axios, { isAxiosError } from "axios";

import { deviceInfo } from "@platform/deviceInfo";
import { log } from "@platform/log";
import { isConnected } from "@platform/reachability";

import { isBackEndAddress } from "./bases";
import { ApiNetworkError, isMarkup, NOT_CONNECTED, Refusal } from "./failures";
import { withoutCredentials, type RequestHeaders } from "./headers";
import { handleNoInternetError, tellOfNoConnection } from "./offline";
import { readField } from "./readField";
import { withQuery, type Fields, type QueryStyle } from "./wire";

export const TIMEOUT_MS = 30_000;

/** A multipart form, a JSON text, or a record to be written as JSON. */
export type RequestBody = FormData | string | object | null;

export interface OutgoingRequest {
  method: "GET" | "POST" | "PUT" | "DELETE";
  url: string;
  headers: RequestHeaders;
  query?: Fields | null;
  queryStyle?: QueryStyle;
  body?: RequestBody;
  /** Without a connection: `alert` and fail at once, `queue` behind a shared alert, or `attempt` all the same. */
  whenOffline: "alert" | "queue" | "attempt";
  /** The header that carries the device's name; null sends none. */
  deviceNameHeader?: string | null;
  /** 0 for file uploads, which may take any time. */
  timeout?: number;
  /** Gives the request up. */
  signal?: AbortSignal;
  /** Told whenever a part of the body has gone. The total may be unknown. */
  onProgress?: (sent: { loaded: number; total?: number }) => void;
  /** Logs any failure under this name, with the reply's status and body. */
  logAs?: string;
}

/** Some endpoints take the token in their address. */
const maskToken = (url: string) => url.replace(/(auth\/signout\/|[?&]token=)[^/?&]+/g, "$1***");

function logFailure(url: string, failure: unknown, name: string | undefined) {
  const address = maskToken(url);
  const response = isAxiosError(failure) ? failure.response : undefined;
  if (name) log.debug(`error in ${name}`, address, response?.status, response?.data);
  if (!response) log.error("API Error:", failure instanceof Error ? failure.message : "", address);
  else if (response.status === 401) log.warn("Unauthorized request - token may be invalid", address);
  else if (response.status === 403) log.warn("Forbidden request", address);
  else if (response.status === 404) log.warn("Resource not found", address, response.data);
  else if (response.status === 500) log.error("Server error", address);
}

/** The one way to the network. Every client and request helper is a set of options on it. */
export async function send<Body>(request: OutgoingRequest) {
  const { method, body, whenOffline, signal, deviceNameHeader = "x-device-name", timeout = TIMEOUT_MS } = request;
  const url = withQuery(request.url, request.query, request.queryStyle);
  const headers = isBackEndAddress(url) ? { ...request.headers } : withoutCredentials(request.headers);
  if (deviceNameHeader) headers[deviceNameHeader] = await deviceInfo.getDeviceName();

  // The transport names a form's type itself, with its boundary. Under a JSON type axios would convert the form.
  const bodyHeaders = body instanceof FormData ? { "content-type": "multipart/form-data" } : {};

  if (whenOffline === "queue" && !(await isConnected())) return handleNoInternetError();
  try {
    if (whenOffline === "alert" && !(await isConnected())) throw new ApiNetworkError("No internet connection");
    const response = await axios.request<Body>({
      method,
      url,
      timeout,
      data: body ?? undefined,
      parseReviver: readField,
      // Otherwise a browser is made to look up a cookie before each request.
      withXSRFToken: false,
      signal,
      onUploadProgress: request.onProgress,
      headers: { ...headers, ...bodyHeaders },
    });
    // An access gateway or a hotspot answers with a page of its own, and calls that a success.
    if (isMarkup(response.data)) throw new Refusal(undefined);
    return response;
  } catch (failure) {
    const answered = isAxiosError(failure) && failure.response !== undefined;
    if (whenOffline === "alert" && !answered && !(await isConnected())) {
      tellOfNoConnection();
      throw new ApiNetworkError(NOT_CONNECTED, { cause: failure });
    }
    logFailure(url, failure, request.logAs);
    throw failure;
  }
}

export const sendForBody = async <Body>(request: OutgoingRequest) => (await send<Body>(request)).data;
