/*
 * Draws one booking of any kind as a card that can be pressed as a whole. The item comes ready for
 * display, so the card only decides which rows to show, by the booking's type and its video flag.
 * `onPress` gets the entire item back.
 */
import { StyleSheet } from "react-native";

import { calendar, clinic, video } from "@/assets/imageAssets";
import { Touchable } from "@foundation/press/Touchable";

import { BookingHeading, cardFrame, CardRow, Fact, PriceAndTag, StatusText } from "../shared/cardParts";
import type { AppointmentListItem } from "./listItem";

type Props = { appointment: AppointmentListItem; onPress: (appointment: AppointmentListItem) => void };

export function DoctorAppointmentCard({ appointment, onPress }: Props) {
  const { type, title, subtitle, picture, date, price, payment } = appointment;
  // A medicine order has no date row, so its status moves to the end of the price row. The other
  // kinds show it beside the date.
  const isMedicine = type === "MEDICINE_ORDER";
  const status = <StatusText {...appointment.status} />;

  return (
    <Touchable pressedOpacity={0.85} onPress={() => onPress(appointment)} style={[cardFrame, styles.spaced]}>
      <BookingHeading picture={picture} title={title} subtitle={subtitle} lines={1} />
      {!isMedicine && (
        <CardRow end={status}>
          <Fact
            icon={calendar}
            text={date}
            lines={2}
            note={type === "SURGERY" ? "(scheduled by coordinator)" : undefined}
          />
        </CardRow>
      )}
      {appointment.isVideo ? (
        <Fact icon={video} text="Video Consultation" />
      ) : (
        <Fact icon={clinic} text={appointment.clinic} />
      )}
      <CardRow end={isMedicine && status}>
        <PriceAndTag price={price} {...payment} />
      </CardRow>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  spaced: { marginBottom: 12 },
});
