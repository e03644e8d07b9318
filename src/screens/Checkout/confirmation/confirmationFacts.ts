import { type Amount, readAmount } from "@/model/amount";
import type { BookedAppointment } from "@/model/booking";
import { PAYMENT_CASH } from "@/services/constants";
import { plainPrice } from "@/services/texts/price";

export type Confirmed = Partial<BookedAppointment>;

export const isOnline = (appointment: Confirmed) => appointment.is_video_consultation === "1";
export const isPaid = (appointment: Confirmed) => appointment.is_paid === "1";
export const isCash = (appointment: Confirmed) => appointment.paid_from === PAYMENT_CASH;

export const doctorOf = ({ doc_title, doc_name }: Confirmed) => [doc_title, doc_name].filter(Boolean).join(" ");

/** False for a record of little more than an id, which is all there is when its reload has failed. */
export const isDescribed = ({ start, is_video_consultation }: Confirmed) => Boolean(start ?? is_video_consultation);

export function titleOf(appointment: Confirmed, rescheduled: boolean) {
  const kind = isOnline(appointment) ? "Online Consultation" : "In-Person Consultation";
  const title = `${isDescribed(appointment) ? kind : "Consultation"} ${rescheduled ? "Rescheduled" : "Confirmed"}`;
  return appointment.doc_name ? `${title} with ${doctorOf(appointment)}` : title;
}

/** Without a discount the fee is the price. */
export function afterDiscount({
  consultation_fee,
  discount,
}: Partial<Record<"consultation_fee" | "discount", Amount>> = {}) {
  const fee = readAmount(consultation_fee);
  return fee === undefined ? undefined : fee - (readAmount(discount) ?? 0);
}

/** What was paid, or else what is due in the server's words. */
export function amountOf(appointment: Confirmed) {
  const { payment_details: details } = appointment;
  return isPaid(appointment) ? plainPrice(afterDiscount(details)) : details?.payment_amount_str;
}

export const offersOnlinePayment = (appointment: Confirmed) =>
  !isPaid(appointment) && isCash(appointment) && Boolean(appointment.discount_text && appointment.payment_url);

/**
 * The appointment after the gateway has reported its payment, of which the server may hear late. It counts as paid, but only the
 * server can say how much.
 */
export const asPaidOnline = <Appointment extends Confirmed>(appointment: Appointment): Appointment =>
  isPaid(appointment)
    ? appointment
    : { ...appointment, is_paid: "1", paid: "1", paid_from: "ONLINE", payment_details: undefined };
