/*
 * Runs a sync on the user's request and tells its state and the time of the last one. A run pushes
 * the phone's health data, reloads the summary, waits, and reloads once more silently, since the
 * first reload may come before the server has taken the data in. The outcome then sets the status,
 * from which the label follows.
 */
import { useEffect, useRef, useState } from "react";

import { useAction } from "@foundation/loading/useAction";
import { useLoad } from "@foundation/loading/useLoad";
import { pause } from "@foundation/timing/pause";
import { useNow } from "@foundation/timing/useNow";
import { storage } from "@platform/storage";

import { type WearableSummary, isSyncable } from "../../shared-core/health/pull";
import { STORAGE_KEYS } from "../../shared-core/storage";
import { vyoFit } from "../../vyoFit";
import { formatSyncedLabel, parseSyncedAt } from "./syncedLabel";

/** The server needs a moment to take in what a sync has delivered. */
const SETTLE_MS = 2000;

/**
 * A missing entry becomes 0 and an unreadable one NaN; both end as null, meaning no known time.
 */
const readStoredSyncTime = async () => Number(await storage.getItem(STORAGE_KEYS.HEALTH_LAST_SYNCED_AT)) || null;

export type SyncStatus = "idle" | "syncing" | "error";

interface Options {
  wearable: WearableSummary | undefined;
  refetch: (silent?: boolean) => Promise<WearableSummary | null | undefined>;
}

export function useManualSync({ wearable, refetch }: Options) {
  const now = useNow();
  const [lastStatus, setLastStatus] = useState<SyncStatus>("idle");
  // A ref and not state, because the running sync must see the current value after each wait and
  // not the one from its own render.
  const isShown = useRef(true);
  const phoneSyncedAt = useLoad(readStoredSyncTime, []);

  useEffect(() => {
    // Set again on mount, as React's Strict Mode runs the cleanup and then the effect once more in
    // development.
    isShown.current = true;
    return () => void (isShown.current = false);
  }, []);

  async function syncAndReload() {
    const hasSynced = await vyoFit.syncHealthData(wearable, true);
    // Once the component is gone the reloads are skipped, but the sync that was begun still runs
    // to its end.
    const first = isShown.current && (await refetch());
    await pause(SETTLE_MS);
    const second = isShown.current && (await refetch(true));
    // A brand that is linked through the web delivers to the server by itself, so reloading is all there is to fail.
    const hasWorked = wearable && isSyncable(wearable) ? hasSynced : Boolean(second || first);
    return {
      hasFailed: Boolean(wearable?.is_connected) && !hasWorked,
      syncedAt: (await readStoredSyncTime()) ?? Date.now(),
    };
  }

  const { run: sync, busy } = useAction(syncAndReload, {
    onSuccess({ hasFailed, syncedAt }) {
      setLastStatus(hasFailed ? "error" : "idle");
      // A failed run leaves the earlier time in place.
      if (!hasFailed) phoneSyncedAt.update(() => syncedAt);
    },
    onError: () => setLastStatus("error"),
  });
  // While a run is going its state hides the last outcome, so an old error disappears as soon as
  // the user tries again.
  const status: SyncStatus = busy ? "syncing" : lastStatus;

  function syncedLabel() {
    if (status === "syncing") return "Syncing…";
    if (status === "error") return "Sync failed";
    // The server's time comes first; the phone's own record fills in when the server gives none
    // that can be read.
    return formatSyncedLabel(parseSyncedAt(wearable?.last_synced) ?? phoneSyncedAt.data ?? null, now);
  }

  return { sync, status, syncedLabel: syncedLabel() };
}
