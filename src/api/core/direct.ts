import { type Token, multipartHeaders, tokenHeader } from "./headers";
import { type OutgoingRequest, sendForBody, TIMEOUT_MS } from "./send";

export type DirectRequest = Omit<OutgoingRequest, "headers" | "whenOffline" | "signal" | "onProgress"> & {
  token: Token;
  headers?: OutgoingRequest["headers"];
  /** How long the server may take to answer once all has been sent. */
  answerMs?: number;
  /** Told once all has been sent. From then on the server may carry it out, whether or not its reply arrives. */
  onSent?: () => void;
};

const STANDSTILL_MS = 60_000;
/** Long, as a request that is given up while the server still works on it may be sent again, and be carried out twice. */
const ANSWER_MS = 2 * 60_000;

/** A signal that goes off when the body stops moving, or when no answer follows it. */
function watchForStandstill(answerMs: number, onSent?: () => void) {
  const standstill = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const stop = () => clearTimeout(timer);
  function allow(ms: number) {
    stop();
    timer = setTimeout(() => standstill.abort(), ms);
  }
  allow(STANDSTILL_MS);
  return {
    signal: standstill.signal,
    onProgress({ loaded, total = 0 }: { loaded: number; total?: number }) {
      const isSent = loaded >= total;
      allow(isSent ? answerMs : STANDSTILL_MS);
      if (isSent) onSent?.();
    },
    stop,
  };
}

/**
 * Sends without checking the connection first and without the device's name, and calls any body multipart. Only a GET has a
 * time limit, as the server may still carry out a change that is given up here. But a connection can die without a word, so a
 * request that no longer moves fails.
 */
export async function sendDirect<Body>({ token, headers, answerMs = ANSWER_MS, onSent, ...request }: DirectRequest) {
  const watch = watchForStandstill(answerMs, onSent);
  try {
    return await sendForBody<Body>({
      whenOffline: "attempt",
      deviceNameHeader: null,
      timeout: request.method === "GET" ? TIMEOUT_MS : 0,
      signal: watch.signal,
      onProgress: watch.onProgress,
      ...request,
      headers: { ...multipartHeaders, ...headers, ...tokenHeader(token) },
    });
  } finally {
    watch.stop();
  }
}
