/*
 * Reports the phone's connection through NetInfo, reduced to a yes or no and a name for the
 * network.
 */
import NetInfo, { type NetInfoState } from "@react-native-community/netinfo";

import type { Reachability } from "./types";

/** An unknown state counts as connected: the request itself will tell. */
const connected = (state: NetInfoState) => state.isConnected !== false;

export const { isConnected, networkName, onConnectionChange }: Reachability = {
  isConnected: async () => connected(await NetInfo.fetch()),
  async networkName() {
    const state = await NetInfo.fetch();
    // Gives the generation, such as "4g", on a mobile network, or "cellular" when it is unknown.
    return (state.type === "cellular" && state.details.cellularGeneration) || state.type;
  },
  onConnectionChange: (listener) => NetInfo.addEventListener((state) => listener(connected(state))),
};
