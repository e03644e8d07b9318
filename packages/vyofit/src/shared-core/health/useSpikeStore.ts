/*
 * Keeps the health connection, the credentials it was opened with, and which providers are
 * connected, active and last synced. Everything but the connection itself is written to device
 * storage, so after a restart the providers are known while the connection is null until it is
 * opened again. Adding, removing and switching keep the active provider among the connected ones,
 * or null when none is left.
 */
import { create } from "zustand";
import { createJSONStorage, persist } from "zustand/middleware";

import type { HealthConnection, HealthCredentials, HealthStore } from "@platform/healthData/types";
import { storage } from "@platform/storage";

export type HealthProviderKey = HealthStore | "appleHealth";
export type HealthConnectionParams = HealthCredentials;

interface SpikeState {
  /** The live connection, which is lost with the process. */
  spikeResponse: HealthConnection | null;
  /**
   * Stored with the rest, so it outlives the connection it belongs to.
   */
  spikeConnectionParams: HealthConnectionParams | null;
  /** In the order of connection. */
  connectedProviders: HealthProviderKey[];
  activeProvider: HealthProviderKey | null;
  providerLastSyncedAt: Partial<Record<HealthProviderKey, string>>;
}

interface SpikeActions {
  setSpikeResponse: (connection: HealthConnection, params?: HealthConnectionParams) => void;
  addConnectedProvider: (key: HealthProviderKey) => void;
  removeConnectedProvider: (key: HealthProviderKey) => void;
  /** Does nothing for a provider that is not connected. */
  setActiveProvider: (key: HealthProviderKey) => void;
  markProviderSynced: (key: HealthProviderKey, time?: string) => void;
  clearConnectedProviders: () => void;
  clearSpikeState: () => void;
}

/**
 * Shared by the initial state and by clearing, so both leave the same empty values.
 */
const NO_PROVIDERS = { connectedProviders: [], activeProvider: null, providerLastSyncedAt: {} };
const INITIAL: SpikeState = { spikeResponse: null, spikeConnectionParams: null, ...NO_PROVIDERS };

/**
 * Drops the provider together with its sync time. If it was the active one, the longest connected
 * of the others takes over: removing "healthConnect" from ["healthConnect", "appleHealth"] makes
 * "appleHealth" active, and removing that too gives null.
 */
function withoutProvider(state: SpikeState, key: HealthProviderKey) {
  const connectedProviders = state.connectedProviders.filter((other) => other !== key);
  const { [key]: _dropped, ...providerLastSyncedAt } = state.providerLastSyncedAt;
  const activeProvider = state.activeProvider === key ? (connectedProviders[0] ?? null) : state.activeProvider;
  return { connectedProviders, activeProvider, providerLastSyncedAt };
}

/** Version 0 knew no active provider. */
function migrate(stored: unknown) {
  // Fields the stored state lacks come from INITIAL, and a stored connection is left out because a
  // restored one would not be live.
  const { spikeResponse: _live, ...state }: SpikeState = Object.assign({}, INITIAL, stored);
  return { ...state, activeProvider: state.activeProvider ?? state.connectedProviders[0] ?? null };
}

export const useSpikeStore = create<SpikeState & SpikeActions>()(
  persist(
    (set) => ({
      ...INITIAL,
      // A call without params keeps the earlier ones.
      setSpikeResponse: (spikeResponse, params) =>
        set((state) => ({ spikeResponse, spikeConnectionParams: params ?? state.spikeConnectionParams })),
      // The Set keeps a provider's first position, so adding it again changes nothing in the
      // order. Only the first provider becomes active by itself.
      addConnectedProvider: (key) =>
        set((state) => ({
          connectedProviders: [...new Set([...state.connectedProviders, key])],
          activeProvider: state.activeProvider ?? key,
        })),
      removeConnectedProvider: (key) => set((state) => withoutProvider(state, key)),
      setActiveProvider: (key) =>
        set((state) => (state.connectedProviders.includes(key) ? { activeProvider: key } : state)),
      markProviderSynced: (key, time = new Date().toISOString()) =>
        set((state) => ({ providerLastSyncedAt: { ...state.providerLastSyncedAt, [key]: time } })),
      // Leaves the connection and its credentials in place, unlike clearSpikeState.
      clearConnectedProviders: () => set(NO_PROVIDERS),
      clearSpikeState: () => set(INITIAL),
    }),
    {
      name: "spike-storage",
      version: 1,
      storage: createJSONStorage(() => storage),
      partialize: ({ spikeResponse: _live, ...state }): Omit<SpikeState, "spikeResponse"> => state,
      migrate,
    },
  ),
);
