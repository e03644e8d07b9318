import { fetchAddresses, findPlaces } from "@/api/geocoding";
import { currentUser } from "@/state/store";

/** A failed search finds nothing. */
export async function getPlaces(query: string) {
  const reply = await findPlaces(query, currentUser().token).catch(() => undefined);
  return reply?.data?.results ?? [];
}

/** The name of the city at a position, when one can be had. Never rejects. */
export async function getCityWithGoogle(latitude: number, longitude: number) {
  const reply = await fetchAddresses(latitude, longitude, currentUser().token).catch(() => undefined);
  const parts = reply?.status ? reply.data?.results?.[0]?.address_components : undefined;
  return parts?.find(({ types }) => types.includes("locality"))?.long_name;
}
