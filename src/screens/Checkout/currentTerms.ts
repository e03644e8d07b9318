import { fetchAppointmentDetail } from "@/api/appointments";
import { Refusal } from "@/api/core/failures";
import type { Token } from "@/api/core/headers";
import { getAppointmentInfoForBooking } from "@/api/slots";
import type { Amount } from "@/model/amount";
import type { BookingObject } from "@/model/booking";
import { isSet, type ServerId } from "@/model/flags";
import { isInsured, type UserRecord } from "@/model/user";
import { loadUser } from "@/services/account/loadUser";
import { confirmFee } from "@/services/orders/confirmFee";
import { lookUpFirst } from "@/services/orders/lookUpFirst";
import { mergeUser } from "@/state/slices/user";
import { isSignedIn, store } from "@/state/store";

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

/** Only the account tells whether a plan was connected elsewhere. */
async function hasPlan(user: UserRecord) {
  if (isInsured(user)) return true;
  const account = await lookUpFirst(loadUser(user.token));
  if (!account || !isInsured(account) || !isSignedIn(user)) return false;
  store.dispatch(mergeUser(account));
  return true;
}

interface Shown {
  booking: Booking;
  /** The appointment that the booking completes. */
  unpaidId?: ServerId;
  feeOf: (booking: Booking) => Amount;
  show: (renewed: Booking) => void;
  /** For a checkout that knows of no health plans. */
  showCovered?: (renewed: Booking) => void;
}

/**
 * Fails, once the new terms are shown, if the price has changed, or if a health plan was connected or ended elsewhere. A plan pays
 * even for a visit in cash.
 */
export async function confirmTerms(user: UserRecord, { booking, unpaidId, feeOf, show, showCovered = show }: Shown) {
  const renewed = await lookUpFirst(onCurrentTerms(booking, user.token, unpaidId));
  if (!renewed) return;

  const wasCovered = isInsured(user) && isSet(booking.covered_by_insurance);
  const isCovered = isSet(renewed.covered_by_insurance) && (await hasPlan(user));
  if (!isSignedIn(user)) return;
  if (isCovered && !wasCovered) {
    showCovered(renewed);
    throw new Refusal({ message: "Your health plan covers this visit. Please check the details and confirm again." });
  }
  await confirmFee({
    shown: wasCovered && !isCovered ? undefined : feeOf(booking),
    lookUp: async () => renewed,
    feeOf,
    show,
  });
}
