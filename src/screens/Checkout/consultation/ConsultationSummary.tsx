/*
 * Sums up the stored booking as an icon, a title and two lines, following the store as it changes.
 * The clinic's is_vc flag chooses between the online and clinic wording.
 */
import { clinic, video } from "@/assets/imageAssets";
import { BookingSummary } from "@/components/checkout/BookingSummary";
import { isSet } from "@/model/flags";
import { formatDateForDisplay, formatTime } from "@/services/dates/slotTexts";
import { useAppSelector } from "@/state/hooks";

/** The doctor, the clinic and the slot that the store holds. */
export function ConsultationSummary() {
  const { doctor, hospital, slot } = useAppSelector((state) => state.booking.bookingInfo);
  const online = isSet(hospital?.is_vc);

  // An online visit leaves the place line empty, and a missing slot the time line.
  return (
    <BookingSummary
      icon={online ? video : clinic}
      title={`Book ${online ? "Online Consultation" : "Clinic Consultation"} with ${doctor?.doc_name ?? ""}`}
      lines={[
        online ? "" : hospital?.subs_name,
        slot ? `${formatDateForDisplay(slot.day)} ${formatTime(slot.slot)}` : "",
      ]}
    />
  );
}
