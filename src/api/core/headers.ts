/*
 * Holds the header sets that requests start from, and the filter by which `send` takes the
 * credentials out again when an address is not the back end's.
 */
import { deviceInfo } from "@platform/deviceInfo";
import { settings } from "@platform/settings";

export type RequestHeaders = Record<string, string>;
export type Token = string | null | undefined;

/** Goes with every request to the back end. */
export const cloudFareHeaders: RequestHeaders = {
  "CF-Access-Client-Id": settings.CF_ACCESS_CLIENT_ID,
  "CF-Access-Client-Secret": settings.CF_ACCESS_CLIENT_SECRET,
  "x-app-name": "heliva-rn",
  "x-app-version": deviceInfo.appVersion,
  "x-platform-name": "android",
  "x-platform-version": deviceInfo.osVersion,
  "x-api-key": settings.X_API_KEY,
};

export const JSON_TYPE = "application/json;charset=utf-8";

export const jsonHeaders: RequestHeaders = {
  accept: "application/json",
  "content-type": JSON_TYPE,
  ...cloudFareHeaders,
};
export const multipartHeaders: RequestHeaders = { "content-type": "multipart/form-data", ...cloudFareHeaders };

/**
 * An empty token counts as none, so no blank `token` header goes out.
 */
export const tokenHeader = (token: Token): RequestHeaders => (token ? { token } : {});

const CREDENTIALS = new Set(["token", "secret-key", "x-api-key", "cf-access-client-id", "cf-access-client-secret"]);

/**
 * Names are compared in lower case, so "CF-Access-Client-Id" is caught too. Entries in the set
 * must therefore be lower case themselves.
 */
export const withoutCredentials = (headers: RequestHeaders): RequestHeaders =>
  Object.fromEntries(Object.entries(headers).filter(([name]) => !CREDENTIALS.has(name.toLowerCase())));
