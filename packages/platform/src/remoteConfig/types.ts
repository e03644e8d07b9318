export interface RemoteValues {
  /** False when the key is absent. */
  getBoolean(key: string): boolean;
  /** Empty when the key is absent. */
  getString(key: string): string;
}

/** Fetches and activates the remote values, unless the last fetch is younger than the interval. */
export type FetchRemoteConfig = (minimumIntervalMs: number) => Promise<RemoteValues>;
