import type { Subscribe } from "../emitter";

export type Importance = "low" | "default" | "high";
export type NotificationData = Record<string, string | number | object>;

export interface NotificationChannel {
  id: string;
  name: string;
  description?: string;
  /** High unless given. */
  importance?: Importance;
  /** "default", or a ringtone's address. */
  sound?: string;
  vibration?: boolean;
  vibrationPattern?: number[];
  lights?: boolean;
  bypassDnd?: boolean;
}

export interface PressAction {
  /** "default" opens the app. */
  id: string;
  /** The class name of the activity to open. */
  launchActivity?: string;
  launchFlags?: ("singleTop" | "newTask" | "clearTop")[];
}

export type ForegroundServiceType = "camera" | "microphone" | "dataSync";

/** The title, the body and the actions' titles may hold simple HTML. */
export interface LocalNotification {
  /** Replaces the notification on show that has the same id. */
  id?: string;
  channelId: string;
  title?: string;
  body?: string;
  data?: NotificationData;
  category?: "call" | "message" | "recommendation";
  importance?: Importance;
  /** Shown as a round icon, and large when the notification is expanded. */
  picture?: string;
  pressAction?: PressAction;
  fullScreenAction?: PressAction;
  actions?: { title: string; pressAction: PressAction }[];
  sound?: string;
  loopSound?: boolean;
  vibrationPattern?: number[];
  lightUpScreen?: boolean;
  /** Cannot be swiped away. */
  ongoing?: boolean;
  /** Whether a tap removes it, as it does by default. */
  autoCancel?: boolean;
  timeoutAfter?: number;
  asForegroundService?: boolean;
  /** What the service goes on doing. Android refuses the camera and the microphone without their permissions. */
  foregroundServiceTypes?: ForegroundServiceType[];
  largeIcon?: string;
  color?: string;
  /** Paints the whole notification of a foreground service in `color`. */
  colorized?: boolean;
  timestamp?: number;
  showTimestamp?: boolean;
  /** Counts up from `timestamp`. */
  showChronometer?: boolean;
}

export interface ShownNotification {
  id?: string;
  title?: string;
  body?: string;
  data?: NotificationData;
}

export interface NotificationEvent {
  type: "delivered" | "press" | "action" | "dismissed";
  notification: ShownNotification;
  /** The id of the press action, for "press" and "action". */
  actionId?: string;
  /** The time-out that it was shown with. */
  timeoutAfter?: number;
  /** Shows the same notification once more. */
  showAgain(): Promise<unknown>;
}

/** The permission to notify is "notifications" of the permissions facility. */
export interface Notifications {
  /** Creates or updates the channel, and gives its id. */
  createChannel(channel: NotificationChannel): Promise<string>;
  /** Gives the notification's id. */
  display(notification: LocalNotification): Promise<string>;
  cancel(id: string): Promise<void>;
  cancelAll(): Promise<void>;
  getDisplayed(): Promise<ShownNotification[]>;
  getRingtones(): Promise<{ title: string; url: string }[]>;
  onForegroundEvent: Subscribe<NotificationEvent>;
  setBackgroundHandler(handler: (event: NotificationEvent) => Promise<void>): void;
  /** The runner starts with each notification shown as a foreground service, which lasts until it is stopped. */
  registerForegroundService(runner: (notification: ShownNotification) => Promise<void>): void;
  /** Lets the running service go on with more than it was started for. Only an app in front may ask for this. */
  extendForegroundService(types: ForegroundServiceType[]): Promise<void>;
  stopForegroundService(): Promise<void>;
}
