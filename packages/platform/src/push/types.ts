import type { Subscribe } from "../emitter";

export interface PushMessage {
  messageId?: string;
  data?: Record<string, string>;
  /** Present when the server sent something for the system to show. */
  notification?: { title?: string; body?: string; sound?: string };
}

export interface Push {
  /** Gives whether messages may be shown. */
  requestPermission(): Promise<boolean>;
  getToken(): Promise<string>;
  /** The message whose tap launched the app. */
  getLaunchMessage(): Promise<PushMessage | null>;
  /** Messages that arrive while the app is in the foreground. */
  onMessage: Subscribe<PushMessage>;
  /** Messages tapped while the app is in the background. */
  onOpened: Subscribe<PushMessage>;
  setBackgroundHandler(handler: (message: PushMessage) => Promise<void>): void;
}
