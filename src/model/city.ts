import type { ServerId } from "./flags";

/** A city that the platform serves. */
export interface CityRecord {
  id: ServerId;
  name: string;
  image?: string;
  call_center_number?: string;
  call_center_number_for_apps?: string;
}
