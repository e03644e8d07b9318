import { fetchAppointmentDetail } from "@/api/appointments";
import type { Token } from "@/api/core/headers";
import { getAppointmentInfoForBooking } from "@/api/slots";
import type { BookingObject } from "@/model/booking";
import type { ServerId } from "@/model/flags";

type Booking = Partial<BookingObject>;

/** The booking at the price and with the cover of now. An appointment that is not paid yet keeps those at which it was booked. */
export async function onCurrentTerms(booking: Booking, token: Token, unpaidId?: ServerId): Promise<Booking> {
  if (unpaidId !== undefined) {
    const { price, fee_after_discount, is_discounted_appointment } = await fetchAppointmentDetail(unpaidId, token);
    return {
      ...booking,
      fee: price,
      app_payable_fee: String(fee_after_discount),
      discount_available: Number(is_discounted_appointment),
    };
  }
  const { doc_id: doctorId, hospital_id: hospitalId, date, time, duration } = booking;
  const { doc } = await getAppointmentInfoForBooking({ doctorId, hospitalId, token });
  return { ...booking, ...doc, date, time, duration };
}
