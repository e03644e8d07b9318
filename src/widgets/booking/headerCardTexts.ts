import type { BookingObject } from "@/model/booking";
import type { PracticeLocationRecord } from "@/model/doctor";
import { isSet } from "@/model/flags";

type Booking = Partial<BookingObject>;

const FREE = "FREE";

/** The clinic's name, with its locality once there are slots to travel for. */
export function getLocationText(booking: Booking, slotsLength: number) {
  const { hospital_name, hospital_locality, video_consultation } = booking;
  const showsLocality = hospital_locality && slotsLength > 0 && !isSet(video_consultation);
  return [hospital_name, showsLocality && `(${hospital_locality})`].filter(Boolean).join(" ");
}

/** What follows "Fee:". Either text may be empty. */
export function getFeeTexts(booking: Booking, hospital: PracticeLocationRecord | undefined) {
  const { fee_text = "", original_fee_text = "" } = hospital && !booking.covered_by_fit_plan ? hospital : {};
  const price = fee_text || original_fee_text;
  return {
    struck: fee_text && fee_text !== FREE ? original_fee_text : "",
    price: booking.fee === FREE && price !== FREE ? [price, FREE].filter(Boolean).join(" ") : price,
  };
}

export const getStripText = (booking: Booking) => (booking.covered_by_insurance ? booking.insurance_text : undefined);

export const hasDiscountStrip = (booking: Booking) =>
  booking.discount_available === 1 && booking.covered_by_campaign === false;
