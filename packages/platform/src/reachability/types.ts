import type { Subscribe } from "../emitter";

export interface Reachability {
  isConnected: () => Promise<boolean>;
  onConnectionChange: Subscribe<boolean>;
}
