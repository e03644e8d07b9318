/*
 * Shapes labs, tests and bundles into the records that the app reads. The full records come first,
 * and the search hits are made from them by spreading a record and overriding some fields, so a
 * change to a record reaches its hit too. Lab records depend on the account, because cover needs
 * both a cashless lab and a health plan.
 */
import type { LabBundleRecord, LabRecord, LabTestHit, LabTestRecord } from "@/model/lab";

import type { Account } from "../accounts/account";
import { Call } from "../core/call";
import { rupees } from "../payments/money";
import { type Bundle, type Lab, type LabTest, logoOf, testPrice, testsOf } from "./catalogue";

export const isCoveredAt = (lab: Lab, { plans }: Account) => Boolean(lab.cashless) && plans.length > 0;

const TAGS = {
  covered: { label: "Cashless", text_color: "#327231", background_color: "#DFF1DF" },
  prepaid: { label: "Online payment only", text_color: "#004182", background_color: "#DFEBF6" },
};

/**
 * The order of the two payment_tag spreads decides which tag wins. Clearwater Labs is both prepaid
 * and cashless: an account with a plan sees "Cashless", one without sees "Online payment only".
 */
export function labRecord(call: Call, lab: Lab): LabRecord {
  const logo = `${call.origin}/media/${logoOf(lab)}`;
  const isCovered = isCoveredAt(lab, call.account());
  return {
    id: lab.id,
    name: lab.name,
    slug: lab.name.toLowerCase().replaceAll(" ", "-"),
    profile_image: logo,
    profile_image_url: logo,
    available_tests: testsOf(lab).length,
    prepayment_required: Number(lab.prepayment === "required"),
    prepayment_allowed: Number(lab.prepayment !== "none"),
    home_sample_collection: Number(lab.homeSample ?? false),
    is_cashless: Number(isCovered),
    discount_pc: lab.discount.CASH,
    online_discount_pc: lab.discount.ONLINE,
    discount_type: "UPTO",
    new_discount_str: `Up to ${lab.discount.ONLINE}% off`,
    ...(lab.prepayment === "required" && { payment_tag: TAGS.prepaid }),
    ...(isCovered && { payment_tag: TAGS.covered }),
    reportSync: Number(lab.keepsReports ?? false),
  };
}

/**
 * The list price goes out as text, the discounted prices as numbers, and formatted_prices repeats
 * them for display.
 */
export function testRecord(lab: Lab, test: LabTest): LabTestRecord {
  const cash = testPrice(lab, test, "CASH");
  const online = testPrice(lab, test, "ONLINE");
  return {
    test_id: test.id,
    test_name: test.name,
    test_alternative_name: test.alias,
    type: test.sample,
    test_price: String(test.price),
    discounted_price: cash,
    online_discounted_price: online,
    formatted_prices: {
      test_price: rupees(test.price),
      discounted_test_price: rupees(cash),
      cash_discounted_test_price: rupees(cash),
      online_discounted_test_price: rupees(online),
    },
  };
}

/**
 * Setting the two prices to undefined after the spread drops them from a JSON reply. The discounts
 * go out as percentages instead, with -1 for a test that has no cash discount of its own.
 */
export const testHit = (lab: Lab, test: LabTest): LabTestHit => ({
  ...testRecord(lab, test),
  discounted_price: undefined,
  online_discounted_price: undefined,
  test_discount: test.cashDiscount ?? -1,
  lab_discount: lab.discount.CASH,
  lab_online_discount: lab.discount.ONLINE,
});

export const bundleRecord = (call: Call, bundle: Bundle): LabBundleRecord => ({
  id: bundle.id,
  name: bundle.name,
  description: "One visit covers every test of this package. Reports are ready within a day.",
  price: bundle.listPrice,
  discounted_price: bundle.price,
  discount_pc: bundle.percent,
  lab: labRecord(call, bundle.lab),
  test_bundle_items: bundle.tests.map(({ id, name }) => ({ id, test: { id, name } })),
  test_bundle_items_count: bundle.tests.length,
});

/**
 * The id moves to objectID as text, and the list price becomes text as well; the overrides must
 * stay after the spread.
 */
export const bundleHit = (call: Call, bundle: Bundle) => ({
  ...bundleRecord(call, bundle),
  id: undefined,
  lab: undefined,
  objectID: String(bundle.id),
  price: String(bundle.listPrice),
});
