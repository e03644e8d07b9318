/*
 * Pins down what the same practice location costs on four kinds of screen, and when a discount
 * strip goes with it. Table rows name only the fields that matter, and these are laid over one
 * base location. The fee functions then run side by side on that record, so a row shows where
 * their rules part.
 */
import type { PracticeLocationRecord } from "@/model/doctor";
import { isOffered } from "@/model/practiceLocation";

import { cardDiscountStrip, pickerDiscountStrip } from "./discounts";
import { cardFee, feeText, getDoctorPricing, listingFee, pickerFee, profileFee } from "./fees";

type Fields = Partial<PracticeLocationRecord>;

/**
 * The row's fields are spread last, so `fee: undefined` really removes the default of 1500.
 */
const place = (fields: Fields) => ({ hospital_id: 1, fee: "1500", ...fields });
/**
 * Folds a fee into one string with the struck price between tildes; a missing fee becomes "".
 */
const shown = (fee?: { price: string; struck?: string }) =>
  [fee?.struck && `~${fee.struck}~`, fee?.price].filter(Boolean).join(" ");

// Only the listing reads `app_payable_fee`, and only the listing ignores `maximum_fee`. With 1200
// payable it strikes the fee of 1,500, while a maximum of 2000 is struck by the other three. Flags
// and amounts sent as the text "0" count as absent.
test.each<[Fields, listing: string, card: string, picker: string, profile: string]>([
  [{ fee: "12,500" }, "Rs. 12,500", "Rs. 12,500", "Rs. 12,500", "Rs. 12,500"],
  [{ fee: "FREE" }, "N/A", "FREE", "FREE", "FREE"],
  [{ fee: "0" }, "N/A", "Fee: N/A", "", ""],
  [{ fee: undefined, cashless: "1" }, "N/A", "Fee: N/A", "Cashless", ""],
  [{ cashless: "0", covered_by_insurance: "0", maximum_fee: "0" }, "Rs. 1,500", "Rs. 1,500", "Rs. 1,500", "Rs. 1,500"],
  [{ discount_available: 1, app_payable_fee: 1200 }, "~Rs. 1,500~ Rs. 1,200", "Rs. 1,500", "Rs. 1,500", "Rs. 1,500"],
  [{ maximum_fee: 2000 }, "Rs. 1,500", "~Rs. 2,000~ Rs. 1,500", "~Rs. 2,000~ Rs. 1,500", "~Rs. 2,000~ Rs. 1,500"],
  [{ covered_by_insurance: true }, "Rs. 1,500", "FREE", "FREE", "FREE"],
  [{ covered_by_insurance: true, cashless: true }, "Rs. 1,500", "Cashless", "~Rs. 1,500~ Cashless", "Cashless"],
  [{ covered_by_campaign: true }, "Rs. 1,500", "FREE", "Rs. 1,500", "Rs. 1,500"],
])("the fee of %j on each card", (fields, ...expected) => {
  const at = place(fields);
  expect([listingFee(at), cardFee(at), pickerFee(at), profileFee(at, true)].map(shown)).toEqual(expected);
});

test("a fee that nobody named is not one of 0 rupees", () => {
  expect([undefined, null, "", "0", "FREE", "1,500"].map(feeText)).toEqual([
    ...Array<string>(4).fill("N/A"),
    "FREE",
    "Rs. 1,500",
  ]);
});

// A location without an original price borrows the doctor's 900, but its lone original price
// becomes the one to pay, with nothing struck.
test.each([
  [{ fee_text: " 1200 ", original_fee_text: "Rs 1500" }, "Rs. 1200", "Rs 1500"],
  [{ fee_text: "1200" }, "Rs. 1200", "Rs. 900"],
  [{ fee_text: "Free", original_fee_text: "1500" }, "FREE", ""],
  [{ original_fee_text: "1500" }, "Rs. 1500", ""],
  [{}, "Rs. 800", "Rs. 900"],
])("the price texts of %j", (hospital, discountedPrice, originalPrice) => {
  const doctor = { discounted_price: 800, original_price: "900" };
  expect(getDoctorPricing({ doctor, hospital })).toEqual({ discountedPrice, originalPrice });
});

// The second row has no answer on insurance cover, which only the hospital's picker accepts.
test.each<[Fields, card: boolean, picker: boolean, hospitalPicker: boolean]>([
  [{ discount_available: 1, covered_by_insurance: false }, true, true, true],
  [{ discount_available: 1 }, false, false, true],
  [{ discount_available: 1, covered_by_insurance: false, cashless: true }, false, true, true],
  [{ maximum_fee: 2000 }, false, true, true],
  [{ maximum_fee: 2000, has_active_subs: "1", allow_online_booking: "1" }, true, true, true],
])("where %j has a discount strip", (fields, ...expected) => {
  const at = place(fields);
  expect([cardDiscountStrip(at), pickerDiscountStrip(at), pickerDiscountStrip(at, true)].map(Boolean)).toEqual(
    expected,
  );
});

// In JavaScript the text "0" is truthy, so a bare truthiness check would offer this location.
test('a location whose flag is the text "0" is not offered', () => {
  expect(["0", 0, "", "1", true].map((flag) => isOffered(place({ is_bookable: flag })))).toEqual([
    false,
    false,
    false,
    true,
    true,
  ]);
});
