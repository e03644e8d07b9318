import { reverseGeocode } from "@platform/geocoder";
import type { Coordinates } from "@platform/position/types";

/** The city of the first address; empty when it names none. Throws when there is no address at all. */
function getCityFromGeoEncoding([address]: Awaited<ReturnType<typeof reverseGeocode>>) {
  if (!address) throw new Error("No address is known at this position");
  return address.address_components.filter(({ types }) => types[0] === "locality").at(-1)?.long_name ?? "";
}

export const cityAt = async (position: Coordinates) => getCityFromGeoEncoding(await reverseGeocode(position));
