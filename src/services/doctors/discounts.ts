import { isPositive } from "@/model/amount";
import type { PracticeLocationRecord } from "@/model/doctor";
import { isSet } from "@/model/flags";
import { canBookInApp } from "@/model/practiceLocation";

type Place = PracticeLocationRecord;

export interface DiscountStrip {
  text: string;
  showIcon: boolean;
}

export const hasMaximumFee = (place: Place) => isPositive(place.maximum_fee);

/** A discount counts only once the server has ruled out the health plan; a missing answer is not enough. */
export const discountApplies = (place: Place) =>
  isSet(place.discount_available) && place.covered_by_insurance === false;

const stripIf = (shown: boolean, place: Place): DiscountStrip | undefined =>
  shown
    ? { text: place.app_discount_text || "heliva care exclusive discount", showIcon: !isSet(place.hide_discount_icon) }
    : undefined;

/** The strip of a location on the classic doctor card. */
export function cardDiscountStrip(place: Place) {
  const isAvailable = place.when_available !== "" || isSet(place.doc_online_available);
  const isReduced = hasMaximumFee(place) && canBookInApp(place) && isAvailable;
  return stripIf(!isSet(place.cashless) && (isReduced || discountApplies(place)), place);
}

/** The strip in the location picker. A hospital's doctors load without a token, so their cover is unknown. */
export const pickerDiscountStrip = (place: Place, onHospitalDetail = false) =>
  stripIf(
    hasMaximumFee(place) || discountApplies(place) || (onHospitalDetail && isSet(place.discount_available)),
    place,
  );

/** The strip of a location on the insured profile. */
export const profileDiscountStrip = (place: Place) => stripIf(hasMaximumFee(place), place);
