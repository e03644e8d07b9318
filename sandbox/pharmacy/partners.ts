/*
 * Lists the partner pharmacies of a city and the ways to use them. Each partner starts from shared
 * defaults, such as the city's helpline and the terms, and its own details are laid over them.
 */
import type { PartnerPharmacyRecord, PharmacyOption } from "@/model/pharmacy";

import type { City } from "../directory/types";
import { logoOf } from "./pharmacies";

export const PARTNER_OPTIONS: PharmacyOption[] = [
  { id: "DISCOUNTED_MEDICINE", bold_text: "Discount at a pharmacy", sub_text: "Show your offer at the counter" },
  { id: "MEDICINE_DELIVERY", bold_text: "Home delivery", sub_text: "Send us your prescription" },
];

const TERMS =
  "<ul><li>The discount applies to <b>medicines</b> only.</li><li>It cannot be combined with another offer.</li></ul>";

/** The three largest cities have partners. */
export function partnersIn(origin: string, city: City | undefined): PartnerPharmacyRecord[] {
  // No city and a city without partners both give an empty list, not an error. The test relies on
  // the largest cities having ids 1 to 3.
  if (!city || city.id > 3) return [];
  // Details are spread last, so they can replace a default or, as with the last partner, clear its
  // picture by passing undefined.
  const partner = (id: number, name: string, details: Partial<PartnerPharmacyRecord>) => ({
    id,
    name,
    profile_image: `${origin}/media/${logoOf({ id })}`,
    note: "For any help at the counter, call ",
    callcenter_number: city.helpline,
    terms_and_conditions: TERMS,
    ...details,
  });

  // The first partner's branches use up to five localities, numbered from Shop 3 to Shop 7.
  return [
    partner(1, "Saffron Pharmacy", {
      discount_str: "10% off",
      branches: city.localities
        .slice(0, 5)
        .map((place, index) => ({ address: `Shop ${index + 3}, Main Market, ${place}` })),
      discount_authorized_by: "Nadia Rehman",
      authorizer_designation_str: "Head of Retail",
      pharmacy_phone: "04200000210",
    }),
    partner(2, "Banyan Chemists", { discount_str: "Up to 15% off", discount_authorized_by: "Faisal Mirza" }),
    partner(4, "Canal View Drug Store", { profile_image: undefined }),
  ];
}
