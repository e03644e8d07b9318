import type { PharmacySettings } from "@/model/pharmacy";

import { Call } from "../core/call";
import { fail, refuse } from "../core/refusals";
import { CITIES } from "../directory/seed/cities";
import type { City } from "../directory/types";
import { rupees } from "../payments/money";

export interface Pharmacy {
  id: number;
  name: string;
  /** Percent off its list prices. */
  discount: number;
  /** It takes orders on its own web page only. */
  hasOwnSite?: boolean;
}

/** The one behind Home's tile, which also fills prescriptions. */
export const HOUSE_PHARMACY: Pharmacy = { id: 1, name: "Saffron Pharmacy", discount: 0 };

export const PHARMACIES: Pharmacy[] = [
  HOUSE_PHARMACY,
  { id: 2, name: "Banyan Chemists", discount: 10 },
  { id: 3, name: "Indus Medical Store", discount: 0, hasOwnSite: true },
];

export const pharmacyWithId = (id: number | undefined) =>
  PHARMACIES.find((pharmacy) => pharmacy.id === id) ?? fail(404, "Pharmacy not found.");

export const logoOf = ({ id }: { id: number }) => `logos/pharmacy-${id}.svg`;

/** Lahore takes cash or a card, Karachi a card only, and every other city cash only. */
export function settingsOf(pharmacy: Pharmacy, city: City) {
  const delivery_charges = (city.name === "Lahore" ? 100 : 200) + 50 * pharmacy.id;
  return {
    delivery_charges,
    delivery_charges_text: `Delivery charges: ${rupees(delivery_charges)}`,
    delivery_time: city.name === "Lahore" ? "2 to 4 hours" : "1 to 2 days",
    min_order_value: pharmacy === HOUSE_PHARMACY ? 0 : 500,
    prepayment_allowed: Number(["Lahore", "Karachi"].includes(city.name)),
    prepayment_required: Number(city.name === "Karachi"),
  } satisfies PharmacySettings;
}

export const deliveryCityIn = (call: Call) =>
  CITIES.find(({ id }) => id === call.number("city_id")) ?? refuse("We do not deliver to this city yet.");

/** What every medicine order takes from its pharmacy and its request. */
export const medicineOrderAt = (call: Call, pharmacy: Pharmacy) => ({
  kind: "MEDICINE_ORDER" as const,
  title: "Medicine Order",
  provider: pharmacy.name,
  picture: logoOf(pharmacy),
  city: deliveryCityIn(call).name,
  address: call.required("address"),
  notes: call.text("special_instructions"),
});
