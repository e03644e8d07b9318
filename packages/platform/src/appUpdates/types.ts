/** Once downloaded, an update installs itself. */
export type UpdateStatus = "downloading" | "downloaded" | "failed" | "cancelled";

export interface AppUpdates {
  isUpdateAvailable: () => Promise<boolean>;
  /** An immediate update blocks the app; a flexible one downloads behind it. */
  startUpdate: (kind: "immediate" | "flexible", onStatus: (status: UpdateStatus) => void) => Promise<void>;
}
