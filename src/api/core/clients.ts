/*
 * Builds one small HTTP client for each API version, so that callers give only a path, a body and
 * a token. The four verbs all end in `call`, which joins the address, merges the headers and hands
 * everything to `sendForBody`. The clients differ only in their base address.
 */
import {
  BASE_URL,
  BASE_URL_VERSION_FIVE,
  BASE_URL_VERSION_FOUR,
  BASE_URL_VERSION_SIX,
  HV_BASE_URL_VERSION_FIVE,
  NEW_BASE_URL,
} from "./bases";
import { cloudFareHeaders, tokenHeader, type RequestHeaders, type Token } from "./headers";
import { sendForBody, type OutgoingRequest, type RequestBody } from "./send";
import type { Fields } from "./wire";

interface ApiRequestConfig {
  params?: Fields;
  /** The body of a delete request. */
  data?: RequestBody;
  token?: Token;
  headers?: RequestHeaders;
}

/** A client gives the reply body whatever its `status`. A form goes as multipart, any other body as JSON. */
function createApiClient(baseURL: string) {
  // Trims the slashes on both sides of the join, as the version 6 base has none at its end and the
  // others do: `api/lr/v6` and `/bookings` give `api/lr/v6/bookings`. Later headers win, so a
  // caller can replace the content type, but the token header is merged last.
  const call = <Body>(method: OutgoingRequest["method"], path: string, config: ApiRequestConfig = {}) =>
    sendForBody<Body>({
      method,
      url: `${baseURL.replace(/\/$/, "")}/${path.replace(/^\/+/, "")}`,
      query: config.params,
      body: config.data,
      headers: {
        "content-type": "application/json",
        ...cloudFareHeaders,
        ...config.headers,
        ...tokenHeader(config.token),
      },
      whenOffline: "alert",
    });

  return {
    get: <Body>(path: string, config?: ApiRequestConfig) => call<Body>("GET", path, config),
    // The body argument is spread last and so wins over any `data` in the config.
    post: <Body>(path: string, data: RequestBody, config?: ApiRequestConfig) =>
      call<Body>("POST", path, { ...config, data }),
    put: <Body>(path: string, data: RequestBody, config?: ApiRequestConfig) =>
      call<Body>("PUT", path, { ...config, data }),
    // Takes no body argument, so a body has to come in the config's `data`.
    delete: <Body>(path: string, config?: ApiRequestConfig) => call<Body>("DELETE", path, config),
  };
}

export const apiClient = createApiClient(HV_BASE_URL_VERSION_FIVE);
/**
 * Has the same base as `apiClient`, so both reach the same addresses.
 */
export const apiClientHV = createApiClient(HV_BASE_URL_VERSION_FIVE);
export const apiClientV2 = createApiClient(BASE_URL);
export const apiClientV3 = createApiClient(NEW_BASE_URL);
export const apiClientV4 = createApiClient(BASE_URL_VERSION_FOUR);
export const apiClientV5 = createApiClient(BASE_URL_VERSION_FIVE);
export const apiClientV6 = createApiClient(BASE_URL_VERSION_SIX);
