import type { CityRecord } from "@/model/city";
import type { SelectedLocation } from "@/model/location";
import type { LocationHit } from "@/model/search";
import { CITY, LOCALITY } from "@/services/constants";

const TOP_CITY_NAMES = [
  "Lahore",
  "Karachi",
  "Islamabad",
  "Rawalpindi",
  "Multan",
  "Faisalabad",
  "Peshawar",
  "Gujranwala",
  "Bahawalpur",
];

/** In the server's order. */
export const topCitiesAmong = (cities: CityRecord[]): SelectedLocation[] =>
  cities.filter(({ name }) => TOP_CITY_NAMES.includes(name)).map((city) => ({ ...city, type: CITY }));

/** Every reader takes a location's `name` for its city, so a locality goes by the city it lies in. */
export const placeOf = (hit: LocationHit): SelectedLocation => ({
  ...hit,
  name: (hit.type === LOCALITY ? hit.city_name : hit.name || hit.city_name) || hit.display_name || "",
});

export const labelOf = (place: SelectedLocation) => (place.type === LOCALITY && place.locality_name) || place.name;

export const isChosen = (place: SelectedLocation, chosen: SelectedLocation) =>
  place.name === chosen.name && labelOf(place) === labelOf(chosen);
