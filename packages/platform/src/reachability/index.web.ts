/*
 * Combines the browser's own online state with the sandbox's offline switch, and tells subscribers
 * only when the combined answer changes.
 */
import { createEmitter } from "../emitter";
import { deviceSettings, onDeviceSettings } from "../sandbox/device";
import type { Reachability } from "./types";

const changes = createEmitter<boolean>();

export const { isConnected, networkName, onConnectionChange }: Reachability = {
  isConnected: async () => navigator.onLine && !(await deviceSettings()).offline,
  networkName: async () => ((await isConnected()) ? "wifi" : "none"),
  onConnectionChange: changes.subscribe,
};

/**
 * Starts as true, so a page that begins offline announces that at the first event.
 */
let wasConnected = true;

async function announceChange() {
  const connected = await isConnected();
  if (connected !== wasConnected) changes.emit(connected);
  wasConnected = connected;
}

window.addEventListener("online", announceChange);
window.addEventListener("offline", announceChange);
onDeviceSettings(announceChange);
