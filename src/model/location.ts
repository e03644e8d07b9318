import type { ServerPhone } from "./flags";

/** The city or locality that the user searches in. */
export type SelectedLocation = {
  id?: number | string;
  name: string;
  /** "city" or "locality". */
  type: string;
  locality_name?: string;
  /** The city that a locality lies in. */
  city_name?: string;
};

export type CallCenterCity = {
  name: string;
  call_center_number: ServerPhone;
  is_lab_available?: boolean | number | string;
};

export type CallCenterNumbers = { cities?: CallCenterCity[] };

/** The name of the city that a location is, or lies in. */
export const getLocation = (place: SelectedLocation | null | undefined) =>
  (place?.type === "city" ? place.name : place?.city_name) ?? "";

/** Some replies write a city in small letters. */
export const isSameCity = (one: SelectedLocation, other: SelectedLocation) =>
  getLocation(one).toLowerCase() === getLocation(other).toLowerCase();

/** A result of the back end's geocoding and place search. */
export interface Place {
  formatted_address?: string;
  geometry?: { location: { lat: number; lng: number } };
  address_components?: { long_name: string; types: string[] }[];
}
