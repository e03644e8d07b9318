import { DeviceEventEmitter } from "react-native";

/** A user action, or a screen view when it has no `actionName`. */
export interface FitAnalyticsEvent {
  actionName?: string;
  entityType?: string;
  screenName?: string;
  category?: string;
  data?: Record<string, string | number | undefined>;
}

/** What the module asks of its host, by event name on the app-wide bus. */
interface HostHandlers {
  LOG_GA4_AND_WEBENGAGE_EVENTS_FIT_SDK?: (event: FitAnalyticsEvent) => void;
  /** The user asks to be signed in. */
  login?: () => void;
  /** The module is in view and nobody is signed in to it, or no longer, though perhaps to the host. */
  OPENED_SIGNED_OUT?: () => void;
}

/** Returns the function that removes the handlers again. */
export function subscribeToSDKEvents(handlers: HostHandlers) {
  const subscriptions = Object.entries(handlers).map(([name, handler]) =>
    DeviceEventEmitter.addListener(name, handler),
  );
  return () => subscriptions.forEach((subscription) => subscription.remove());
}

interface FitHostAction {
  name: string;
  payload?: unknown;
  /** Runs instead when the host does not listen for `name`. */
  fallback?: () => void;
}

export function triggerAction({ name, payload, fallback }: FitHostAction) {
  if (DeviceEventEmitter.listenerCount(name) > 0) DeviceEventEmitter.emit(name, payload);
  else fallback?.();
}
