import type { PracticeLocationRecord, RupeeAmount } from "@/model/doctor";
import { isSet } from "@/model/flags";

import { pkrCommaSeparatedCurrency, readAmount } from "../texts/price";
import { discountApplies, hasMaximumFee } from "./discounts";

type Place = PracticeLocationRecord;

export interface FeeDisplay {
  price: string;
  /** Drawn struck through before the price. */
  struck?: string;
}

const FREE = "FREE";

const isFree = (amount: RupeeAmount | undefined) => /^free$/i.test(String(amount).trim());
const hasFee = ({ fee }: Place) => isFree(fee) || readAmount(fee) > 0;
const coveredPrice = (place: Place) => (isSet(place.cashless) ? "Cashless" : FREE);

/** "Rs. 1,500", or "FREE". */
export const feeText = (amount: RupeeAmount | undefined) => (isFree(amount) ? FREE : pkrCommaSeparatedCurrency(amount));

const maximumFeeText = (place: Place) => (hasMaximumFee(place) ? feeText(place.maximum_fee) : undefined);

const plainFee = (place: Place): FeeDisplay | undefined =>
  hasFee(place) ? { price: feeText(place.fee), struck: maximumFeeText(place) } : undefined;

/** On the doctor card. */
export function listingFee(place: Place): FeeDisplay {
  const discounted = isSet(place.discount_available);
  const payable = discounted ? place.app_payable_fee : place.fee;
  return {
    price: Number.parseInt(String(payable), 10) > 0 ? feeText(payable) : "N/A",
    struck: discounted ? feeText(place.fee) : undefined,
  };
}

/** On the classic doctor card, which strikes a cashless visit's fee (`waived`) beside the location's name. */
export function cardFee(place: Place): FeeDisplay & { waived?: string } {
  const covered = isSet(place.covered_by_insurance) || isSet(place.covered_by_campaign);
  return {
    price: covered ? coveredPrice(place) : (plainFee(place)?.price ?? "Fee: N/A"),
    struck: maximumFeeText(place),
    waived: isSet(place.cashless) ? feeText(place.fee) : undefined,
  };
}

/** In the location picker. */
export function pickerFee(place: Place): FeeDisplay | undefined {
  if (isSet(place.cashless)) return { price: coveredPrice(place), struck: feeText(place.fee) };
  return isSet(place.covered_by_insurance) ? { price: FREE } : plainFee(place);
}

/** In the insured profile's clinic list; `note` follows the price in parentheses. */
export function profileFee(place: Place, isInsuredUser: boolean): (FeeDisplay & { note?: string }) | undefined {
  if (isInsuredUser && isSet(place.covered_by_insurance)) return { price: coveredPrice(place) };
  const fee = plainFee(place);
  return fee && { ...fee, note: discountApplies(place) ? place.app_discount_text : undefined };
}

/** The only fee that the insured profile's booking card mentions. */
export const priceUnderPlan = (place: Place) =>
  isSet(place.covered_by_insurance) && !isSet(place.discount_available) ? coveredPrice(place) : undefined;

function priceText(value: RupeeAmount | undefined) {
  const text = String(value ?? "").trim();
  if (isFree(text)) return FREE;
  return text === "" || text.startsWith("Rs") ? text : `Rs. ${text}`;
}

interface PricingSource {
  doctor?: { discounted_price?: RupeeAmount; original_price?: RupeeAmount } | null;
  hospital?: Pick<Place, "fee_text" | "original_fee_text"> | null;
}

/** The server's ready-made price texts, the location's before the doctor's. `originalPrice` is empty when nothing is struck. */
export function getDoctorPricing({ doctor, hospital }: PricingSource) {
  const toPay = priceText(hospital?.fee_text);
  const before = priceText(hospital?.original_fee_text);
  const doctorsOriginal = priceText(doctor?.original_price);

  if (toPay) return { discountedPrice: toPay, originalPrice: toPay === FREE ? "" : before || doctorsOriginal };
  if (before) return { discountedPrice: before, originalPrice: "" };
  return { discountedPrice: priceText(doctor?.discounted_price), originalPrice: doctorsOriginal };
}
