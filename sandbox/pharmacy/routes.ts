/*
 * Serves the pharmacies, their medicines and delivery settings, and the partner pharmacies of a
 * city. Handlers look up the pharmacy or city named in the request and shape the result for the
 * app. Listing and searching medicines go through the same catalogue and paging, so their rows
 * look alike.
 */
import type { PharmacyOption, PharmacyRecord } from "@/model/pharmacy";

import type { Api } from "../core/api";
import { pageOf } from "../core/paging";
import { refuse } from "../core/refusals";
import { CITIES } from "../directory/seed/cities";
import { noticePage } from "../payments/gateway/pages";
import { catalogueOf } from "./catalogue";
import { partnersIn } from "./partners";
import { PHARMACIES, type Pharmacy, logoOf, pharmacyWithId, settingsOf } from "./pharmacies";

const PAGE_SIZE = 9;

/**
 * These share their ids with PARTNER_OPTIONS but carry other texts.
 */
const ORDER_METHODS: PharmacyOption[] = [
  { id: "DISCOUNTED_MEDICINE", bold_text: "Select medicines", sub_text: "Search the catalogue and fill your cart" },
  { id: "MEDICINE_DELIVERY", bold_text: "Upload prescription", sub_text: "Our pharmacist will call you to confirm" },
];

/**
 * A record carries either end_point or options, never both, depending on whether the pharmacy
 * sells on its own site.
 */
const pharmacyRecord = (origin: string, pharmacy: Pharmacy): PharmacyRecord => ({
  id: pharmacy.id,
  name: pharmacy.name,
  image_url: `${origin}/media/${logoOf(pharmacy)}`,
  ...(pharmacy.hasOwnSite ? { end_point: `${origin}/pharmacy-site/${pharmacy.id}` } : { options: ORDER_METHODS }),
  delivery_notes: "Keep your prescription at hand for the rider.",
  delivery_time: "Deliveries run from 9 am to 10 pm.",
  delivery_charges: 150,
});

export function pharmacyRoutes(api: Api) {
  api.get("api/lr/v6/pharmacy", (call) => {
    call.account();
    return { status: true, data: PHARMACIES.map((pharmacy) => pharmacyRecord(call.origin, pharmacy)) };
  });

  api.get("api/lr/v6/pharmacy/medicines", (call) => {
    call.account();
    const catalogue = catalogueOf(call.origin, pharmacyWithId(call.number("pharmacy_id")));
    // The page sits under a second data key, unlike in the search below.
    return { status: true, data: { data: pageOf(catalogue, call.number("page") ?? 1, PAGE_SIZE) } };
  });

  api.post("api/v5/common/search/medicines", (call) => {
    call.account();
    const query = call.required("q").trim().toLowerCase();
    const catalogue = catalogueOf(call.origin, pharmacyWithId(call.number("pharmacy_ids")));
    // Matches any part of a name in either case: "vitamin" finds "Multivitamin Tablets" as well as
    // "Vitamin C 500 mg".
    const matches = catalogue.filter(({ name }) => name.toLowerCase().includes(query));
    // Search has no page parameter: it gives the first page, with the limit as its size.
    return { status: true, data: { medicines: pageOf(matches, 1, call.number("limit") ?? PAGE_SIZE) } };
  });

  api.get("api/lr/v6/settings/pharmacy", (call) => {
    call.account();
    const city = CITIES.find(({ id }) => id === call.number("city_id"));
    // An unknown city is an ordinary answer with status false, not a refusal. The pharmacy is
    // looked up only once the city is found, so a request wrong in both gets the city's message.
    return city
      ? { status: true, data: settingsOf(pharmacyWithId(call.number("id")), city) }
      : { status: false, data: { message: "We do not deliver to this city yet." } };
  });

  api.get("api/v5/hv/pharmacies", (call) => {
    const partners = partnersIn(
      call.origin,
      CITIES.find(({ id }) => id === call.number("city_id")),
    );
    const wanted = call.number("pharmacy_id");
    // Without an id the data is a list, possibly empty; with one it is a single record. In a city
    // without partners, every id is refused.
    if (wanted === undefined) return { status: true, data: partners };
    return { status: true, data: partners.find(({ id }) => id === wanted) ?? refuse("Pharmacy not found.") };
  });

  // Opened through the end_point of pharmacies with their own site.
  api.get("pharmacy-site/:id", (call) =>
    noticePage(
      pharmacyWithId(call.number("id")).name,
      "This pharmacy takes orders on its own site, which this page stands for.",
    ),
  );
}
