/*
 * Confirms a stored reminder: it thanks the patient, names the day and the doctor, and offers a
 * way back to the appointments. It holds no state and saves nothing; by the time it is shown the
 * server has already accepted the date.
 */
import { StyleSheet, View } from "react-native";

import { REMINDER_SET } from "@/assets/illustrations";
import { IC_MAIN_LOGO } from "@/assets/imageAssets";
import { Screen } from "@/components/layout/Screen";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { GENERAL_DATE_FORMAT } from "@/services/constants";
import { getDesiredFormattedDate, getMomentCalendarDayWithoutTime } from "@/services/dates/format";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";
import { useToday } from "@foundation/timing/useToday";

import { classic } from "../shared/classicStyles";

/**
 * `date` is the day that was sent to the server, still in the general date format.
 */
type Props = { date: string; doctorName: string; onDone: () => void };

export function ReminderSet({ date, doctorName, onDone }: Props) {
  // Joins a calendar wording of the day, worked out against today, with a short date. The second
  // half turns 2031-03-05 into "05 Mar".
  const day = `${getMomentCalendarDayWithoutTime(date, useToday())}, ${getDesiredFormattedDate(date, GENERAL_DATE_FORMAT, "DD MMM")}`;

  // JSX drops line breaks between elements, so the text after the bold day is a string that brings
  // its own leading space. Without it the day and "about" would run together.
  return (
    <Screen edges={["bottom"]} contentStyle={styles.content}>
      <View style={styles.message}>
        <Picture source={REMINDER_SET} size={70} />
        <CustomFontTextView role="heading" variant="title" style={styles.thanks}>
          Thank you
        </CustomFontTextView>
        <CustomFontTextView variant="body" style={classic.centred}>
          We will remind you on <CustomFontTextView variant="strong">{day}</CustomFontTextView>
          {` about your appointment with ${doctorName}`}
        </CustomFontTextView>
        <Touchable onPress={onDone}>
          <CustomFontTextView variant="linkSmall" style={styles.link}>
            Back to my appointments
          </CustomFontTextView>
        </Touchable>
      </View>
      <Picture source={IC_MAIN_LOGO} label="Heliva" style={styles.logo} />
      <CustomFontTextView variant="muted" style={classic.centred}>
        Use heliva for your future medical needs to get great care
      </CustomFontTextView>
    </Screen>
  );
}

/**
 * `flex: 1` gives the message all the spare height, which centres it and pushes the logo and
 * closing line to the bottom.
 */
const styles = StyleSheet.create({
  content: { alignItems: "center", gap: 10, padding: 24 },
  message: { flex: 1, alignItems: "center", justifyContent: "center", gap: 16 },
  thanks: { fontSize: 24 },
  link: { marginTop: 12, fontSize: 14 },
  logo: { width: 80, height: 18 },
});
