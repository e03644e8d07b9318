/*
 * Turns a booking's fields into the rows of facts on its card. Medicine orders branch off at once
 * to a layout built around delivery. The other kinds share a date, status, price and patient, with
 * extra rows for a clinic, surgery notes or lab details. Both layouts use the same status and
 * price helpers, so those read alike for each kind.
 */
import { StyleSheet, View } from "react-native";

import { calendar, clinic, profile, video } from "@/assets/imageAssets";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import type { BookingDetailRecord } from "@/model/bookingRecord";
import { openDirectionsOnMap, readCoordinates } from "@/services/device/directions";
import { Touchable } from "@foundation/press/Touchable";
import { besideText } from "@foundation/text/enlarged";

import { formatScheduledDate, formatValidTill, isVideoBooking, paymentLabel, toBool } from "../shared/bookingFields";
import { CardRow, Fact, PriceAndTag, StatusText } from "../shared/cardParts";
import { getBookingStatusColor } from "../shared/statusColors";
import { CodeBox } from "./banners";
import { isAppointment } from "./bookingRules";
import { HomeSampleIcon, LabVisitIcon, MapPinIcon } from "./icons";

type Props = { detail: BookingDetailRecord };

/** When, where, for whom and how much. */
export function BookingFacts({ detail }: Props) {
  const { booking_type: type, scheduled_time } = detail;
  if (type === "MEDICINE_ORDER") return <MedicineFacts detail={detail} />;

  // A lab order shows how long it is valid, with the scheduled time, or failing that the booking
  // date, as the second input. Appointments and surgeries show the scheduled time.
  const date =
    type === "LAB_ORDER"
      ? formatValidTill(detail.valid_till, scheduled_time || detail.booking_date)
      : formatScheduledDate(scheduled_time);

  return (
    <>
      <CardRow end={<Status detail={detail} />}>
        <Fact icon={calendar} text={date} lines={2} />
      </CardRow>
      {isAppointment(detail) && <Clinic detail={detail} />}
      {type === "SURGERY" && detail.notes ? (
        <AppText color={Colors.content.gray.secondary}>{detail.notes}</AppText>
      ) : null}
      <View style={[styles.apart, besideText().row]}>
        <Price detail={detail} />
        <Fact icon={profile} text={detail.patient_name} />
      </View>
      {type === "LAB_ORDER" && <LabFacts detail={detail} />}
    </>
  );
}

/**
 * A colour sent with the booking wins, and the one looked up from the status is the fallback.
 */
const Status = ({ detail: { status, status_color } }: Props) => (
  <StatusText label={status} color={status_color || getBookingStatusColor(status)} />
);

function Price({ detail }: Props) {
  const paid = toBool(detail.is_paid);
  // The paid amount counts only once the booking is paid. With is_paid "0", paid_amount "Rs. 0"
  // and total "Rs. 1,500", the row shows "Rs. 1,500". A paid booking without a paid amount also
  // falls back to the total.
  const price = (paid && detail.paid_amount) || detail.total;
  return <PriceAndTag price={price} tag={paymentLabel(detail.payment_mode)} paid={paid} />;
}

function Clinic({ detail }: Props) {
  const { address, latitude, longitude } = detail;
  const name = detail.hospital_name || detail.location_name;
  // This comes before the check for a missing place, so a video booking keeps its row without an
  // address and never gets a map link.
  if (isVideoBooking(detail)) return <Fact icon={video} text={name} lines={2} />;
  if (!name && !address) return null;

  // Stays falsy when the coordinates cannot be read, which leaves the end of the row empty.
  const mapLink = readCoordinates(latitude, longitude) && (
    <Touchable role="link" onPress={() => openDirectionsOnMap(latitude, longitude)}>
      <AppText variant="captionMedium" color={Colors.content.primary.default} style={styles.link}>
        View on Map
      </AppText>
    </Touchable>
  );

  // The address is the note only when there is a name above it. Without a name it moves up to the
  // main text, so it is not printed twice.
  return (
    <CardRow end={mapLink}>
      <Fact icon={clinic} text={name || address} note={name && address} lines={2} />
    </CardRow>
  );
}

/**
 * The discount code is for use at the reception, so it disappears once the order is paid.
 */
function LabFacts({ detail }: Props) {
  return (
    <>
      {toBool(detail.is_home_sample) ? (
        <Fact icon={<HomeSampleIcon />} text="Home Sample" />
      ) : (
        <Fact icon={<LabVisitIcon size={12} />} text="Lab Visit" />
      )}
      {detail.discount_code && !toBool(detail.is_paid) ? (
        <CodeBox tone="warning" text="Show this to lab receptionist to get discount" code={detail.discount_code} />
      ) : null}
    </>
  );
}

function MedicineFacts({ detail }: Props) {
  // The scheduled time stands in for a missing delivery date. If formatting yields nothing, that
  // empty value is passed on below, so the "Est. Delivery time" prefix does not appear alone.
  const delivery = formatScheduledDate(detail.delivery_date || detail.scheduled_time);

  return (
    <>
      <CardRow end={<Status detail={detail} />}>
        <Price detail={detail} />
      </CardRow>
      <Fact icon={profile} text={detail.patient_name} />
      <Fact icon={<MapPinIcon />} text={detail.address} lines={2} />
      <Fact icon={calendar} text={delivery && `Est. Delivery time: ${delivery}`} lines={2} />
    </>
  );
}

const styles = StyleSheet.create({
  apart: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 12 },
  link: { textDecorationLine: "underline" },
});
