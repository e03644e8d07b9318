/*
 * Lays out one booking from top to bottom: heading, facts, payment, the buttons that apply,
 * medical records and the date it was made. The record's fields and the rules in bookingRules
 * decide which parts appear, and presses go to the matching function in actions with the record.
 * The card keeps a coarse clock for the parts that change with time, while the pay button runs its
 * own.
 */
import { StyleSheet, View } from "react-native";

import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import type { BookingDetailRecord } from "@/model/bookingRecord";
import { useHasRung } from "@/widgets/calls/useHasRung";
import { Touchable } from "@foundation/press/Touchable";
import { useNow } from "@foundation/timing/useNow";

import { formatBookedOnDate, toBool } from "../shared/bookingFields";
import { BookingHeading, cardFrame, CardRow } from "../shared/cardParts";
import { groupByUploader } from "./attachments";
import { ClaimState, RefundNote, ToastBanner } from "./banners";
import { BookingFacts } from "./BookingFacts";
import { BookingOptions } from "./BookingOptions";
import { canBookAnother, canStartConsultation, isAppointment, isPast, lastTimedChange } from "./bookingRules";
import { CardButton } from "./CardButton";
import { MedicalRecordsSection } from "./MedicalRecordsSection";
import { PayButton } from "./PayButton";
import { PaymentSummary } from "./PaymentSummary";
import type { BookingActions } from "./useBookingActions";

type Props = { detail: BookingDetailRecord; actions: BookingActions };

/**
 * Coarse enough to redraw the whole card rarely: a window that opens after 20 seconds can be
 * noticed at the 30-second tick. The countdown needs whole seconds, so PayButton keeps a separate
 * clock and redraws only itself.
 */
const TICK_MS = 15_000;

/** One booking of any kind, with the actions that the server allows. */
export function BookingCard({ detail, actions }: Props) {
  // One reading of the time serves both the start button and the view or upload mode, so the two
  // agree within a render.
  const now = useNow(TICK_MS, lastTimedChange(detail));
  const hasRung = useHasRung(detail.id);
  // Flags go through toBool because the server can send them as text, and the string "0" is truthy
  // in JavaScript.
  const isActive = !toBool(detail.is_canceled);
  // When this is false, the records section gets no upload callback. It then shows existing
  // records only, or nothing at all if there are none.
  const takesRecords = isAppointment(detail) && isActive;

  return (
    <View style={cardFrame}>
      <Header detail={detail} actions={actions} />
      <BookingFacts detail={detail} />
      <PaymentSummary detail={detail} />
      {canStartConsultation(detail, now, hasRung) && (
        <CardButton text="Start Consultation" onPress={() => actions.startConsultation(detail)} />
      )}
      {canBookAnother(detail) && (
        <CardButton text={detail.bookable_label || "Book Another"} onPress={() => actions.bookAnother(detail)} />
      )}
      {toBool(detail.refund) && <RefundNote />}
      <ClaimState detail={detail} />
      <PayButton detail={detail} onPress={() => actions.pay(detail)} />
      {detail.toast_text ? <ToastBanner text={detail.toast_text} backgroundColor={detail.payment_mode_color} /> : null}
      <MedicalRecordsSection
        mode={isPast(detail, now) ? "view" : "upload"}
        groups={groupByUploader(detail.attachments)}
        onAddMedicalRecord={takesRecords ? (category) => actions.upload(detail, category) : undefined}
      />
      {isActive && toBool(detail.show_prescription_request_button) && (
        <PrescriptionButton detail={detail} actions={actions} />
      )}
      {detail.booking_date && !isAppointment(detail) ? (
        <AppText variant="captionRegular" color={Colors.content.gray.secondary} style={styles.apart}>
          {`${detail.booking_type === "SURGERY" ? "Booked on" : "Placed on"}: ${formatBookedOnDate(detail.booking_date)}`}
        </AppText>
      ) : null}
    </View>
  );
}

function Header({ detail, actions }: Props) {
  const { thumbnail, title, subtitle } = detail;
  const heading = <BookingHeading picture={thumbnail} title={title} subtitle={subtitle} lines={2} />;
  // Other kinds get the bare heading, with neither a profile to open nor an options menu.
  if (!isAppointment(detail)) return heading;

  // The options button sits beside the touchable heading, not inside it, so each has its own
  // press. An empty subtitle is dropped from the label, so it does not end in a stray comma.
  return (
    <CardRow end={<BookingOptions detail={detail} actions={actions} />}>
      <Touchable
        label={[`View ${title}'s profile`, subtitle].filter(Boolean).join(", ")}
        onPress={() => actions.viewProfile(detail)}
      >
        {heading}
      </Touchable>
    </CardRow>
  );
}

function PrescriptionButton({ detail, actions }: Props) {
  // The button stays visible when requesting is not enabled, but it is disabled and its text says
  // that the request was sent.
  const texts = toBool(detail.enable_prescription_request_button)
    ? { text: "Request Prescription" }
    : { text: "Prescription Request Sent to your Doctor", disabled: true };

  return (
    <CardButton
      {...texts}
      commits
      look="secondary"
      onPress={() => actions.requestPrescription(detail)}
      style={styles.apart}
    />
  );
}

const styles = StyleSheet.create({
  apart: { marginTop: 6 },
});
