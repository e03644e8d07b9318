import { isAxiosError, isCancel } from "axios";

import { SOMETHING_WENT_WRONG } from "@/services/texts/messages";

export const NOT_CONNECTED = "Not connected to internet";

/** A versioned client found no connection. */
export class ApiNetworkError extends Error {
  readonly networkRetry = true;
}

/** A request helper found no connection, and the user has closed the alert about it. */
export class LegacyOfflineError extends Error {
  readonly networkRetry = true;
  readonly msg = NOT_CONNECTED;
}

/** The server answered, but with an empty body or with `status` false. */
export class Refusal extends Error {
  constructor(
    readonly body: unknown,
    message?: string,
    options?: ErrorOptions,
  ) {
    super(message, options);
  }
}

const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === "object" && value !== null;
const textOf = (value: unknown) => (typeof value === "string" && value ? value : undefined);

/** Whether the request failed for want of a connection. The user has already been told. */
export const isOffline = (failure: unknown) => isRecord(failure) && failure.networkRetry === true;

/** Whether there was no connection, or no answer in time. */
export const gotNoReply = (failure: unknown) => isOffline(failure) || (isAxiosError(failure) && !failure.response);

/** Whether the connection went only after the request had set out. */
const wasCutOff = (failure: unknown) => failure instanceof ApiNetworkError && isAxiosError(failure.cause);

export const failureStatus = (failure: unknown) => (isAxiosError(failure) ? failure.response?.status : undefined);

/** Whether the server no longer knows the session. */
export const isSessionOver = (failure: unknown) =>
  failureStatus(failure instanceof Refusal ? failure.cause : failure) === 401;

/** What the server said when it refused a request or answered with an HTTP error. */
export function failureBody(failure: unknown): Record<string, unknown> | undefined {
  if (failure instanceof Refusal) return isRecord(failure.body) ? failure.body : undefined;
  const body: unknown = isAxiosError(failure) ? failure.response?.data : undefined;
  return isRecord(body) ? body : undefined;
}

/** A proxy that gave up waiting, not the server behind it. */
const PROXY_STATUSES = [502, 503, 504];

export function wasAnswered(failure: unknown) {
  const status = failureStatus(failure);
  return status === undefined ? failure instanceof Refusal : !PROXY_STATUSES.includes(status);
}

/** Whether a request that failed may have been carried out all the same. */
export function mayHaveArrived(failure: unknown): boolean {
  if (failure instanceof Refusal)
    return failure.cause ? mayHaveArrived(failure.cause) : failureBody(failure) === undefined;
  return isOffline(failure) ? wasCutOff(failure) : (failureStatus(failure) ?? 500) >= 500;
}

export const isMarkup = (body: unknown) => typeof body === "string" && body.trimStart().startsWith("<");

/** Why an upload failed, for an alert that has room for it. A page of markup explains nothing. */
export function uploadFailureText(failure: unknown, whenBrokenOff: string) {
  const response = isAxiosError(failure) ? failure.response : undefined;
  if (!response) return (!isCancel(failure) && failure instanceof Error && failure.message) || whenBrokenOff;
  const { message = response.data, error, data } = failureBody(failure) ?? {};
  const reason = [message, error, isRecord(data) && data.message].map(textOf).find(Boolean);
  return reason && !isMarkup(reason) ? reason : `Upload failed with status ${response.status}`;
}

/** The text to show for a failure. Messages of the transport and of bugs mean nothing to a patient. */
export function failureText(failure: unknown, fallback = SOMETHING_WENT_WRONG) {
  if (failure instanceof LegacyOfflineError) return failure.msg;
  const isOurs = failure instanceof Refusal || failure instanceof ApiNetworkError;
  return textOf(failureBody(failure)?.message) ?? (isOurs ? textOf(failure.message) : undefined) ?? fallback;
}
