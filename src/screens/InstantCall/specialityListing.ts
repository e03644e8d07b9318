/*
 * Reshapes an instant call speciality into the items that the doctor listings take, either the
 * bare item or one with its count, icon and listing URL.
 */
import { withQuery } from "@/api/core/wire";
import type { InstantSpeciality } from "@/model/instantCall";
import { SPECIALITY } from "@/services/constants";

/** A speciality as the doctor listings take it. */
export const listingItemOf = (speciality: InstantSpeciality | undefined) =>
  ({ id: speciality?.specialization_id, name: speciality?.specialization_name, type: SPECIALITY }) as const;

export function transformSpecialization(speciality: InstantSpeciality, endpointUrl: string, city = "") {
  const id = String(speciality.specialization_id);
  // The spread comes first, so that the string `id` replaces the one from `listingItemOf`.
  return {
    ...listingItemOf(speciality),
    id,
    count: String(speciality.online_doctors_count ?? 0),
    icon: speciality.specialization_icon,
    url: withQuery(endpointUrl, { insurance_type: "vc", via: "vc_button", specialization: id, city }),
  };
}
