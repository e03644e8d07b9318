import { type Amount, isPositive, readAmount } from "@/model/amount";
import type { PracticeLocationRecord } from "@/model/doctor";
import { isSet } from "@/model/flags";

import { UNKNOWN, pkrCommaSeparatedCurrency } from "../texts/price";
import { discountApplies } from "./discounts";

type Place = PracticeLocationRecord;

export interface FeeDisplay {
  price: string;
  /** Drawn struck through before the price. */
  struck?: string;
}

const FREE = "FREE";

const isFree = (amount: Amount) => /^free$/i.test(String(amount).trim());
const coveredPrice = (place: Place) => (isSet(place.cashless) ? "Cashless" : FREE);

/** "Rs. 1,500" or "FREE". A fee of 0 is none, since a free visit says so. */
function knownFee(fee: Amount) {
  if (isFree(fee)) return FREE;
  return isPositive(fee) ? pkrCommaSeparatedCurrency(fee) : undefined;
}

export const feeText = (fee: Amount) => knownFee(fee) ?? UNKNOWN;

function plainFee(place: Place): FeeDisplay | undefined {
  const price = knownFee(place.fee);
  return price ? { price, struck: knownFee(place.maximum_fee) } : undefined;
}

/** What a patient is charged: less than the fee while a discount applies. */
export const payableFee = ({ app_payable_fee, fee }: Partial<Place>) =>
  isPositive(app_payable_fee) ? app_payable_fee : fee;

/** What the patient pays at the clinic, if that is not what paying ahead costs. */
export function clinicFee(place: Partial<Place>) {
  const fee = readAmount(place.fee);
  return fee === readAmount(payableFee(place)) ? undefined : knownFee(fee);
}

/** On the doctor card. */
export function listingFee(place: Place): FeeDisplay {
  const discounted = isSet(place.discount_available);
  const payable = discounted ? place.app_payable_fee : place.fee;
  return {
    price: isPositive(payable) ? feeText(payable) : UNKNOWN,
    struck: discounted ? knownFee(place.fee) : undefined,
  };
}

/** On the classic doctor card, which strikes a cashless visit's fee (`waived`) beside the location's name. */
export function cardFee(place: Place): FeeDisplay & { waived?: string } {
  const covered = isSet(place.covered_by_insurance) || isSet(place.covered_by_campaign);
  return {
    price: covered ? coveredPrice(place) : (plainFee(place)?.price ?? `Fee: ${UNKNOWN}`),
    struck: knownFee(place.maximum_fee),
    waived: isSet(place.cashless) ? knownFee(place.fee) : undefined,
  };
}

/** In the location picker. */
export function pickerFee(place: Place): FeeDisplay | undefined {
  if (isSet(place.cashless)) return { price: coveredPrice(place), struck: knownFee(place.fee) };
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

function priceText(value: Amount) {
  const text = String(value ?? "").trim();
  if (isFree(text)) return FREE;
  return text === "" || text.startsWith("Rs") ? text : `Rs. ${text}`;
}

interface PricingSource {
  doctor?: { discounted_price?: Amount; original_price?: Amount } | null;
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
