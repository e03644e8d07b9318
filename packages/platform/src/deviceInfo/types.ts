export interface DeviceInfo {
  /** As the store shows it, such as "1.0.0". */
  appVersion: string;
  buildNumber: string;
  packageName: string;
  /** The Android release, such as "14". */
  osVersion: string;
  apiLevel: number;
  brand: string;
  model: string;
  getDeviceName(): Promise<string>;
  /** Stays the same for this app on this device. */
  getUniqueId(): string;
}
