/*
 * Reopens the health-data connection when the user changes or the connection store has been read
 * from the device, unless one is already open.
 */
import { useEffect } from "react";

import { log } from "@platform/log";

import { useAuthStore } from "../shared-core/auth/useAuthStore";
import { connectionParamsOf, openLiveConnection } from "../shared-core/health/SpikeConnection";
import { useSpikeStore } from "../shared-core/health/useSpikeStore";
import { useOnStoreHydration } from "../shared-core/hydration";

async function restoreConnection() {
  const { user } = useAuthStore.getState();
  const { spikeResponse, spikeConnectionParams } = useSpikeStore.getState();
  if (spikeResponse) return;

  // The user's own details come first; the stored parameters serve when there are none.
  const params = connectionParamsOf(user) ?? spikeConnectionParams;
  if (!params) {
    if (user) log.error("[useSpikeConnectionRestore] User missing spike connection details");
    return;
  }
  try {
    // The effect and the hydration callback can both pass the check above before either has a
    // connection, hence `keepExisting`.
    await openLiveConnection(params, { keepExisting: true });
  } catch (failure) {
    log.error("[useSpikeConnectionRestore] Spike connection error:", failure);
  }
}

/** Opens the health-data connection again, which no restart survives. */
export function useSpikeConnectionRestore() {
  const user = useAuthStore((state) => state.user);

  useEffect(() => {
    if (user) void restoreConnection();
  }, [user]);
  useOnStoreHydration(useSpikeStore, restoreConnection);
}
