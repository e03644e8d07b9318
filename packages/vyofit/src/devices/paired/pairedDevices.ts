import type { HealthStore } from "@platform/healthData/types";
import { log } from "@platform/log";

import { watchUser } from "../../shared-core/auth/useAuthStore";
import { enableIntegration, syncProviderStatsToBackend } from "../../shared-core/health/pull";
import { openLiveConnection } from "../../shared-core/health/SpikeConnection";
import { useSpikeStore } from "../../shared-core/health/useSpikeStore";
import { isActive, type PairedWearable } from "../model";
import { activateWearable, deleteWearable, getWearables, toastError } from "../requests";

const STORE_OF_NAME = new Map<string | undefined, HealthStore>([
  ["Health Connect", "healthConnect"],
  ["Samsung Health Data", "samsungHealthData"],
]);

/** The phone's health store that a device stands for, if any. */
export const storeOf = (device: PairedWearable | undefined) => STORE_OF_NAME.get(device?.device_name);

/** The server decides which device is active, and the periodic sync follows it. */
function alignSyncWith(devices: PairedWearable[]) {
  const { addConnectedProvider, setActiveProvider, clearConnectedProviders } = useSpikeStore.getState();
  const store = storeOf(devices.find(isActive));
  if (!store) return clearConnectedProviders();
  addConnectedProvider(store);
  setActiveProvider(store);
}

export async function loadDevices() {
  const isSameUser = watchUser();
  const devices = await getWearables();
  if (isSameUser()) alignSyncWith(devices);
  return [...devices.filter(isActive), ...devices.filter((device) => !isActive(device))];
}

/** The change before it stands, even if the list cannot be read again. */
const reloadDevices = () => loadDevices().catch(toastError("Failed to load devices"));

export async function switchDevice(device: PairedWearable) {
  const connection = useSpikeStore.getState().spikeResponse;
  const store = storeOf(device);
  await activateWearable(device);

  if (store && connection) await enableIntegration(connection, store);
  const devices = await reloadDevices();
  if (store) void syncProviderStatsToBackend(connection, store);
  return devices;
}

/** A connection keeps reading a store that it once enabled, so a new one takes its place. */
async function releaseStore(store: HealthStore) {
  const { spikeResponse, spikeConnectionParams, removeConnectedProvider } = useSpikeStore.getState();
  removeConnectedProvider(store);
  await Promise.all([
    store === "healthConnect" && spikeResponse?.revokeAllHealthConnectPermissions().catch(log.warn),
    spikeConnectionParams && openLiveConnection(spikeConnectionParams).catch(log.warn),
  ]);
}

export async function removeDevice(device: PairedWearable) {
  const isSameUser = watchUser();
  const store = storeOf(device);
  await deleteWearable(device);

  if (store && isSameUser()) await releaseStore(store);
  return reloadDevices();
}
