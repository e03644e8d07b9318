import { fetchAddresses } from "@/api/geocoding";
import { currentUser } from "@/state/store";

/** The street address of a position, or null when none can be had. Never rejects. */
export async function decodeAddress(latitude: number, longitude: number) {
  const [place] = await fetchAddresses(latitude, longitude, currentUser().token).catch(() => []);
  return place?.formatted_address ?? null;
}
