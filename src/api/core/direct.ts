import { type Token, multipartHeaders, tokenHeader } from "./headers";
import { type OutgoingRequest, sendForBody, TIMEOUT_MS } from "./send";

export type DirectRequest = Omit<OutgoingRequest, "headers" | "whenOffline"> & {
  token: Token;
  headers?: OutgoingRequest["headers"];
};

/**
 * Goes without a look at the connection or the device's name, and calls any body multipart. Only reading has a time-out:
 * a change that is given up here may still be made there.
 */
export const sendDirect = <Body>({ token, headers, ...request }: DirectRequest) =>
  sendForBody<Body>({
    whenOffline: "attempt",
    deviceNameHeader: null,
    timeout: request.method === "GET" ? TIMEOUT_MS : 0,
    ...request,
    headers: { ...multipartHeaders, ...headers, ...tokenHeader(token) },
  });
