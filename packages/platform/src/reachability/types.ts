import type { Subscribe } from "../emitter";

export interface Reachability {
  isConnected: () => Promise<boolean>;
  /** The cellular generation on a mobile network, such as "4g"; else the kind of connection. */
  networkName: () => Promise<string>;
  onConnectionChange: Subscribe<boolean>;
}
