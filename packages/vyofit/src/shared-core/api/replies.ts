import { isAxiosError } from "axios";

import { saysNo } from "@foundation/replies/saysNo";

export interface FitReply<Data = unknown> {
  status?: boolean;
  message?: string;
  first_error?: string;
  data?: Data;
}

/** The server answered with a success status, but said no or nothing of use. */
export class FitRefusal extends Error {
  constructor(readonly body: FitReply = {}) {
    super(body.message);
  }
}

/** The body of a reply to a change, unless the change was refused. */
export function accepted<Body extends FitReply>({ data: body }: { data: Body }) {
  if (typeof body !== "object" || body === null) throw new FitRefusal();
  if (saysNo(body.status)) throw new FitRefusal(body);
  return body;
}

/** The same, for a change that counts only when the server says so. */
export function confirmed<Body extends FitReply>(reply: { data: Body }) {
  const body = accepted(reply);
  if (!body.status) throw new FitRefusal(body);
  return body;
}

/** What a load asked for. */
export function dataOf<Data>(reply: { data: FitReply<Data> }) {
  const { status, data } = accepted(reply);
  if (!status || data == null) throw new FitRefusal();
  return data;
}

/** For a change that must not be made twice. When it fails, `isDone` tells whether only its reply was lost. */
export async function singleChange(request: Promise<unknown>, isDone: () => Promise<boolean | undefined>) {
  await request.catch(async (failure: unknown) => {
    if (!(await isDone().catch(() => false))) throw failure;
  });
}

export const hasErrorStatus = (failure: unknown) => isAxiosError(failure) && failure.response !== undefined;

/** The server does not know the session, or no longer. */
export const isUnauthorized = (failure: unknown) => isAxiosError(failure) && failure.response?.status === 401;

/** Nothing when no answer came. */
function answerOf(failure: unknown): FitReply | undefined {
  if (failure instanceof FitRefusal) return failure.body;
  return isAxiosError<FitReply | null>(failure) && failure.response ? (failure.response.data ?? {}) : undefined;
}

export interface FailureTexts {
  /** When the server gave no reason. */
  fallback: string;
  /** When no answer came, if not the fallback. */
  offline?: string;
  /** Prefers the first validation error to the general message. */
  detailed?: boolean;
}

export function apiErrorMessage(failure: unknown, { fallback, offline = fallback, detailed }: FailureTexts) {
  const answer = answerOf(failure);
  if (!answer) return offline;
  return (
    [detailed && answer.first_error, answer.message].find(
      (text): text is string => typeof text === "string" && text !== "",
    ) ?? fallback
  );
}

/** The server's reason, else the failure's own description, else the fallback. */
export const extractErrorMessage = (failure: unknown, fallback: string) =>
  apiErrorMessage(failure, { fallback: (failure instanceof Error && failure.message) || fallback });

export const SOMETHING_WENT_WRONG = "Something went wrong. Please try again.";
