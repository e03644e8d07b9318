import { type Token, multipartHeaders, tokenHeader } from "./headers";
import { type OutgoingRequest, sendForBody, TIMEOUT_MS } from "./send";

export type DirectRequest = Omit<OutgoingRequest, "headers" | "whenOffline" | "signal" | "onProgress"> & {
  token: Token;
  headers?: OutgoingRequest["headers"];
};

const STANDSTILL_MS = 60_000;

/** A signal that goes off once `keepGoing` has not been called for a while. */
function watchForStandstill() {
  const standstill = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const stop = () => clearTimeout(timer);
  function keepGoing() {
    stop();
    timer = setTimeout(() => standstill.abort(), STANDSTILL_MS);
  }
  keepGoing();
  return { signal: standstill.signal, keepGoing, stop };
}

/**
 * Goes without a look at the connection or the device's name, and calls any body multipart. Only reading has a time-out:
 * a change that is given up here may still be made there. But a connection can die without a word, so a request that has
 * not moved for a minute fails.
 */
export async function sendDirect<Body>({ token, headers, ...request }: DirectRequest) {
  const watch = watchForStandstill();
  try {
    return await sendForBody<Body>({
      whenOffline: "attempt",
      deviceNameHeader: null,
      timeout: request.method === "GET" ? TIMEOUT_MS : 0,
      signal: watch.signal,
      onProgress: watch.keepGoing,
      ...request,
      headers: { ...multipartHeaders, ...headers, ...tokenHeader(token) },
    });
  } finally {
    watch.stop();
  }
}
