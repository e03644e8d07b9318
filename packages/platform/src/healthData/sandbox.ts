/*
 * Plays the part of the phone's health stores. Whether a store is installed comes from the device
 * settings, consent comes from an alert, and grants and readings go through `askSandbox`. A store
 * has to be enabled before permission can be requested for it, and reads leave out stores that are
 * not enabled. The set of enabled stores belongs to one connection, so a new connection starts
 * with none.
 */
import { showAlert } from "../alerts";
import { openLink } from "../links";
import { askSandbox } from "../sandbox/askSandbox";
import { deviceSettings } from "../sandbox/device";
import {
  type CreateConnection,
  HEALTH_CONNECT_STORE_PAGE,
  type HealthStore,
  type PermissionRequest,
  type ReadRange,
} from "./types";

const STORE_NAMES = { healthConnect: "Health Connect", samsungHealthData: "Samsung Health" };

const askOwner = (store: HealthStore) =>
  new Promise<boolean>((resolve) =>
    showAlert({
      title: `Allow Heliva to access ${STORE_NAMES[store]}?`,
      message: "Heliva will read your activity, heart rate, sleep and body measurements, also in the background.",
      buttons: [
        { text: "Don't allow", onPress: () => resolve(false) },
        { text: "Allow", onPress: () => resolve(true) },
      ],
      cancelable: true,
      // Leaving the alert without pressing a button counts as a refusal. Without this the promise
      // would stay pending and `request` would never finish.
      onDismiss: () => resolve(false),
    }),
  );

export const createConnectionAPIv3: CreateConnection = async (credentials) => {
  // The credentials go along with each step. `body` is spread last, so a field of the same name in
  // it would win.
  const ask = <Reply = void>(step: string, body?: object) =>
    askSandbox<Reply>(`health-data/${step}`, { ...credentials, ...body });
  await ask("connect");

  const enabled = new Set<string>();

  async function enable(store: HealthStore) {
    // Only "INSTALLED" passes, so a store that needs an update is refused like a missing one.
    if ((await deviceSettings())[store] !== "INSTALLED") throw new Error(`${STORE_NAMES[store]} is not available.`);
    enabled.add(store);
  }

  async function request(store: HealthStore, { statisticTypes }: PermissionRequest) {
    if (!enabled.has(store)) throw new Error(`${STORE_NAMES[store]} has not been enabled.`);
    // A refusal is not an error: the call resolves either way, and the caller has to ask for the
    // granted permissions to learn the answer.
    if (await askOwner(store)) await ask("grant", { store, permissions: statisticTypes });
  }

  // Providers that are not enabled are dropped without an error. With only Health Connect enabled,
  // ["apple", "healthConnect"] is sent as ["healthConnect"], and with nothing enabled the list is
  // empty.
  const read = ({ filter }: ReadRange) =>
    ask<object>("read", { stores: filter.providers.filter((provider) => enabled.has(provider)) });

  return {
    getStatistics: read,
    getActivities: read,
    getSleep: read,
    enableBackgroundDelivery: async () => undefined,

    checkHealthConnectAvailability: async () => (await deviceSettings()).healthConnect,
    openHealthConnectInstallation: () => openLink(HEALTH_CONNECT_STORE_PAGE),
    enableHealthConnectIntegration: () => enable("healthConnect"),
    requestHealthPermissions: (asked) => request("healthConnect", asked),
    getGrantedHealthConnectPermissions: () => ask("granted", { store: "healthConnect" }),
    revokeAllHealthConnectPermissions: () => ask("revoke", { store: "healthConnect" }),

    checkSamsungHealthDataAvailability: async () => ({ status: (await deviceSettings()).samsungHealthData }),
    enableSamsungHealthDataIntegration: () => enable("samsungHealthData"),
    requestPermissionsFromSamsungHealthData: (asked) => request("samsungHealthData", asked),
    getGrantedSamsungHealthDataPermissions: () => ask("granted", { store: "samsungHealthData" }),
  };
};
