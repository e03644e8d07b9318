/*
 * Looks up the addresses at a position with Google's geocoding service, giving up after 30
 * seconds.
 */
import axios from "axios";

import { settings } from "../settings";
import type { GeocodedAddress, ReverseGeocode } from "./types";

const ENDPOINT = "https://maps.googleapis.com/maps/api/geocode/json";

export const reverseGeocode: ReverseGeocode = async ({ latitude, longitude }) => {
  const { data } = await axios.get<{ status: string; results: GeocodedAddress[] }>(ENDPOINT, {
    params: { latlng: `${latitude},${longitude}`, language: "en", key: settings.GEOCODER_API_KEY },
    timeout: 30_000,
  });
  // The service states failures in the body's status. A place without addresses is no failure and
  // gives an empty list.
  if (data.status !== "OK" && data.status !== "ZERO_RESULTS") throw new Error(`Geocoding failed: ${data.status}`);
  return data.results;
};
