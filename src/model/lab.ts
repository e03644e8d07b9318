import type { RupeeAmount } from "./amount";
import type { CartPrice } from "./cartPrice";
import type { ServerFlag, ServerId } from "./flags";

/** Tests cost less when paid online. Bundles cost the same either way. */
export type PaymentType = "CASH" | "ONLINE";

/** Its 0-or-1 flags count only as the number 1. */
export type LabRecord = {
  id: ServerId;
  name?: string;
  slug?: string;
  /** The logo in the list of bookable labs. */
  profile_image?: string;
  /** The logo everywhere else. */
  profile_image_url?: string;
  /** A lab without any takes prescriptions only. */
  available_tests?: number | null;
  prepayment_required?: number;
  prepayment_allowed?: number;
  home_sample_collection?: number;
  /** Either name says that the user's health plan covers the lab. */
  is_cashless?: ServerFlag;
  cashless?: ServerFlag;
  discount_pc?: number;
  online_discount_pc?: number;
  /** "FLAT" when every test gets the percentage; otherwise that is the highest. */
  discount_type?: string;
  payment_type?: string;
  new_discount_str?: string;
  payment_tag?: { label?: string; text_color?: string; background_color?: string };
  /** Its reports can be kept in the app. */
  reportSync?: ServerFlag;
};

export type LabCity = { id: ServerId; name: string };

/** A kind of test that the partner lab offers with an appointment. */
export type PartnerLabTestType = { id: ServerId; value: string };

export type LabTestRecord = {
  test_id?: ServerId;
  test_name?: string;
  test_alternative_name?: string;
  /** The kind of sample. */
  type?: string;
  test_price?: RupeeAmount;
  /** When paying cash. Some replies name it `discounted_test_price`. */
  discounted_price?: RupeeAmount;
  discounted_test_price?: RupeeAmount;
  online_discounted_price?: RupeeAmount | null;
  formatted_prices?: {
    test_price?: string;
    discounted_test_price?: string;
    cash_discounted_test_price?: string;
    online_discounted_test_price?: string;
  };
};

/** A package of one lab's tests at one price. */
export type LabBundleRecord = {
  id?: ServerId;
  name?: string;
  bundle_name?: string;
  description?: string;
  price?: RupeeAmount;
  discounted_price?: RupeeAmount;
  discount_pc?: number;
  lab?: LabRecord;
  test_bundle_items?: { id: ServerId; test?: { id: ServerId; name?: string } }[];
  test_bundle_items_count?: number | string;
};

/** The search index holds percentages in place of prices. A `test_discount` of -1 leaves it to the lab's. */
export type LabTestHit = LabTestRecord & {
  test_discount?: RupeeAmount;
  lab_discount?: RupeeAmount;
  lab_online_discount?: RupeeAmount;
};

export interface LabSearchHits {
  tests?: LabTestHit[] | null;
  testBundles?: (LabBundleRecord & { objectID?: string })[] | null;
}

/** A test or a bundle of tests in the lab cart. */
export type LabCartItem = LabTestRecord &
  LabBundleRecord &
  CartPrice & {
    /** "BUNDLE" for a bundle; "TYPE" for a test from a lab's list, "TEST" for one from search. */
    key?: string;
  };

/** What an order has taken from the cart. */
export interface OrderedFromLab {
  lab: LabRecord | null;
  items: LabCartItem[];
}

export const isBundle = ({ key }: LabCartItem) => key === "BUNDLE";

export const asBundleItem = (bundle: LabBundleRecord): LabCartItem => ({ ...bundle, key: "BUNDLE" });

/** A test and a bundle may have the same id. */
export const itemKeyOf = (item: LabCartItem) => (isBundle(item) ? `b_${item.id}` : `t_${item.test_id}`);

export const itemNameOf = (item: LabCartItem) => item.test_name ?? item.bundle_name ?? item.name ?? "";

export const isCashless = (lab: LabRecord | null) => Boolean(lab?.is_cashless || lab?.cashless);
