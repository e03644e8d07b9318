// The older endpoints take a full address, and their requests wait behind one shared alert when offline.
import { isConnected } from "@platform/reachability";
import { settings } from "@platform/settings";

import { cloudFareHeaders, JSON_TYPE, jsonHeaders, multipartHeaders, type RequestHeaders, type Token } from "./headers";
import { send, sendForBody, type OutgoingRequest, type RequestBody } from "./send";
import type { Fields } from "./wire";

/**
 * Gives the body alone, without its status. The request is spread last, so a `queryStyle` of its
 * own would win over "trailing".
 */
const queued = <Body>(request: Omit<OutgoingRequest, "whenOffline">) =>
  sendForBody<Body>({ queryStyle: "trailing", whenOffline: "queue", ...request });

/** Unlike the clients, these send an empty token as it is. */
const signed = (token: Token, extra?: RequestHeaders) => ({
  ...extra,
  ...(token != null && { token }),
  ...cloudFareHeaders,
});

/**
 * A `FormData` body goes as multipart even when `asJson` is true, because `send` puts the form's
 * content type over these headers.
 */
export const performPostRequest = <Body>(url: string, body: RequestBody, asJson = true) =>
  queued<Body>({ method: "POST", url, body, headers: asJson ? jsonHeaders : multipartHeaders });

export const performPostRequestWithTokenInHeaders = <Body>(url: string, body: RequestBody, token: Token) =>
  queued<Body>({
    method: "POST",
    url,
    body,
    headers: signed(token, { "content-type": JSON_TYPE }),
    logAs: "performPostRequestWithTokenInHeaders",
  });

export const performPutRequestWithTokenInHeaders = <Body>(url: string, body: RequestBody, token: Token) =>
  queued<Body>({ method: "PUT", url, body, headers: signed(token, { "content-type": "application/json" }) });

/**
 * A null query leaves the address as it is, but an empty record still adds a "?", since the
 * trailing style keeps an empty text.
 */
export const performGetRequestWithTokenInHeaders = <Body>(url: string, query: Fields | null, token: Token) =>
  queued<Body>({ method: "GET", url, query, headers: signed(token), logAs: "performGetRequestWithTokenInHeaders" });

export const performGetRequestWithHeaders = <Body>(url: string, query: Fields | null) =>
  queued<Body>({ method: "GET", url, query, headers: { "secret-key": settings.API_SECRET_KEY, ...cloudFareHeaders } });

/**
 * Sends `headers` as given, without adding the access headers or a token, so the caller must
 * supply them.
 */
export const performDeleteRequestWithHeaders = <Body>(
  url: string,
  body: RequestBody | undefined,
  headers: RequestHeaders,
) => queued<Body>({ method: "DELETE", url, body, headers, deviceNameHeader: "deviceName" });

/** Gives the body of a 200, the status of any other success, and nothing when `silentOffline` drops the call. */
export async function performGetRequest<Body>(url: string, query: Fields | null, silentOffline = false) {
  // Asked before `send`, so an offline silent call shows no alert. If the connection goes after
  // this check, "attempt" makes the call reject with the transport's error, still without an
  // alert.
  if (silentOffline && !(await isConnected())) return undefined;
  const response = await send<Body>({
    method: "GET",
    url,
    query,
    queryStyle: "literal",
    headers: cloudFareHeaders,
    whenOffline: silentOffline ? "attempt" : "queue",
  });
  // Callers must tell a body from a number: a 204 gives 204, not an empty body.
  return response.status === 200 ? response.data : response.status;
}
