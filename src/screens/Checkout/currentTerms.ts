import { fetchAppointmentDetail } from "@/api/appointments";
import type { Token } from "@/api/core/headers";
import { getAppointmentInfoForBooking } from "@/api/slots";
import type { Amount } from "@/model/amount";
import type { BookingObject } from "@/model/booking";
import { isSet, type ServerId } from "@/model/flags";
import { isInsured, type UserRecord } from "@/model/user";
import { confirmFee } from "@/services/orders/confirmFee";
import { lookUpFirst } from "@/services/orders/lookUpFirst";
import { isSignedIn } from "@/state/store";

type Booking = Partial<BookingObject>;

/** The booking at the price and with the cover of now. An appointment that is not paid yet keeps those at which it was booked. */
async function onCurrentTerms(booking: Booking, token: Token, unpaidId?: ServerId): Promise<Booking> {
  if (unpaidId !== undefined) {
    const visit = await fetchAppointmentDetail(unpaidId, token);
    return {
      ...booking,
      fee: visit.price,
      app_payable_fee: String(visit.fee_after_discount),
      discount_available: Number(visit.is_discounted_appointment),
      cashless: booking.cashless && visit.cashless !== false,
      covered_by_insurance: booking.covered_by_insurance && visit.is_insured_appointment !== false,
    };
  }
  const { doc_id: doctorId, hospital_id: hospitalId, date, time, duration } = booking;
  const { doc } = await getAppointmentInfoForBooking({ doctorId, hospitalId, token });
  return { ...booking, ...doc, date, time, duration };
}

interface Shown {
  booking: Booking;
  /** The appointment that the booking completes. */
  unpaidId?: ServerId;
  feeOf: (booking: Booking) => Amount;
  show: (renewed: Booking) => void;
}

/** Fails, once the new terms are shown, if the price has changed, or if the health plan that was to pay has ended. */
export async function confirmTerms(user: UserRecord, { booking, unpaidId, feeOf, show }: Shown) {
  const renewed = await lookUpFirst(onCurrentTerms(booking, user.token, unpaidId));
  if (!renewed || !isSignedIn(user)) return;
  const hasPlanEnded = isInsured(user) && isSet(booking.covered_by_insurance) && !isSet(renewed.covered_by_insurance);
  await confirmFee({
    shown: hasPlanEnded ? undefined : feeOf(booking),
    lookUp: async () => renewed,
    feeOf,
    show,
  });
}
