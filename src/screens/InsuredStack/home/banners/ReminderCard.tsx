/*
 * Reminds the patient of an earlier visit and offers to book the same doctor again, with a tip
 * below. The reminder is split between two private components: one shows the visit, the doctor and
 * the fee, the other takes just the note. Both are laid out in the frame that the carousel's cards
 * share.
 */
import { useNavigation } from "@react-navigation/native";
import Lightbulb from "lucide-react-native/icons/lightbulb";
import { StyleSheet, View } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { colorScheme } from "@/components/tokens/colorScheme";
import type { AppointmentReminderItem } from "@/model/homeCards";
import { NavigateTo } from "@/navigation/NavigationHelpers";
import { readServerTime } from "@/services/dates/zones";
import { UNKNOWN, formatPrice } from "@/services/texts/price";
import { DoctorPicture } from "@/widgets/doctors/DoctorPicture";
import { besideText } from "@foundation/text/enlarged";
import { useNow } from "@foundation/timing/useNow";

import { cardText } from "../cardText";
import { BannerButton } from "./BannerButton";
import { bannerStyles } from "./bannerStyles";

export function ReminderCard({ reminder }: { reminder: AppointmentReminderItem }) {
  return (
    <View style={bannerStyles.card}>
      <AppointmentInfo title="Appointment Reminder" appointmentInfo={reminder} />
      <RenderReminderNote note={reminder.reminder_note} />
    </View>
  );
}

/**
 * Returns a fragment, so its two rows become direct children of the card and take part in the
 * card's spacing along with the note.
 */
function AppointmentInfo({ title, appointmentInfo }: { title: string; appointmentInfo: AppointmentReminderItem }) {
  const screen = { navigation: useNavigation() };
  // The age of the visit is worded relative to this value, so the text follows the clock when the
  // hook gives a new time. Without an appointment date the whole "Visited" text is left out.
  const now = useNow();
  const { appointment_date, doctor_id: id, doctor_name, doctor_picture, doctor_fee, payable_fee } = appointmentInfo;
  // The ?? keeps a payable fee of 0 as the price; the doctor's fee steps in just for null or
  // undefined.
  const price = formatPrice(payable_fee ?? doctor_fee);
  // The struck fee appears when its text differs from the price's and is known. With a doctor's
  // fee of 1000 and a payable fee of 800, 800 is shown beside a struck 1000. With no payable fee
  // both texts are equal and nothing is struck.
  const before = formatPrice(doctor_fee);
  const room = besideText();
  // A profile can't be opened without the doctor's id, so the button leads to the search instead.
  const bookAgain = () => (id ? NavigateTo(screen, "DoctorDetail", { id }) : NavigateTo(screen, "SearchScreen"));

  return (
    <>
      <View style={[bannerStyles.row, room.row]}>
        <CustomFontTextView variant="label" style={[cardText.fill, room.text]}>
          {title}
        </CustomFontTextView>
        {Boolean(appointment_date) && (
          <CustomFontTextView numberOfLines={1} variant="caption">
            {`Visited ${readServerTime(appointment_date).from(now)}`}
          </CustomFontTextView>
        )}
      </View>
      <View style={[bannerStyles.row, room.row]}>
        <DoctorPicture uri={doctor_picture} size={44} />
        <View style={[bannerStyles.texts, room.text]}>
          <CustomFontTextView numberOfLines={1} variant="strong">
            {doctor_name}
          </CustomFontTextView>
          <View style={bannerStyles.row}>
            <CustomFontTextView variant="label">{price}</CustomFontTextView>
            {before !== price && before !== UNKNOWN && (
              <CustomFontTextView variant="caption" style={styles.struck}>
                {before}
              </CustomFontTextView>
            )}
          </View>
        </View>
        <BannerButton title="Book Now" onPress={bookAgain} />
      </View>
    </>
  );
}

/**
 * The panel and its "Pro tip" heading are drawn even when the note is undefined; the text below is
 * then empty.
 */
function RenderReminderNote({ note }: { note: string | undefined }) {
  return (
    <View style={[bannerStyles.panel, styles.note]}>
      <View style={bannerStyles.row}>
        <Lightbulb size={14} color={colorScheme.AppOrange} />
        <CustomFontTextView variant="label">Pro tip</CustomFontTextView>
      </View>
      <CustomFontTextView variant="caption">{note}</CustomFontTextView>
    </View>
  );
}

const styles = StyleSheet.create({ struck: { textDecorationLine: "line-through" }, note: { gap: 2 } });
