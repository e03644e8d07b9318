import { useEffect, useRef, useState } from "react";

import { useNow } from "@foundation/hooks/useNow";
import { useAction } from "@foundation/loading/useAction";
import { useLoad } from "@foundation/loading/useLoad";
import { pause } from "@foundation/timing/pause";
import { storage } from "@platform/storage";

import { type WearableSummary, isSyncable } from "../../shared-core/health/pull";
import { STORAGE_KEYS } from "../../shared-core/storage";
import { vyoFit } from "../../vyoFit";
import { formatSyncedLabel, parseSyncedAt } from "./syncedLabel";

const CLOCK_TICK_MS = 60_000;
/** The server needs a moment to take in what a sync has delivered. */
const SETTLE_MS = 2000;

const readStoredSyncTime = async () => Number(await storage.getItem(STORAGE_KEYS.HEALTH_LAST_SYNCED_AT)) || null;

interface Options {
  wearable: WearableSummary | undefined;
  refetch: (silent?: boolean) => Promise<WearableSummary | null | undefined>;
}

export function useManualSync({ wearable, refetch }: Options) {
  const now = useNow(CLOCK_TICK_MS);
  const [hasFailed, setHasFailed] = useState(false);
  const isShown = useRef(true);
  const phoneSyncedAt = useLoad(readStoredSyncTime, []);

  useEffect(() => {
    isShown.current = true;
    return () => void (isShown.current = false);
  }, []);

  async function syncAndReload() {
    const hasSynced = await vyoFit.syncHealthData(wearable, true);
    if (isShown.current) await refetch();
    await pause(SETTLE_MS);
    if (isShown.current) await refetch(true);
    // A brand that is linked through the web delivers to the server by itself.
    const hasFailed = !hasSynced && wearable !== undefined && isSyncable(wearable);
    return { hasFailed, syncedAt: (await readStoredSyncTime()) ?? Date.now() };
  }

  const { run: sync, busy: isSyncing } = useAction(syncAndReload, {
    onSuccess(outcome) {
      setHasFailed(outcome.hasFailed);
      phoneSyncedAt.update(() => outcome.syncedAt);
    },
    onError: () => setHasFailed(true),
  });

  function syncedLabel() {
    if (isSyncing) return "Syncing…";
    if (hasFailed) return "Sync failed";
    return formatSyncedLabel(parseSyncedAt(wearable?.last_synced) ?? phoneSyncedAt.data ?? null, now);
  }

  return { sync, isSyncing, syncedLabel: syncedLabel() };
}
