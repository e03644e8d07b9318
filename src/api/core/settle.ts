import type { ApiResponseEnvelope, LegacyEnvelope, Reply } from "@/model/envelope";
import { saysNo } from "@foundation/replies/saysNo";

import { Refusal } from "./failures";

/** Gives the body when it is a record or a list. */
export async function presentBody<Body>(request: Promise<Body>) {
  const body = await request;
  if (!body || typeof body !== "object") throw new Refusal(body);
  return body;
}

/** Gives the body when its `status` is true. */
export async function needsStatus<Body extends Reply>(request: Promise<Body | null>, fallbackMessage?: string) {
  const body = await request;
  if (!body?.status || saysNo(body.status)) throw new Refusal(body, body?.message || fallbackMessage);
  return body;
}

/** Gives the body's `data` when its `status` is true and it has any. */
export async function dataOf<Data>(request: Promise<ApiResponseEnvelope<Data>>) {
  const { data } = await needsStatus(request);
  if (data == null) throw new Refusal(undefined);
  return data;
}

/** Gives the body unless it is empty or refuses by its `status`; for replies that carry no `status` on success. */
export async function unlessRefused<Body extends { status?: unknown; message?: string }>(request: Promise<Body>) {
  const body = await presentBody(request);
  if (saysNo(body.status)) throw new Refusal(body, body.message);
  return body;
}

/** Gives the body's `response` when its `status` is true. */
export const legacyResponse = async <Payload>(request: Promise<LegacyEnvelope<Payload>>) =>
  (await needsStatus(request)).response;
