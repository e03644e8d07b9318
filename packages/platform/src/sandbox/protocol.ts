import type { Availability } from "../healthData/types";
import type { Permission, PermissionStatus } from "../permissions/types";
import type { Coordinates } from "../position/types";
import type { PushMessage } from "../push/types";

/** How the simulated phone is set up. It outlives a restart of the app. */
export interface DeviceSettings {
  offline: boolean;
  /** A permission without an answer is asked for with a prompt. */
  permissions: Partial<Record<Permission, PermissionStatus>>;
  locationEnabled: boolean;
  /** With none, the phone gets no fix. */
  position: Coordinates | null;
  /** The SIM's number, offered by the phone-number hint. */
  smsHint: string | null;
  smsRetriever: boolean;
  /** The Android packages of the apps that pictures can be shared to. */
  installedApps: string[];
  remoteConfig: Record<string, string>;
  /** How an update from the store goes, when there is one. */
  update: "none" | "downloaded" | "failed";
  healthConnect: Availability;
  samsungHealthData: Availability;
}

export const DEFAULT_DEVICE_SETTINGS: DeviceSettings = {
  offline: false,
  permissions: { notifications: "granted" },
  locationEnabled: true,
  position: { latitude: 31.5204, longitude: 74.3587 },
  smsHint: null,
  smsRetriever: false,
  installedApps: ["com.whatsapp", "com.facebook.katana"],
  remoteConfig: { show_update_banner: "false", force_update: '{"value":false,"heading":"","text":""}' },
  update: "none",
  healthConnect: "INSTALLED",
  samsungHealthData: "INSTALLED",
};

/**
 * Where the app is when something arrives. "opened" is a push tapped while the app is in the background;
 * "quit" restarts the app, which then finds what launched it.
 */
export const APP_STATES = ["foreground", "background", "opened", "quit"] as const;
export type AppState = (typeof APP_STATES)[number];

/** Something that happens to the phone. Exactly one of the fields beside `state` and `params` is set. */
export interface DeviceEvent {
  push?: PushMessage;
  link?: string;
  dynamicLink?: string;
  state?: AppState;
  route?: string;
  params?: object;
  back?: true;
  sms?: { to: string; code: string };
  inAppMessage?: { title: string; body?: string };
}

export interface DeviceUpdate {
  /** Sent back with the next poll, which confirms that everything up to it was handled. */
  cursor: number;
  settings: DeviceSettings;
  events: DeviceEvent[];
}

export type AnalyticsChannel = "ga4" | "webengage" | "meta" | "tiktok" | "clarity";

/** What the app asked of the phone, oldest first. */
export type DeviceRecord = {
  analytics: { channel: AnalyticsChannel; name: string; params?: Record<string, unknown> }[];
  opened: string[];
  shared: { message?: string; file?: string; mime?: string; subject?: string; app?: string }[];
  notifications: { id: string; channelId: string; title?: string; body?: string; data?: object }[];
  copied: string[];
  /** Route commands that named no route. */
  unknownRoutes: string[];
  downloads: { url: string; name: string }[];
  crashes: { message: string; userId?: string }[];
};

/** A request with this header gets a redirect's target in the same header, instead of being redirected. */
export const REDIRECT_HEADER = "x-sandbox-redirect";
