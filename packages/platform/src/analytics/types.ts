/**
 * Sets out what each analytics client offers, so that one over a native SDK and one that records
 * in the sandbox can stand in for each other. The clients differ in what a caller learns: GA4 and
 * TikTok return promises that can be awaited and can reject, while the others return nothing.
 */
export type EventParams = Record<string, unknown>;

export interface Ga4 {
  setCollectionEnabled(enabled: boolean): Promise<void>;
  logEvent(name: string, params?: EventParams): Promise<void>;
}

export interface WebEngage {
  track(name: string, attributes?: EventParams): void;
  login(userId: string): void;
  logout(): void;
  setAttribute(name: string, value: string | number | boolean): void;
  setFirstName(name: string): void;
  setLastName(name: string): void;
  setGender(gender: string): void;
  sendPushToken(token: string): void;
  receivePush(message: object): void;
}

export interface Meta {
  /** Starts the SDK and its automatic logging of app events. */
  start(appId: string, clientToken: string): void;
  /**
   * Parameters are limited to text and numbers here, unlike `EventParams`.
   */
  logEvent(name: string, params?: Record<string, string | number>, value?: number): void;
  flush(): void;
}

export interface TikTok {
  /** Starts the client with the build's TikTok settings. */
  start(): Promise<void>;
  trackCustomEvent(name: string): Promise<void>;
}

export interface Clarity {
  start(projectId: string): void;
  /**
   * The listener may run as soon as the current code has finished.
   */
  onSessionStart(listener: () => void): void;
  setUserId(id: string): void;
  setScreenName(name: string): void;
  sendEvent(text: string): void;
}
