/**
 * The shapes in which the server lists providers, dashboard choices and paired devices, with the
 * one test for the active device.
 */
export interface HealthProvider {
  id: number;
  name: string;
  slug: string;
  icon: string;
  connected: boolean;
  coming_soon: boolean;
}

export interface HealthCardOption {
  id: number;
  title: string;
  slug: string;
  /**
   * A number here, whereas metrics use a boolean; `choiceKinds` evens this out.
   */
  is_used: 0 | 1;
}

export interface ActivityMetricOption {
  slug: string;
  title: string;
  icon: string;
  is_used: boolean;
}

export interface PairedWearable {
  id: number | string;
  device_name: string;
  /** "ACTIVE" for the device whose data the module uses. */
  status: string;
  last_synced_at: string | null;
}

export const isActive = ({ status }: PairedWearable) => status === "ACTIVE";
