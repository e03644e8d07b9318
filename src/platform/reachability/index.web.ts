/*
 * Reports the browser's own online state, on request and at each change. Being online does not
 * prove that a server can be reached.
 */
import { createEmitter } from "../emitter";
import type { Reachability } from "./types";

const changes = createEmitter<boolean>();

window.addEventListener("online", () => changes.emit(true));
window.addEventListener("offline", () => changes.emit(false));

export const { isConnected, onConnectionChange }: Reachability = {
  isConnected: async () => navigator.onLine,
  onConnectionChange: changes.subscribe,
};
