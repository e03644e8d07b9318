/*
 * Lays out the facts of an appointment (patient, fee, time and place) and puts the actions that
 * belong to them beside them. Whether there is a fee field decides the arrangement. Paying is
 * passed up through onPay, while directions and the video call are opened from here. What depends
 * on time is worked out from `now` in each render, so the parent has to keep passing a fresh
 * value.
 */
import MapIcon from "lucide-react-native/icons/map";
import Video from "lucide-react-native/icons/video";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { IC_DISCOUNT } from "@/assets/imageAssets";
import { Button } from "@/components/buttons/Button";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { commonStyles } from "@/components/tokens/commonStyles";
import type { AppointmentDetailRecord } from "@/model/appointment";
import { joinVideoConsultation } from "@/navigation/NavigationService";
import { formatServerTime } from "@/services/dates/zones";
import { openDirectionsOnMap } from "@/services/device/directions";
import { pkrCommaSeparatedCurrency } from "@/services/texts/price";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

import { classic } from "../shared/classicStyles";
import { canJoin } from "../shared/olderAppointment";
import { canPayNow, offersOnlineDiscount, showsFeeField } from "./detailRules";

type Props = { appointment: AppointmentDetailRecord; now: number; hasRung: boolean; onPay: () => void };

export function DetailsBlock(props: Props) {
  const { appointment } = props;
  const hasFee = showsFeeField(appointment);
  // Built once and placed in one of two spots. With a fee it gets a row of its own below the
  // halves; without one it fills the half beside the patient's name.
  const time = (
    <Field
      heading="Appointment Date & Time"
      value={formatServerTime(appointment.start, "dddd, Do MMM YYYY, hh:mm a")}
    />
  );

  return (
    <>
      <View style={styles.halves}>
        <View style={classic.fill}>
          <Field heading="Patient's Name" value={appointment.patient_name} />
        </View>
        <View style={classic.fill}>{hasFee ? <FeeField {...props} /> : time}</View>
      </View>
      {hasFee && time}
      <LocationField {...props} />
    </>
  );
}

/**
 * The children appear under the value, which is how the fee and the location get their buttons.
 */
function Field({ heading, value, children }: { heading: string; value: string; children?: ReactNode }) {
  return (
    <View style={styles.field}>
      <CustomFontTextView variant="muted">{heading}</CustomFontTextView>
      <CustomFontTextView variant="strong">{value}</CustomFontTextView>
      {children}
    </View>
  );
}

function FeeField({ appointment, now, onPay }: Props) {
  // A receipt link is taken as the sign of payment: the amount paid replaces the doctor's fee, and
  // neither discount nor pay button is offered.
  if (appointment.receipt_link)
    return <Field heading="Fee" value={pkrCommaSeparatedCurrency(appointment.paid_amount)} />;

  // The discount and the button have separate rules, so one can show without the other as the
  // start comes closer.
  return (
    <Field heading="Fee" value={pkrCommaSeparatedCurrency(appointment.doc_fee)}>
      {offersOnlineDiscount(appointment, now) && (
        <View style={styles.discount}>
          <Picture source={IC_DISCOUNT} size={12} tintColor={ClassicColors.link_color} />
          <CustomFontTextView style={styles.discountText}>
            {`${pkrCommaSeparatedCurrency(appointment.fee_after_discount)} if you pay online`}
          </CustomFontTextView>
        </View>
      )}
      {canPayNow(appointment, now) && (
        <Button look="navyOutlined" size="medium" onPress={onPay} style={styles.action}>
          Pay Now
        </Button>
      )}
    </Field>
  );
}

/**
 * The address shows unless the flag is "1", but the map needs exactly "0" and both coordinates. A
 * record without the flag therefore shows its address and no map link. The join button depends on
 * canJoin alone and needs no address.
 */
function LocationField({ appointment, now, hasRung }: Props) {
  // The record's key has a space inside it, so it must be quoted exactly like this and renamed to
  // be usable.
  const { is_video_consultation, lat, lng, "clinic_ address": address } = appointment;

  // The address and the map end in null instead of using &&, because an empty string left over by
  // && would be a bare string outside a text component, which React Native does not accept.
  return (
    <Field heading="Location" value={appointment.hospital_name}>
      {is_video_consultation !== "1" && address ? (
        <CustomFontTextView numberOfLines={4} variant="muted">
          {address}
        </CustomFontTextView>
      ) : null}
      {is_video_consultation === "0" && lat && lng ? (
        <Touchable onPress={() => openDirectionsOnMap(lat, lng)} style={[classic.badge, styles.action, styles.map]}>
          <MapIcon size={14} color={ClassicColors.link_color} />
          <CustomFontTextView variant="linkSmall">See on map</CustomFontTextView>
        </Touchable>
      ) : null}
      {canJoin(appointment, now, hasRung) && (
        <Button
          look="navy"
          size="medium"
          icon={Video}
          onPress={() => joinVideoConsultation(appointment)}
          style={styles.action}
        >
          join video consultation
        </Button>
      )}
    </Field>
  );
}

/**
 * flexShrink lets a long discount text wrap beside its icon instead of running out of the half,
 * and alignSelf keeps the map link as narrow as its content.
 */
const styles = StyleSheet.create({
  halves: { flexDirection: "row", gap: 12 },
  field: { gap: 3 },
  action: { marginTop: 6 },
  discount: { flexDirection: "row", alignItems: "center", gap: 4 },
  discountText: { ...commonStyles.BoldStyle, flexShrink: 1, fontSize: 10, color: ClassicColors.link_color },
  map: { alignSelf: "flex-start", paddingVertical: 6, backgroundColor: ClassicColors.aqua_white },
});
