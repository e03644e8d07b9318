/*
 * Maps each kind of ongoing entry to the one shared card: the components here choose a picture,
 * pick and format the texts and pass the press on, while the layout stays with the card. None of
 * them navigates or loads anything, so where a press leads is up to the parent.
 */
import { StyleSheet, View } from "react-native";

import { clinic, education, instant_icon } from "@/assets/imageAssets";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { isSet } from "@/model/flags";
import type { BannerOf } from "@/model/homeBanners";
import type {
  UpcomingAppointmentItem,
  UpcomingLabItem,
  UpcomingMedicineItem,
  UpcomingSurgeryItem,
} from "@/model/homeCards";
import { DoctorPicture } from "@/widgets/doctors/DoctorPicture";
import { Picture, type PictureSource } from "@foundation/pictures/Picture";

import { ActivityCard } from "./ActivityCard";
import { formatApptDate, formatSurgeryDate, labValidity, shortSurgeryName } from "./activityTexts";

/**
 * The handler takes no argument, so the parent has to bind the entry or its id into it.
 */
type CardProps<Entry> = { entry: Entry; onPress: () => void };

function BoxedIcon({
  onWhite,
  ...picture
}: {
  source: PictureSource;
  size: number;
  tintColor?: string;
  /**
   * Turns the grey box white. It works because the later style in the array overrides the
   * background set by `box`.
   */
  onWhite?: boolean;
}) {
  return (
    <View style={[styles.box, onWhite && styles.white]}>
      <Picture {...picture} />
    </View>
  );
}

export function InstantCard({
  entry,
  ...props
}: CardProps<BannerOf<"instant_consultations_queue">> & { loading: boolean }) {
  // The spread brings both `onPress` and `loading`, which makes this the one card here that can
  // show the spinner.
  return (
    <ActivityCard
      {...props}
      picture={<BoxedIcon source={instant_icon} size={24} onWhite />}
      title={entry.heading}
      subtitle={entry.specialization_name}
    />
  );
}

export function UpcomingAppointment({ entry, onPress }: CardProps<UpcomingAppointmentItem>) {
  // Without a surgery name the aside stays away. A long name is cut inside its brackets, so
  // "Cholecystectomy" gives "(Cholecystect..)".
  return (
    <ActivityCard
      onPress={onPress}
      picture={<DoctorPicture uri={entry.doc_pic} size={40} style={styles.photo} />}
      title={entry.doc_name}
      aside={entry.surgery_name && `(${shortSurgeryName(entry.surgery_name)})`}
      subtitle={formatApptDate(entry.appt_date)}
      helperText={
        isSet(entry.is_video_consultation)
          ? "Please share your medical records to help the doctor during consultation"
          : "Please share your medical records for the doctor’s context."
      }
    />
  );
}

export function Lab({ entry, onPress }: CardProps<UpcomingLabItem>) {
  const { profile_image_url: logo, discount_code: code } = entry;

  // `Number` is there for flags that come as text: "0" is a truthy string but becomes 0, so no
  // receipt is promised, while "1" and 1 both count as paid. A missing flag becomes NaN, which is
  // falsy too. The title stands in for the lab's name only when that is null or undefined.
  return (
    <ActivityCard
      onPress={onPress}
      picture={logo ? <Picture source={logo} style={styles.photo} /> : <BoxedIcon source={education} size={24} />}
      title={entry.lab_name ?? entry.title}
      subtitle={labValidity(entry)}
      helperText={Number(entry.is_paid) ? "View your receipt in lab details" : undefined}
    >
      {Boolean(code) && (
        <View style={styles.voucher}>
          <AppText variant="captionRegular" style={styles.voucherText}>
            Show this to lab receptionist to get discount
          </AppText>
          <AppText variant="body3Bold" color={Colors.content.accent.emphasis}>
            {code}
          </AppText>
        </View>
      )}
    </ActivityCard>
  );
}

export function Pharmacy({ entry, onPress }: CardProps<UpcomingMedicineItem>) {
  // Filtering before joining drops a missing status together with its separator: order 512 reads
  // "Order #512 • Packed" with a status and just "Order #512" without one.
  return (
    <ActivityCard
      onPress={onPress}
      picture={<BoxedIcon source={entry.icon} size={40} />}
      title={entry.pharmacy_name}
      subtitle={[`Order #${entry.medicine_order_id}`, entry.status].filter(Boolean).join(" • ")}
    />
  );
}

export function Surgery({ entry, onPress }: CardProps<UpcomingSurgeryItem>) {
  // The date goes through the surgery formatter, so its month follows the device's language,
  // unlike the one on the appointment card.
  return (
    <ActivityCard
      onPress={onPress}
      picture={<BoxedIcon source={clinic} size={20} tintColor={Colors.content.gray.secondary} />}
      title={entry.surgery}
      subtitle={formatSurgeryDate(entry.surgery_date)}
    />
  );
}

/**
 * The box's width of 40 and its margin of 2 add up to the 42 of `photo`, so a change to one needs
 * a change to the other.
 */
const styles = StyleSheet.create({
  box: {
    width: 40,
    height: 40,
    // Photos are 42 wide, and all titles start on one line.
    marginRight: 2,
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
    borderRadius: 4,
    backgroundColor: Colors.background.gray.tertiary,
  },
  white: { backgroundColor: Colors.background.additional.white },
  photo: { width: 42, height: 40, borderRadius: 4 },
  voucher: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderWidth: 1,
    borderStyle: "dashed",
    borderRadius: 8,
    borderColor: Colors.stroke.accent.default,
    backgroundColor: Colors.background.additional.white,
  },
  voucherText: { flex: 1, lineHeight: 16 },
});
