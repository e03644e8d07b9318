import type { AlertOptions } from "@/platform/alerts/types";
import type { BackKeyHandler } from "@/platform/backKey/types";

const initialState = () => ({
  connected: true,
  stored: new Map<string, string>(),
  alerts: new Array<AlertOptions>(),
  exited: false,
});

/** What the stand-ins remember. It is fresh for every test. */
export const mockPhone = initialState();

export const mockListeners = {
  connection: new Set<(state: { isConnected: boolean }) => void>(),
  backKey: new Set<BackKeyHandler>(),
};

export function mockListen<Listener>(listeners: Set<Listener>, listener: Listener) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export const resetPhone = () => void Object.assign(mockPhone, initialState());
