/*
 * Draws the parts of the confirmation screen that do not deal with payment: the success title, the
 * appointment's time and kind, the invitation to upload records, and the placeholder shown during
 * loading. They hold no state and load nothing; the screen passes in the appointment and the
 * callback. The card frames come from OutlinedCard, and the styles at the end are shared between
 * the real cards and the placeholder.
 */
import Calendar from "lucide-react-native/icons/calendar";
import Clock from "lucide-react-native/icons/clock";
import Hospital from "lucide-react-native/icons/hospital";
import Plus from "lucide-react-native/icons/plus";
import Video from "lucide-react-native/icons/video";
import { StyleSheet, View } from "react-native";

import { SUCCESS_CHECK } from "@/assets/illustrations";
import { outlined, OutlinedCard } from "@/components/layout/OutlinedCard";
import { SkeletonBlock } from "@/components/skeletons/SkeletonBlock";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { HOURS_12_FORMAT } from "@/services/constants";
import { formatServerTime } from "@/services/dates/zones";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";
import { Skeleton } from "@foundation/pulse/Skeleton";

import { isOnline, type Confirmed } from "./confirmationFacts";
import { IconLine } from "./IconLine";

const { gray, additional } = Colors.content;

export function SuccessCard({ title }: { title: string }) {
  return (
    <View style={styles.success}>
      <Picture source={SUCCESS_CHECK} size={80} />
      <AppText role="heading" variant="h2SemiBold" align="center" color={gray.emphasis}>
        {title}
      </AppText>
    </View>
  );
}

/**
 * Shows one start value twice, as a day and as a 12-hour time. Only is_video_consultation "1"
 * counts as online, so a record without that field reads as a clinic visit.
 */
export function AppointmentCard({ appointment }: { appointment: Confirmed }) {
  // The screen shows this card when either the start or the consultation kind is known, so the
  // start can be missing here. The default then gives the formatter an empty string instead of
  // undefined.
  const { start = "" } = appointment;
  return (
    <OutlinedCard title="Appointment Details">
      <View style={[outlined.row, styles.when]}>
        <IconLine icon={Calendar} text={formatServerTime(start, "DD MMM YYYY")} />
        <IconLine icon={Clock} text={formatServerTime(start, HOURS_12_FORMAT)} />
      </View>
      {isOnline(appointment) ? (
        <IconLine icon={Video} text="Online Consultation" />
      ) : (
        <IconLine icon={Hospital} text="Clinic Consultation" />
      )}
    </OutlinedCard>
  );
}

export function MedicalRecordsCard({ onUpload }: { onUpload: () => void }) {
  return (
    <OutlinedCard title="Share Medical Records">
      <AppText color={gray.secondary}>
        Help your doctor provide better care by sharing your medical history and test results before your appointment.
      </AppText>
      <Touchable onPress={onUpload} style={styles.upload}>
        <Plus size={18} color={additional.white} />
        <AppText variant="body2Medium" color={additional.white}>
          Upload Medical Record
        </AppText>
      </Touchable>
      <AppText variant="captionRegular" align="center" color={gray.secondary}>
        Your records are encrypted and secure
      </AppText>
    </OutlinedCard>
  );
}

/**
 * Imitates the layout of the loaded page so that little moves when the real cards arrive. The 80
 * by 80 block with radius 40 is a circle of the same size as the success picture. The three
 * heights also serve as React keys, so they must stay different from each other.
 */
export function ConfirmationSkeleton() {
  return (
    <Skeleton style={styles.skeleton}>
      <View style={styles.success}>
        <SkeletonBlock width={80} height={80} radius={40} />
        <SkeletonBlock width="85%" height={48} />
      </View>
      {[50, 24, 120].map((height) => (
        <OutlinedCard key={height}>
          <SkeletonBlock width="50%" height={20} />
          <SkeletonBlock height={height} />
        </OutlinedCard>
      ))}
    </Skeleton>
  );
}

const styles = StyleSheet.create({
  success: { alignItems: "center", gap: 16, padding: 16, paddingBottom: 8 },
  when: { gap: 24 },
  upload: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    padding: 12,
    borderRadius: 8,
    backgroundColor: Colors.background.accent.emphasis,
  },
  skeleton: { gap: 16 },
});
