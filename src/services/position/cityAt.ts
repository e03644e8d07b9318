import { reverseGeocode } from "@platform/geocoder";
import type { Coordinates } from "@platform/position/types";

/** The city at a position; empty when its address names none. Rejects when it has no address at all. */
export async function cityAt(position: Coordinates) {
  const [address] = await reverseGeocode(position);
  if (!address) throw new Error("No address is known at this position");
  return address.address_components.filter(({ types }) => types[0] === "locality").at(-1)?.long_name ?? "";
}
