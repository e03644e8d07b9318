/*
 * Opens the pharmacy screens, from choosing a pharmacy through cart, address and payment to the
 * orders, along with a lab order of the insured account. The cart cases get their items through
 * the store, built from the sandbox's own catalogue. Order cases pass seeded ids and let the
 * screen fetch the rest, while the partner options are handed over in the params.
 */
import { pricedNow } from "@/model/cartPrice";
import { ORDERS } from "@sandbox/orders/seed";
import { catalogueOf } from "@sandbox/pharmacy/catalogue";
import { PARTNER_OPTIONS } from "@sandbox/pharmacy/partners";
import { HOUSE_PHARMACY } from "@sandbox/pharmacy/pharmacies";

import type { ScreenCase } from "./screenCase";

/**
 * Returns the `cart` slice for the given pharmacy, the house pharmacy by default. `origin` is
 * handed on to the catalogue.
 */
export function cartOf(origin: string, pharmacy = HOUSE_PHARMACY) {
  // Takes the first two medicines, so the catalogue's order decides what is in the cart. A shorter
  // catalogue gives fewer items.
  const items = catalogueOf(origin, pharmacy)
    .slice(0, 2)
    .map((medicine) => pricedNow({ ...medicine, quantity: 2 }));
  // The factor 2 repeats the quantity set above, and the two must change together. Prices of 100
  // and 50 would give 2 × 100 + 2 × 50 = 300; with no items the total is 0.
  return { cart: { items, total: items.reduce((sum, { price }) => sum + 2 * price, 0) } };
}

/**
 * Cases call this with the world first, so it drops that argument; cartOf itself expects `origin`
 * in first place.
 */
const withCart = (_: unknown, origin: string) => cartOf(origin);
/**
 * Has the same two arguments as withCart, but serves as `params` and opens a page of the sandbox
 * itself.
 */
const page = (_: unknown, origin: string) => ({ url: `${origin}/pharmacy-site/3` });
/**
 * Named once because its case passes the id twice, as order_id and as booking_Id.
 */
const LAB_ORDER = ORDERS.insuredLabOrder;

export const pharmacyScreens: ScreenCase[] = [
  { route: "PharmacyList", as: "insured", shows: "Choose Pharmacy", loads: ["v6/pharmacy"] },
  {
    route: "OrderCategory",
    as: "insured",
    // The options come in ready made, so this case lists no request.
    params: () => ({ pharmacyId: 1, options: PARTNER_OPTIONS }),
    shows: "Home delivery",
  },
  {
    route: "MedicineListing",
    as: "regular",
    params: () => ({ pharmacyId: 1 }),
    shows: "Paracetamol 500 mg",
    loads: ["pharmacy/medicines"],
  },
  { route: "MedicineCart", as: "regular", state: withCart, shows: "Proceed to Checkout" },
  {
    route: "AppWebView",
    as: "regular",
    variant: "no address",
    params: () => ({ url: "" }),
    shows: /Failed to load content/,
  },
  { route: "PaymentWebView", as: "regular", params: page, shows: "Select Payment Methods" },
  {
    route: "PharmacyOrderDetail",
    as: "regular",
    state: withCart,
    // The params say only where the user came from; the items themselves come from the cart in the
    // store.
    params: () => ({ from: "MedicineCart" }),
    shows: "Pay Online Now",
    loads: ["settings/pharmacy"],
  },
  { route: "PharmacyOrder", as: "regular", shows: /Estimated delivery time/, loads: ["settings/pharmacy"] },
  { route: "CitySelection", as: "regular", shows: "Karachi", loads: ["v6/cities"] },
  { route: "Map", as: "regular", shows: "Select Location", loads: ["location/geocode"] },
  {
    route: "OrderSuccess",
    as: "insured",
    // The success page gets just the id and loads the order, so the expected "Gulberg III" is
    // matched as part of a longer text.
    params: () => ({ order_id: ORDERS.insuredPrescription }),
    shows: /Gulberg III/,
    loads: ["v6/orders/"],
  },
  { route: "MedicineBookingSuccess", as: "regular", shows: "Order Confirmed!" },
  { route: "MedicineAndDiscountSelection", params: () => ({ options: PARTNER_OPTIONS }), shows: "Home delivery" },
  { route: "AvailablePharmacies", shows: "Banyan Chemists", loads: ["hv/pharmacies"] },
  { route: "Discountinfo", params: () => ({ labId: 1, city_id: 1 }), shows: "Show all", loads: ["hv/pharmacies"] },
  { route: "MedicineOrderListing", as: "regular", shows: "1. Cetirizine 10 mg", loads: ["v6/orders?"] },
  {
    route: "MedicineOrderDetail",
    as: "regular",
    // This route calls the id orderId, whereas the insured account's order screens take order_id.
    params: () => ({ orderId: ORDERS.medicineOnItsWay }),
    shows: "Amount to be Paid",
    loads: ["v6/orders/"],
  },
  {
    route: "labOrderDetails",
    as: "insured",
    params: () => ({ order_id: LAB_ORDER, booking_Id: LAB_ORDER }),
    shows: "HLV-4120",
    loads: ["v6/orders/"],
  },
  { route: "PharmacyOrderListing", as: "insured", shows: "2 Tests", loads: ["v6/orders?"] },
  {
    route: "PharmacyOrderListing",
    variant: "medicines",
    as: "insured",
    // The case above opens the same listing without params and expects lab tests; this one covers
    // the medicine orders.
    params: () => ({ labSelectedBtn: "" }),
    shows: "Delivered",
  },
  {
    route: "PharmacyOrderDetails",
    as: "insured",
    // The same prescription order as in the OrderSuccess case, here opened on its detail page.
    params: () => ({ order_id: ORDERS.insuredPrescription }),
    shows: "Attached documents",
    loads: ["v6/orders/"],
  },
];
