/*
 * Draws the doctor's part of an appointment card: the picture with its rating, the badges, the
 * name and the specialization, with a menu slot beside them. It holds no state. The caller hands
 * in the appointment, the time and the ring flag, and the countdown text is worked out from them
 * on each render. Everything but the menu sits in one touch target that calls onPress; the menu is
 * its sibling, so it takes its own presses.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { IC_FLASH } from "@/assets/imageAssets";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { classicTypography } from "@/components/tokens/classicTypography";
import { isInstantConsultation, type AppointmentDetailRecord } from "@/model/appointment";
import { capitalize } from "@/services/texts/text";
import { DocImageWithRating } from "@/widgets/doctors/DocImageWithRating";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

import { classic } from "../shared/classicStyles";
import { factsOf, hasEnded } from "../shared/olderAppointment";
import { reminderCountdown } from "./detailRules";

type Props = {
  appointment: AppointmentDetailRecord;
  /**
   * Passed in, not read from the clock here, so that blocks given the same value judge the
   * appointment by the same moment.
   */
  now: number;
  /**
   * Once true, the countdown badge is withheld, however near the start is.
   */
  hasRung: boolean;
  menu: ReactNode;
  onPress: () => void;
};

export function DoctorBlock({ appointment, now, hasRung, menu, onPress }: Props) {
  // The recommendation field is compared with the string "0", so a missing value still lets the
  // feedback show.
  const { doc_pic, doc_education, doc_specialization, feedback_percentage, user_who_recommended } = appointment;
  // A countdown is never an empty string (its lowest is "0h 0m"), so the plain truth test below
  // hides the badge only for undefined.
  const countdown = hasRung ? undefined : reminderCountdown(appointment, now);

  return (
    <View style={styles.block}>
      <Touchable onPress={onPress} style={[styles.block, classic.fill]}>
        <DocImageWithRating
          doc={{ pic: doc_pic ?? "", feedback_percentage }}
          showFeedback={user_who_recommended !== "0"}
        />
        <View style={styles.texts}>
          {hasEnded(appointment) && (
            <CustomFontTextView variant="linkSmall" style={[classic.badge, styles.ended]}>
              {capitalize(appointment.status.toLowerCase())}
            </CustomFontTextView>
          )}
          {countdown && (
            <View style={[classic.badge, styles.reminder]}>
              <CustomFontTextView style={styles.reminderText}>
                Your Appointment is in <CustomFontTextView variant="linkSmall">{countdown}</CustomFontTextView>
              </CustomFontTextView>
            </View>
          )}
          <View style={classic.row}>
            <CustomFontTextView variant="title" style={styles.name}>
              {factsOf(appointment).doctorName}
            </CustomFontTextView>
            {isInstantConsultation(appointment) && <Picture source={IC_FLASH} size={16} label="Instant consultation" />}
          </View>
          {doc_education ? (
            <CustomFontTextView numberOfLines={1} variant="muted">
              {doc_education}
            </CustomFontTextView>
          ) : null}
          <CustomFontTextView variant="muted">{doc_specialization}</CustomFontTextView>
        </View>
      </Touchable>
      {menu}
    </View>
  );
}

/**
 * The name may shrink, so a long one gives way to the flash icon beside it and does not push it
 * out of the row.
 */
const styles = StyleSheet.create({
  block: { flexDirection: "row", alignItems: "flex-start", gap: 12 },
  texts: { flex: 1, gap: 3 },
  name: { flexShrink: 1 },
  ended: { alignSelf: "flex-start", color: ClassicColors.white, backgroundColor: ClassicColors.neutral_dark },
  reminder: { alignSelf: "flex-start", backgroundColor: ClassicColors.transparent_orange },
  reminderText: { ...classicTypography.body, fontSize: 11 },
});
