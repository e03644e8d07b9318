import { type Token, multipartHeaders, tokenHeader } from "./headers";
import { type OutgoingRequest, sendForBody } from "./send";

export type DirectRequest = Omit<OutgoingRequest, "headers" | "whenOffline"> & {
  token: Token;
  headers?: OutgoingRequest["headers"];
};

/** Goes without a look at the connection, the device's name or a time-out, and calls any body multipart. */
export const sendDirect = <Body>({ token, headers, ...request }: DirectRequest) =>
  sendForBody<Body>({
    whenOffline: "attempt",
    deviceNameHeader: null,
    timeout: 0,
    ...request,
    headers: { ...multipartHeaders, ...headers, ...tokenHeader(token) },
  });
