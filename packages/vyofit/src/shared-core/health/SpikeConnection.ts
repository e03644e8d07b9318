import { createConnectionAPIv3 } from "@platform/healthData";
import type { HealthConnection } from "@platform/healthData/types";

import type { FitUser } from "../auth/model";
import { watchUser } from "../auth/useAuthStore";
import { type HealthConnectionParams, useSpikeStore } from "./useSpikeStore";

const attempts = new Map<string, Promise<HealthConnection>>();

/** Opens a connection. Callers who ask for the same user's meanwhile share the attempt. */
export function SpikeConnection(params: HealthConnectionParams) {
  const key = `${params.applicationId}:${params.endUserId}`;
  const attempt = attempts.get(key) ?? createConnectionAPIv3(params).finally(() => attempts.delete(key));
  attempts.set(key, attempt);
  return attempt;
}

/** Opens a connection and makes it the live one, unless its user has signed out meanwhile. */
export async function openLiveConnection(params: HealthConnectionParams, { keepExisting = false } = {}) {
  const isSameUser = watchUser();
  const connection = await SpikeConnection(params);
  if (!isSameUser()) throw new Error("The user changed while the connection opened.");

  const { spikeResponse, setSpikeResponse } = useSpikeStore.getState();
  if (keepExisting && spikeResponse) return spikeResponse;
  setSpikeResponse(connection, params);
  return connection;
}

export function connectionParamsOf(user: FitUser | null): HealthConnectionParams | undefined {
  const { spikeApplicationId: applicationId, spikeSignature: signature, spikeEndUserId: endUserId } = user ?? {};
  return applicationId && signature && endUserId ? { applicationId, signature, endUserId } : undefined;
}
