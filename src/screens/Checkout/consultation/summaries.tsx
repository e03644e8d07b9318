import { clinic, video } from "@/assets/imageAssets";
import { isSet } from "@/model/flags";
import type { InstantSpeciality } from "@/model/instantCall";
import { formatDateForDisplay, formatTime } from "@/services/dates/slotTexts";
import { useAppSelector } from "@/state/hooks";
import { BookingSummary } from "@/widgets/checkout/BookingSummary";
import { settings } from "@platform/settings";

const INSTANT_CALL_ICON = `${settings.CONTENT_URL || settings.API_BASE_URL}speciality/instant_call_icon.png`;

/** Heads the appointment step. */
export function SpecialityInfo({ selectedSpeciality }: { selectedSpeciality?: InstantSpeciality }) {
  if (!selectedSpeciality) return <ConsultationSummary />;
  return (
    <BookingSummary icon={selectedSpeciality.specialization_icon} title={selectedSpeciality.specialization_name} />
  );
}

/** Heads the payment step. */
export function PaymentSummary({ isInstantCall, displayName = "" }: { isInstantCall: boolean; displayName?: string }) {
  if (!isInstantCall) return <ConsultationSummary />;
  return <BookingSummary icon={INSTANT_CALL_ICON} title={`Booking instant call for ${displayName}`} />;
}

/** The doctor, the clinic and the slot that the store holds. */
function ConsultationSummary() {
  const { doctor, hospital, slot } = useAppSelector((state) => state.booking.bookingInfo);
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
