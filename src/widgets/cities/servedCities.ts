import { getActiveCities } from "@/api/cities";
import type { LabCity } from "@/model/lab";
import { type SelectedLocation, getLocation } from "@/model/location";
import { AppStorageKeys } from "@/state/AppStorageKeys";
import { getDataOrNull, setData } from "@/state/KeyValueStorage";
import { log } from "@platform/log";

/** Asked of the server once, and then kept on the phone. */
export async function loadCities() {
  const stored = await getDataOrNull(AppStorageKeys.CITIES_LIST);
  if (stored?.length) return stored;
  const cities = (await getActiveCities()).data ?? [];
  if (cities.length > 0)
    setData(AppStorageKeys.CITIES_LIST, cities).catch((error) => log.warn("Could not store the cities:", error));
  return cities;
}

export const findCityByName = (cities: readonly LabCity[], name: string) =>
  cities.find((city) => city.name.toLowerCase() === name.toLowerCase());

export const cityNameOf = (location: SelectedLocation) => getLocation(location) || "Lahore";

/** Labs and pharmacies serve whole cities, while a locality is stored under an id of its own. */
export async function cityIdOf(location: SelectedLocation) {
  if (location.type === "city" && location.id) return location.id;
  return findCityByName(await loadCities(), cityNameOf(location))?.id;
}
