/*
 * Connects one of the phone's own health stores and reports how that ended. Both exported flows
 * run through `connect`, which asks for permission in the store's own way, turns on background
 * delivery, starts a first sync and records the store as connected. The order matters: nothing is
 * synced or recorded before something is granted and the user is found to be the same.
 */
import { pause } from "@foundation/timing/pause";
import { type DataKinds, type HealthConnection, type HealthStore, MetricType } from "@platform/healthData/types";
import { log } from "@platform/log";

import { watchUser } from "../../shared-core/auth/useAuthStore";
import { activityConfig, StatisticsTypeArray, syncProviderStatsToBackend } from "../../shared-core/health/pull";
import { useSpikeStore } from "../../shared-core/health/useSpikeStore";
import { showErrorToast } from "../../shared-core/toasts/toastManager";
import { markConnectDeviceAsSeen } from "../markConnectDeviceAsSeen";

/** A failed flow has shown its toast; a stopped one was ended by the user or sent them elsewhere. */
export type FlowOutcome = "connected" | "stopped" | "failed";

const AFTER_REVOKING_MS = 3000;
const SECOND_LOOK_MS = 2000;

const metricTypesArray = MetricType.all;
const MEASURES = { statisticTypes: StatisticsTypeArray, metricTypes: metricTypesArray };
const SESSIONS = {
  activityConfigs: [activityConfig(metricTypesArray)],
  sleepConfigs: [{ includeMetricTypes: metricTypesArray }],
};

interface StoreFlow {
  key: HealthStore;
  name: string;
  /** Tells whether the user granted anything. */
  askPermission: (connection: HealthConnection) => Promise<boolean>;
  /**
   * What the store may deliver in the background. Health Connect leaves out the metric types that
   * Samsung Health includes.
   */
  inBackground: DataKinds;
}

async function connect({ key, name, askPermission, inBackground }: StoreFlow): Promise<FlowOutcome> {
  // Taken before the first wait, so that a change of user while the prompts are open is noticed
  // below.
  const isSameUser = watchUser();
  const connection = useSpikeStore.getState().spikeResponse;
  if (!connection) {
    showErrorToast(`${name} is not available right now.`);
    return "failed";
  }

  try {
    // Ends without a toast: nothing was granted, or the user was sent to install the store.
    if (!(await askPermission(connection))) return "stopped";
    await markConnectDeviceAsSeen();
    // Background delivery is optional. Its failure is caught here, or it would reach the outer
    // catch and fail the whole connection.
    await connection
      .enableBackgroundDelivery(inBackground)
      .catch((failure: unknown) => log.warn(`No background delivery from ${name}:`, failure));
    if (!isSameUser()) return "stopped";

    // Not awaited, so the outcome does not wait for the first sync to finish.
    void syncProviderStatsToBackend(connection, key);
    useSpikeStore.getState().addConnectedProvider(key);
    return "connected";
  } catch (failure) {
    log.warn(`Connecting ${name} failed:`, failure);
    showErrorToast(`Failed to connect ${name}`);
    return "failed";
  }
}

async function askHealthConnect(connection: HealthConnection) {
  // Any other answer, such as "UPDATE_REQUIRED", opens the installation and ends this attempt. The
  // user has to select the store again afterwards.
  if ((await connection.checkHealthConnectAvailability()) !== "INSTALLED") {
    await connection.openHealthConnectInstallation();
    return false;
  }
  await connection.enableHealthConnectIntegration();
  // The permission screen shows only for what is not granted yet, and the store takes a while to forget.
  await connection.revokeAllHealthConnectPermissions();
  await pause(AFTER_REVOKING_MS);
  await connection.requestHealthPermissions({ ...MEASURES, includeBackgroundDelivery: true });

  // An empty first answer is not final: the grants are read once more after 2000 ms. A user who
  // grants nothing therefore waits at least 5 seconds in all, 3 after revoking and 2 here.
  const isGranted = async () => (await connection.getGrantedHealthConnectPermissions()).length > 0;
  return (await isGranted()) || pause(SECOND_LOOK_MS).then(isGranted);
}

async function askSamsungHealth(connection: HealthConnection) {
  await connection.checkSamsungHealthDataAvailability();
  await connection.enableSamsungHealthDataIntegration();
  await connection.requestPermissionsFromSamsungHealthData({
    ...MEASURES,
    ...SESSIONS,
    includeEnhancedPermissions: true,
    includeBackgroundDelivery: true,
  });
  // One granted permission is enough to count as connected.
  return (await connection.getGrantedSamsungHealthDataPermissions()).length > 0;
}

export const healthConnect = () =>
  connect({
    key: "healthConnect",
    name: "Health Connect",
    askPermission: askHealthConnect,
    inBackground: { statisticTypes: StatisticsTypeArray, ...SESSIONS },
  });

export const samsungHealthData = () =>
  connect({
    key: "samsungHealthData",
    name: "Samsung Health Data",
    askPermission: askSamsungHealth,
    inBackground: { ...MEASURES, ...SESSIONS },
  });
