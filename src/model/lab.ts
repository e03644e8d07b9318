type Id = number | string;

export type LabRecord = {
  id: Id;
  name?: string;
};

export type LabCity = { id: Id; name: string };

/** A kind of test that the partner lab offers with an appointment. */
export type PartnerLabTestType = { id: Id; value: string };

/** A test or a bundle of tests in the lab cart. */
export type LabCartItem = {
  /** "BUNDLE" for a bundle; "TYPE" for a test from a lab's list, "TEST" for one from search. */
  key?: string;
  lab?: LabRecord;
  name?: string;
  /** A test's identity and list price. */
  test_id?: Id;
  test_price?: number | string;
  /** A bundle's identity and list price. */
  id?: Id;
  price?: number;
  discounted_price?: number;
  discounted_test_price?: number;
};

export const listPriceOf = (item: LabCartItem) =>
  (item.key === "BUNDLE" ? Number(item.price) : Number.parseInt(String(item.test_price), 10)) || 0;

/** An item without a discount costs its list price. */
export const discountedPriceOf = (item: LabCartItem) =>
  Number(item.discounted_price) || Number(item.discounted_test_price) || listPriceOf(item);
