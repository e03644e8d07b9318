/*
 * Draws one doctor's appointment in the older list as a pressable card with date block, badges,
 * doctor, hospital, fee, patient and time, followed by a feedback chip and action buttons. What
 * the buttons say and do comes from `rowButtons`, and the status badge from
 * `getAppointmentStatus`, so the card itself holds no booking rules. A press is passed with the
 * appointment record to the matching handler in `actions`.
 */
import { StyleSheet, View } from "react-native";

import { IC_FLASH } from "@/assets/imageAssets";
import { Button } from "@/components/buttons/Button";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { commonStyles } from "@/components/tokens/commonStyles";
import { isInstantConsultation, type LegacyAppointmentRecord } from "@/model/appointment";
import { getAppointmentListingDate, getAppointmentListingDayAndTime } from "@/services/dates/format";
import { convertToLocalTime } from "@/services/dates/zones";
import { UNKNOWN } from "@/services/texts/price";
import { useHasRung } from "@/widgets/calls/useHasRung";
import { FeedbackChip } from "@/widgets/visitFeedback/FeedbackChip";
import { useFeedbackActions } from "@/widgets/visitFeedback/useFeedbackActions";
import { Picture } from "@foundation/pictures/Picture";
import { PressableCard } from "@foundation/press/PressableCard";
import { besideText } from "@foundation/text/enlarged";

import { classic } from "../shared/classicStyles";
import { factsOf } from "../shared/olderAppointment";
import { getAppointmentStatus, rowButtons, type RowAction } from "./rowRules";
import type { LegacyRow } from "./useLegacyAppointments";

/**
 * Typing `actions` over `RowAction` makes the compiler demand a handler for every action a row
 * button can name, plus `open` for the card itself. `now` comes from the list, so all rows judge
 * time limits by the same clock.
 */
type Props = {
  row: LegacyRow;
  now: number;
  actions: Record<RowAction | "open", (appointment: LegacyAppointmentRecord) => void>;
};

export function AppointmentListingItem({ row, now, actions }: Props) {
  const { appointment } = row;
  // Supplies extra styles for the line that holds the hospital and the fee side by side. They are
  // applied to both the row and the hospital text, so the two belong together.
  const room = besideText();
  // Passed on to `rowButtons`, where it has a say in whether an upcoming video visit can be
  // joined.
  const hasRung = useHasRung(appointment.AppoId);
  const feedback = useFeedbackActions({
    appointment,
    appointmentId: appointment.AppoId,
    docName: appointment.doc_Name,
  });
  const { doctorName } = factsOf(appointment);
  // Converted once and used for both the date block and the day and time line, so the two cannot
  // disagree about the day.
  const start = convertToLocalTime(appointment.start);
  // Relies on the formatted date being day and month with one space between: "12 Mar" becomes "12"
  // and "MAR". Further words would be dropped.
  const [day, month] = getAppointmentListingDate(start).toUpperCase().split(" ");

  // Empty values are handled in place: a missing fee shows the `UNKNOWN` text, and a missing
  // patient name is filtered out together with its separator. The key on the feedback chip makes
  // React build a fresh chip if this row is reused for another appointment, so no state carries
  // over. Buttons are keyed by their text, which therefore has to be unique within a row.
  return (
    <PressableCard
      label={`Appointment with ${doctorName}`}
      onPress={() => actions.open(appointment)}
      style={classic.card}
    >
      <View style={styles.top}>
        <View style={styles.date}>
          <CustomFontTextView style={styles.day}>{day}</CustomFontTextView>
          <CustomFontTextView style={commonStyles.normalHeadingText}>{month}</CustomFontTextView>
        </View>
        <View style={styles.texts}>
          <Badges appointment={appointment} />
          <CustomFontTextView variant="strong">{doctorName}</CustomFontTextView>
          <View style={[classic.row, room.row]}>
            <CustomFontTextView numberOfLines={1} variant="muted" style={[classic.fill, room.text]}>
              {appointment.hospital_name}
            </CustomFontTextView>
            <CustomFontTextView style={commonStyles.normalHeadingText}>
              {`Fee: ${appointment.payment_amount_str || UNKNOWN}`}
            </CustomFontTextView>
          </View>
          <CustomFontTextView variant="muted">
            {[appointment.PatientName, getAppointmentListingDayAndTime(start)].filter(Boolean).join(" . ")}
          </CustomFontTextView>
        </View>
      </View>
      <FeedbackChip key={appointment.AppoId} appointment={appointment} {...feedback} />
      {rowButtons(row, now, hasRung).map(({ action, ...button }) => (
        <Button
          key={button.text}
          look="navy"
          color={button.color}
          size="medium"
          disabled={!action}
          onPress={action && (() => actions[action](appointment))}
        >
          {button.text}
        </Button>
      ))}
    </PressableCard>
  );
}

/**
 * Shows the status pill on the left and the instant consultation mark on the right; either can
 * appear without the other.
 */
function Badges({ appointment }: { appointment: LegacyAppointmentRecord }) {
  const status = getAppointmentStatus(appointment);
  const isInstant = isInstantConsultation(appointment);
  // Returning null matters for the layout: an empty row would still take up a gap above the
  // doctor's name. A status can exist without text, as with an insured visit whose insurance state
  // is missing, and it then counts as no status.
  if (!status?.text && !isInstant) return null;

  // The pill uses a ternary ending in null because `&&` on an empty text would leave a bare string
  // inside a View, which React Native does not allow.
  return (
    <View style={classic.row}>
      {status?.text ? (
        <View style={[classic.badge, styles.pill, { backgroundColor: status.fill }]}>
          {status.icon && <Picture source={status.icon} style={styles.pillIcon} />}
          <CustomFontTextView variant="body" style={[styles.pill, { color: status.color }]}>
            {status.text}
          </CustomFontTextView>
        </View>
      ) : null}
      {isInstant && (
        <View style={styles.flash}>
          <Picture source={IC_FLASH} size={14} label="Instant consultation" />
        </View>
      )}
    </View>
  );
}

/**
 * `pill` is used on both the badge and its text so that a long status shrinks to fit the row. The
 * automatic left margin on `flash` pushes the mark to the right edge, even when there is no pill.
 */
const styles = StyleSheet.create({
  top: { flexDirection: "row", alignItems: "flex-start", gap: 12 },
  date: {
    width: 58,
    alignItems: "center",
    paddingVertical: 10,
    borderRadius: 8,
    backgroundColor: ClassicColors.disabled_color,
  },
  day: { ...commonStyles.BoldStyle, fontSize: 22, color: ClassicColors.title_color },
  texts: { flex: 1, gap: 4 },
  pill: { flexShrink: 1 },
  pillIcon: { width: 13, height: 12 },
  flash: { marginLeft: "auto", padding: 5, borderRadius: 4, backgroundColor: ClassicColors.flash_tint },
});
