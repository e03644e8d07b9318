import { DOMAIN } from "@/api/core/bases";
import type { SelectedLocation } from "@/model/location";
import { DISEASE, LOCALITY, PAKISTAN_SLUG, SERVICE, SPECIALITY } from "@/services/constants";

import type { DoctorListingParams, ListingItem } from "../params";

/** The item's id under the parameter of its type. */
export function itemParams(item: ListingItem | undefined) {
  const type = item?.type.toLowerCase() ?? "";
  const idIf = (...types: string[]) => (types.includes(type) && item?.id) || "";
  return { specialization: idIf(SPECIALITY, "speciality"), service: idIf(SERVICE), disease: idIf(DISEASE) };
}

export const getLocality = (place: SelectedLocation | undefined) =>
  (place?.type === LOCALITY && place.locality_name) || "";

export const placeParams = (place: SelectedLocation | undefined) => ({
  city: place?.name || place?.locality_name || "",
  locality: getLocality(place),
});

/** The path of the link that opened the listing, such as ["pakistan", "lahore", "dentist"]. */
export function linkWords({ firstParam, secondParam, thirdParam, forthParam }: DoctorListingParams) {
  if (!firstParam || !secondParam) return [];
  return [PAKISTAN_SLUG, firstParam, secondParam, thirdParam, forthParam].flatMap((word) => word || []);
}

/** The web site's address of a listing that a push or a link opened. */
export function constructUrlToSend(params: DoctorListingParams) {
  const words = linkWords(params);
  return params.url || (words.length > 0 ? DOMAIN + words.join("/") : "");
}
