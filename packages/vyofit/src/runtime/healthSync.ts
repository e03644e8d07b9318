import { log } from "@platform/log";
import { storage } from "@platform/storage";

import {
  isSyncable,
  providersOf,
  syncAllConnectedProvidersToBackend,
  type WearableSummary,
} from "../shared-core/health/pull";
import { openLiveConnection } from "../shared-core/health/SpikeConnection";
import { useSpikeStore } from "../shared-core/health/useSpikeStore";
import { removeFitData, STORAGE_KEYS } from "../shared-core/storage";

const DEFAULT_INTERVAL_MS = 120_000;

let timer: ReturnType<typeof setInterval> | undefined;
let intervalMs = DEFAULT_INTERVAL_MS;

/** What is known of one user's syncs. Sign-out puts a fresh record here, so that a sync still running changes nothing. */
const noSyncs = (): { lastSyncedAt?: number; running?: Promise<boolean>; hasInvalidWearable: boolean } => ({
  hasInvalidWearable: false,
});
let syncs = noSyncs();

async function liveConnection() {
  const { spikeResponse, spikeConnectionParams } = useSpikeStore.getState();
  if (spikeResponse) return spikeResponse;
  if (!spikeConnectionParams) return log.warn("[VyoFit] _doSync: no Spike params available, skipping");
  try {
    const connection = await openLiveConnection(spikeConnectionParams, { keepExisting: true });
    log.debug("🔄 Spike connection restored");
    return connection;
  } catch (failure) {
    return log.error("[VyoFit] _doSync: failed to restore Spike connection", failure);
  }
}

function skip(...why: unknown[]) {
  log.debug(...why);
  return false;
}

async function sync(own: typeof syncs, wearable?: WearableSummary | null) {
  try {
    const connection = await liveConnection();
    if (!connection || own !== syncs) return false;

    const providers = providersOf(wearable);
    // Nothing was read, so this counts as no sync. The timer, which names no wearable, would otherwise keep the dashboard,
    // which names one, from ever syncing.
    if (providers.length === 0) return true;

    // Stamped before the pull, so that a failing one is not tried again at once.
    own.lastSyncedAt = Date.now();
    storage.setItem(STORAGE_KEYS.HEALTH_LAST_SYNCED_AT, String(own.lastSyncedAt)).catch(log.warn);

    const hasSynced = await syncAllConnectedProvidersToBackend(connection, providers);
    log.debug(hasSynced ? "[VyoFit] syncHealthData: sync complete" : "[VyoFit] syncHealthData: sync failed");
    return hasSynced;
  } catch (failure) {
    log.error("[VyoFit] syncHealthData: sync failed", failure);
    return false;
  }
}

/** One at a time: a second caller is turned away, or shares the outcome of the first when forced. */
async function doSync(wearable?: WearableSummary | null, force = false) {
  const own = syncs;
  if (own.running) return force && own.running;
  if (own.hasInvalidWearable)
    return skip("[VyoFit] _doSync: skipped - invalid wearable/ not connected detected in Dashboard");

  own.running = sync(own, wearable).finally(() => (own.running = undefined));
  return own.running;
}

/** Syncs once per interval, or at once when forced. Tells whether a sync ran to its end. */
export async function syncHealthData(wearable?: WearableSummary | null, force = false) {
  const own = syncs;
  if (wearable) {
    own.hasInvalidWearable = !isSyncable(wearable);
    if (own.hasInvalidWearable)
      return skip("[VyoFit] syncHealthData: skipped - invalid wearable", wearable.slug, wearable.is_connected);
  }

  if (own.lastSyncedAt === undefined) {
    const stored = await storage.getItem(STORAGE_KEYS.HEALTH_LAST_SYNCED_AT);
    if (stored) own.lastSyncedAt ??= Number(stored);
  }
  const remainingMs = (own.lastSyncedAt ?? -Infinity) + intervalMs - Date.now();
  if (!force && remainingMs > 0)
    return skip("[VyoFit] syncHealthData: skipped — interval not elapsed", Math.ceil(remainingMs / 1000));
  return doSync(wearable, force);
}

/** Starts the periodic sync, in place of one that runs. */
export function beginSyncInterval(minutes?: number | string) {
  intervalMs = Number(minutes) > 0 ? Number(minutes) * 60_000 : DEFAULT_INTERVAL_MS;
  clearInterval(timer);
  log.debug("[VyoFit] Starting health sync interval:", intervalMs / 1000);
  timer = setInterval(() => void doSync(), intervalMs);
}

/** Stops the periodic sync, and leaves nothing of this user's syncs to the next. */
export function endSyncing() {
  clearInterval(timer);
  log.debug("[VyoFit] Health sync interval stopped");
  syncs = noSyncs();
  useSpikeStore.getState().clearSpikeState();
  removeFitData(STORAGE_KEYS.HEALTH_LAST_SYNCED_AT).catch(() => undefined);
}
