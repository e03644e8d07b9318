/*
 * Holds the labs, their tests and their bundles as fixed data, and works out every discounted
 * price from it. Labs are compared by identity elsewhere, so they must be taken from LABS or
 * labWithId and never copied. Test and bundle ids come from the position of a row, and the bundles
 * refer to tests by those numbers.
 */
import type { PaymentType } from "@/model/lab";

import { fail } from "../core/refusals";
import { CITIES } from "../directory/seed/cities";

export interface Lab {
  id: number;
  name: string;
  /** Percentages off the list price. */
  discount: { CASH: number; ONLINE: number };
  /**
   * Booking refuses online payment at "none" and cash at "required"; "optional" takes both.
   */
  prepayment: "none" | "optional" | "required";
  /** It serves Lahore alone unless it is a chain. */
  chain?: boolean;
  /**
   * Its test list is then empty, so no single test can be booked there.
   */
  prescriptionsOnly?: boolean;
  homeSample?: boolean;
  /** Health plans cover it. */
  cashless?: boolean;
  keepsReports?: boolean;
}

export const LABS = {
  usual: {
    id: 1,
    name: "Neem Diagnostics",
    discount: { CASH: 20, ONLINE: 25 },
    prepayment: "optional",
    chain: true,
    homeSample: true,
    keepsReports: true,
  },
  prepaid: {
    id: 2,
    name: "Clearwater Labs",
    discount: { CASH: 15, ONLINE: 15 },
    prepayment: "required",
    homeSample: true,
    cashless: true,
  },
  partner: { id: 3, name: "Dazizida Lab", discount: { CASH: 10, ONLINE: 15 }, prepayment: "optional", chain: true },
  prescriptionsOnly: {
    id: 4,
    name: "Ravi Pathology Centre",
    discount: { CASH: 15, ONLINE: 15 },
    prepayment: "none",
    prescriptionsOnly: true,
  },
  cashOnly: {
    id: 5,
    name: "Juniper Medical Lab",
    discount: { CASH: 10, ONLINE: 10 },
    prepayment: "none",
    cashless: true,
  },
} satisfies Record<string, Lab>;

const ALL_LABS: Lab[] = Object.values(LABS);

export const labWithId = (id: number | undefined) =>
  ALL_LABS.find((lab) => lab.id === id) ?? fail(404, "Lab not found.");

/**
 * Lahore gets all the labs, another known city just the chains. Sialkot, an unknown id and a
 * missing one give an empty list, not an error.
 */
export function labsIn(cityId: number | undefined) {
  const name = CITIES.find(({ id }) => id === cityId)?.name;
  return name && name !== "Sialkot" ? ALL_LABS.filter(({ chain }) => chain || name === "Lahore") : [];
}

export const logoOf = ({ id }: Lab) => `logos/lab-${id}.svg`;

/**
 * Add new rows at the end: the id is the position plus one, so a row put in the middle would shift
 * the later ids and change what the bundles contain.
 */
const TEST_ROWS: [name: string, price: number, alias?: string, sample?: string, cashDiscount?: number][] = [
  ["Complete Blood Count", 800, "CBC"],
  ["Lipid Profile", 2100, "Cholesterol Panel"],
  ["HbA1c", 1900, "Glycated Haemoglobin"],
  ["Vitamin D", 3199, "25-Hydroxy Vitamin D", "Blood", 10],
  ["Liver Function Tests", 2000, "LFT"],
  ["Renal Function Tests", 1800, "RFT"],
  ["Thyroid Profile", 2800, "T3, T4, TSH"],
  ["Fasting Blood Sugar", 450, "FBS"],
  ["Urine Routine Examination", 500, "Urine R/E", "Urine"],
  ["Vitamin B12", 2600],
  ["Serum Ferritin", 1400],
  ["Serum Calcium", 700],
  ["Uric Acid", 650],
  ["C-Reactive Protein", 1200, "CRP"],
  ["Hepatitis B Screening", 1300, "HBsAg"],
  ["Hepatitis C Screening", 1700, "Anti-HCV"],
  ["Dengue NS1 Antigen", 1950],
  ["Serum Electrolytes", 1350],
];

const TESTS = TEST_ROWS.map(([name, price, alias, sample = "Blood", cashDiscount], index) => ({
  id: index + 1,
  name,
  price,
  alias,
  sample,
  cashDiscount,
}));

export type LabTest = (typeof TESTS)[number];

export const testsOf = (lab: Lab) => (lab.prescriptionsOnly ? [] : TESTS);

const less = (price: number, percent: number) => Math.round((price * (100 - percent)) / 100);

/**
 * A test's own cash discount replaces the lab's and is not added to it; online the lab's applies.
 * At Neem Diagnostics, Vitamin D at 3199 costs 2879 in cash (10% off) and 2399 online (25% off).
 */
export const testPrice = (lab: Lab, test: LabTest, type: PaymentType) =>
  less(test.price, (type === "CASH" ? test.cashDiscount : undefined) ?? lab.discount[type]);

const { usual, prepaid, partner, cashOnly } = LABS;

const BUNDLE_ROWS: [lab: Lab, name: string, percent: number, testIds: number[]][] = [
  [usual, "Full Body Checkup", 35, [1, 2, 5, 6, 8, 9, 13]],
  [prepaid, "Diabetes Care", 30, [3, 8, 6, 9]],
  [usual, "Heart Health", 25, [2, 14, 18]],
  [partner, "Vitamin Check", 20, [4, 10, 12]],
  [cashOnly, "Fever Panel", 15, [1, 17, 14]],
  [prepaid, "Women’s Wellness", 30, [1, 7, 4, 11, 12, 10]],
  [partner, "Hepatitis Screening", 25, [15, 16, 5]],
  [prepaid, "Thyroid Check", 0, [7]],
];

/**
 * Tests follow the catalogue's order, not that of testIds, and an id without a test would drop out
 * silently. Diabetes Care adds up 1900, 1800, 450 and 500 to a list price of 4650, and 30% off
 * makes it 3255.
 */
export const BUNDLES = BUNDLE_ROWS.map(([lab, name, percent, testIds], index) => {
  const tests = TESTS.filter(({ id }) => testIds.includes(id));
  const listPrice = tests.reduce((sum, { price }) => sum + price, 0);
  return { id: index + 1, lab, name, percent, tests, listPrice, price: less(listPrice, percent) };
});

export type Bundle = (typeof BUNDLES)[number];
