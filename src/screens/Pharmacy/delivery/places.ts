import { fetchAddresses, findPlaces } from "@/api/geocoding";
import { currentUser } from "@/state/store";

/** A failed search finds nothing. */
export const getPlaces = (query: string) => findPlaces(query, currentUser().token).catch(() => []);

/** The name of the city at a position, when one can be had. Never rejects. */
export async function getCityWithGoogle(latitude: number, longitude: number) {
  const [place] = await fetchAddresses(latitude, longitude, currentUser().token).catch(() => []);
  return place?.address_components?.find(({ types }) => types.includes("locality"))?.long_name;
}
