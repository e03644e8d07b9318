import type { Coordinates } from "../position/types";

export interface GeocodedAddress {
  formatted_address: string;
  address_components: { long_name: string; short_name: string; types: string[] }[];
}

/** The addresses at a position, in English, the most exact first. */
export type ReverseGeocode = (position: Coordinates) => Promise<GeocodedAddress[]>;
