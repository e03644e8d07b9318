import dayjs from "dayjs";

import {
  type ActivityConfig,
  type HealthConnection,
  type HealthStore,
  MetricType,
  type Provider,
  StatisticsType,
} from "@platform/healthData/types";
import { log } from "@platform/log";

import { watchUser } from "../auth/useAuthStore";
import { type HealthProviderKey, useSpikeStore } from "./useSpikeStore";

/** A wearable as the home replies give it. */
export interface WearableSummary {
  is_connected?: boolean;
  slug?: string;
  device_name?: string;
  last_synced?: string;
}

/** The wearables that the phone itself can read. A brand linked on the web reports by itself. */
const PROVIDER_OF_SLUG = new Map<string | undefined, Provider>([
  ["apple", "apple"],
  ["health-connect", "healthConnect"],
  ["samsung-health-data", "samsungHealthData"],
]);
const STORES: HealthStore[] = ["healthConnect", "samsungHealthData"];
const PAST_DAYS = 3;

/** The three reads of one pull, all for the same providers and days. */
type HealthDataPullRequest = Record<"statistics" | "activities" | "sleep", () => Promise<object>>;

export const StatisticsTypeArray = Object.values(StatisticsType);

export const activityConfig = (includeMetricTypes: readonly MetricType[]): ActivityConfig => ({
  includeMetricTypes,
  activityCategories: ["workout", "mindfulness"],
  includeAdditionalData: ["splits", "laps", "route_points", "sessions"],
});

export const isSyncable = ({ is_connected, slug }: WearableSummary) =>
  Boolean(is_connected) && PROVIDER_OF_SLUG.has(slug);

/** A failure is left to show in the reads that follow. */
export async function enableIntegration(connection: HealthConnection, provider: Provider) {
  try {
    if (provider === "healthConnect") await connection.enableHealthConnectIntegration();
    if (provider === "samsungHealthData") await connection.enableSamsungHealthDataIntegration();
  } catch (failure) {
    log.warn(`[syncHealthStats] Could not enable ${provider}`, failure);
  }
}

/** Reading is what sends the data to the back end, so the entries are dropped. Tells whether any read succeeded. */
export async function syncWithProviders(connection: HealthConnection, providers: Provider[]) {
  const today = dayjs().startOf("day");
  const range = {
    from: today.subtract(PAST_DAYS, "day").toDate(),
    to: today.add(1, "day").toDate(),
    filter: { excludeManual: false, providers },
  };
  const reads: HealthDataPullRequest = {
    statistics: () => connection.getStatistics({ ...range, ofTypes: StatisticsTypeArray, interval: "hour" }),
    activities: () =>
      connection.getActivities({ ...range, config: activityConfig(MetricType.availableForActivitiesRequest) }),
    sleep: () => connection.getSleep({ ...range, config: { includeMetricTypes: MetricType.availableForSleepRequest } }),
  };

  log.debug("[syncHealthStats] Pulling", providers);
  let hasRead = false;
  for (const [kind, read] of Object.entries(reads)) {
    try {
      log.debug(`[syncHealthStats] ${kind}:`, Object.keys(await read()).length);
      hasRead = true;
    } catch (failure) {
      log.warn(`[syncHealthStats] Could not read ${kind}`, failure);
    }
  }
  return hasRead;
}

/** What a sync reads: the wearable's store, or else every connected one. */
export function providersOf(wearable?: WearableSummary | null): Provider[] {
  const named = PROVIDER_OF_SLUG.get(wearable?.slug);
  const { connectedProviders } = useSpikeStore.getState();
  return named ? [named] : STORES.filter((store) => connectedProviders.includes(store));
}

/** Pulls from these stores together. False when nothing could be read. */
export async function syncAllConnectedProvidersToBackend(connection: HealthConnection, providers: Provider[]) {
  for (const provider of providers) await enableIntegration(connection, provider);
  return syncWithProviders(connection, providers);
}

/** The first pull from a store that was just connected or switched to. */
export async function syncProviderStatsToBackend(connection: HealthConnection | null, key: HealthProviderKey) {
  if (!connection) return;
  const isSameUser = watchUser();
  const hasRead = await syncWithProviders(connection, [key === "appleHealth" ? "apple" : key]);
  if (hasRead && isSameUser()) useSpikeStore.getState().markProviderSynced(key);
}
