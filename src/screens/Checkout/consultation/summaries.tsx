import { clinic, video } from "@/assets/imageAssets";
import { isSet } from "@/model/flags";
import type { InstantSpeciality } from "@/model/instantCall";
import { formatDateForDisplay, formatTime } from "@/services/dates/slotTexts";
import type { BookingInfo } from "@/state/slices/booking";
import { BookingSummary } from "@/widgets/checkout/BookingSummary";
import { settings } from "@platform/settings";

const INSTANT_CALL_ICON = `${settings.CONTENT_URL || settings.API_BASE_URL}speciality/instant_call_icon.png`;

type Summary = { booking: BookingInfo };

/** Heads the appointment step. */
export function SpecialityInfo({ booking, selectedSpeciality }: Summary & { selectedSpeciality?: InstantSpeciality }) {
  if (!selectedSpeciality) return <ConsultationSummary booking={booking} />;
  return (
    <BookingSummary icon={selectedSpeciality.specialization_icon} title={selectedSpeciality.specialization_name} />
  );
}

/** Heads the payment step. */
export function PaymentSummary({
  booking,
  isInstantCall,
  displayName = "",
}: Summary & { isInstantCall: boolean; displayName?: string }) {
  if (!isInstantCall) return <ConsultationSummary booking={booking} />;
  return <BookingSummary icon={INSTANT_CALL_ICON} title={`Booking instant call for ${displayName}`} />;
}

function ConsultationSummary({ booking: { doctor, hospital, slot } }: Summary) {
  const online = isSet(hospital?.is_vc);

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
