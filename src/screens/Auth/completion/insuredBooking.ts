import type { Token } from "@/api/core/headers";
import { getDoctorDetail } from "@/api/doctors";
import type { BookingObject } from "@/model/booking";
import type { PracticeLocationRecord } from "@/model/doctor";
import { isSet, type ServerFlag, isSameId } from "@/model/flags";

/** The location's fields laid over the booking's, in the forms that checkout reads. */
function withLocation(booking: BookingObject, location: PracticeLocationRecord): BookingObject {
  const merged = { ...booking, ...location };
  const bit = (flag: ServerFlag | undefined) => Number(isSet(flag));
  return {
    ...merged,
    hospital_id: booking.hospital_id,
    fee: String(location.fee ?? booking.fee),
    app_payable_fee: merged.app_payable_fee?.toString(),
    video_consultation: String(bit(merged.video_consultation)),
    discount_available: bit(merged.discount_available),
    hide_discount_icon: isSet(merged.hide_discount_icon),
    cashless: isSet(merged.cashless),
    covered_by_insurance: isSet(merged.covered_by_insurance),
    covered_by_campaign: isSet(merged.covered_by_campaign),
  };
}

/** A booking made as a guest, on the terms that the user's health plan gives. Unchanged if those cannot be had. */
export async function onInsuredTerms(booking: BookingObject, token: Token) {
  const profile = await getDoctorDetail(booking.doc_id, token).catch(() => undefined);
  const location = profile?.doc?.bookable_hospitals?.find(({ hospital_id }) =>
    isSameId(hospital_id, booking.hospital_id),
  );
  return location ? withLocation(booking, location) : booking;
}
