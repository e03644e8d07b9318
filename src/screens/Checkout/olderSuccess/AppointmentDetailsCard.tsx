/*
 * Shows the patient, time, doctor and fee of a booked appointment. The booking supplies what is
 * known at once, while the fee waits for the appointment record that is loaded later. A cashless
 * appointment replaces the fee row with a block that strikes the price out.
 */
import type { LucideIcon } from "lucide-react-native";
import Banknote from "lucide-react-native/icons/banknote";
import Clock from "lucide-react-native/icons/clock";
import Stethoscope from "lucide-react-native/icons/stethoscope";
import User from "lucide-react-native/icons/user";
import { StyleSheet, View } from "react-native";

import { Divider } from "@/components/layout/Divider";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { isPositive } from "@/model/amount";
import type { AppointmentDetailRecord } from "@/model/appointment";
import type { BookingObject } from "@/model/booking";
import { isSet } from "@/model/flags";
import { isInsured } from "@/model/user";
import { formatOrEmpty, readDate } from "@/services/dates/readDate";
import { pkrCommaSeparatedCurrency } from "@/services/texts/price";
import { useUser } from "@/state/hooks";

import { slotStartOf } from "../bookingFacts";
import { classic, ClassicCard } from "../ClassicCard";

type Props = {
  booking: Partial<BookingObject>;
  /**
   * Undefined until the record has loaded. The fee row shows a loading text meanwhile, and the
   * other rows are filled without it.
   */
  appointment: AppointmentDetailRecord | undefined;
  patientName: string | null | undefined;
  isVideo: boolean;
};

/**
 * The order of the checks matters: a campaign or an insured video call is free whatever amounts
 * the record holds. After that a video visit shows total_paid, and a clinic visit shows what is
 * due there. With a consultation_fee of 1500 and a balance of 900, a discounted clinic visit shows
 * 1500 and any other clinic visit shows 900.
 */
function feeText({ booking, appointment, isVideo }: Props, insured: boolean) {
  if (!appointment) return "loading.......";
  const isCoveredCall = insured && booking.covered_by_insurance && isSet(booking.video_consultation);
  if (appointment.covered_by_campaign || isCoveredCall) return "FREE";

  const details = appointment.payment_details;
  if (isVideo) return `${pkrCommaSeparatedCurrency(details?.total_paid)} (Paid Online)`;
  const due = appointment.is_discounted_appointment ? details?.consultation_fee : details?.balance;
  return `${pkrCommaSeparatedCurrency(due)} (To be paid at clinic)`;
}

export function AppointmentDetailsCard(props: Props) {
  const { booking, appointment, patientName, isVideo } = props;
  // The hook is called here and its result passed on, since feeText is a plain function and
  // returns early.
  const insured = isInsured(useUser());
  const place = booking.video_consultation === "1" ? "(Video consultation)" : `at ${booking.hospital_name ?? ""}`;

  // Until the record arrives, appointment?.cashless is undefined, so the ordinary fee row stands
  // first and may give way to the cashless block. A booking fee that isn't positive is passed on
  // as undefined, which keeps a struck-out zero off the card.
  return (
    <ClassicCard title="Appointment Details">
      <Row icon={User} heading="Patient Name" value={patientName ?? ""} />
      <Row
        icon={Clock}
        heading="Appointment Time"
        value={formatOrEmpty(readDate(slotStartOf(booking)), "DD MMM YYYY, h:mm A")}
      />
      <Row icon={Stethoscope} heading="Doctor Name" value={`${booking.doc_name ?? ""} ${place}`} />
      {appointment?.cashless ? (
        <Cashless fee={isPositive(booking.fee) ? pkrCommaSeparatedCurrency(booking.fee) : undefined} />
      ) : (
        <Row
          icon={Banknote}
          heading={isVideo ? "Video Consultation Fee" : "Appointment Fee"}
          value={feeText(props, insured)}
        />
      )}
    </ClassicCard>
  );
}

/**
 * The icon prop is renamed with a capital because JSX reads a lower-case tag as a built-in
 * element, not as a component held in a variable.
 */
function Row({ icon: Icon, heading, value }: { icon: LucideIcon; heading: string; value: string }) {
  return (
    <View style={classic.row}>
      <Icon size={20} color={ClassicColors.app_blue} />
      <View style={classic.fill}>
        <CustomFontTextView variant="note">{heading}</CustomFontTextView>
        <CustomFontTextView variant="strong">{value}</CustomFontTextView>
      </View>
    </View>
  );
}

/**
 * Without a fee, both the struck-out price and the line about the deducted balance are left out,
 * as each of them quotes the amount. The word "Cashless" still stands as the total.
 */
function Cashless({ fee }: { fee: string | undefined }) {
  return (
    <>
      <CustomFontTextView variant="strong" style={styles.covered}>
        Cashless Booking - Covered in your health plan.
      </CustomFontTextView>
      <Divider />
      <View style={classic.row}>
        <CustomFontTextView variant="text" style={classic.fill}>
          Total Fee
        </CustomFontTextView>
        {fee && <CustomFontTextView variant="struck">{fee}</CustomFontTextView>}
        <CustomFontTextView variant="strong" style={styles.covered}>
          Cashless
        </CustomFontTextView>
      </View>
      {fee && (
        <CustomFontTextView variant="note">{`${fee} has been deducted from your OPD Balance`}</CustomFontTextView>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  covered: { fontSize: 16, color: ClassicColors.link_color },
});
