/*
 * Draws one doctor in the listing: picture, name and qualifications, key figures, and a sideways
 * strip of practice locations with a booking button under it. The card keeps no state and does no
 * navigation. It reports three different presses to its parent: the upper block for the doctor, a
 * strip entry for that location, and the button for booking.
 */
import { ScrollView, StyleSheet, View } from "react-native";

import { IC_VERIFIED_GREEN } from "@/assets/imageAssets";
import { AnimatedPressable } from "@/components/animations/AnimatedPressable";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import type { DoctorRecord, PracticeLocationRecord } from "@/model/doctor";
import { isOffered } from "@/model/practiceLocation";
import { keyFigures } from "@/services/doctors/figures";
import { DoctorPicture } from "@/widgets/doctors/DoctorPicture";
import { ProfileInformation } from "@/widgets/doctors/ProfileInformation";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

import { cardStyles } from "./cardStyles";
import { RenderHospital } from "./RenderHospital";

type Props = {
  doctor: DoctorRecord;
  onDoctorCardPress: () => void;
  onBookingPress: () => void;
  /**
   * Receives the whole record of the location pressed, so the parent need not look it up by
   * position.
   */
  onHospitalPress: (hospital: PracticeLocationRecord) => void;
};

export function DoctorCardItem({ doctor, onDoctorCardPress, onBookingPress, onHospitalPress }: Props) {
  // A doctor with no list, or an empty one, gets neither strip nor button; the card then ends with
  // the key figures.
  const locations = doctor.bookable_hospitals ?? [];

  // The pressable areas lie beside each other, not inside one pressable card, so scrolling the
  // strip or pressing a location does not also count as a press on the doctor.
  return (
    <View style={cardStyles.card}>
      <Touchable onPress={onDoctorCardPress} style={cardStyles.upperBlock}>
        <DoctorPicture uri={doctor.pic} size={80} radius={12} />
        <View style={styles.texts}>
          <View style={styles.nameLine}>
            <AppText variant="body1SemiBold" color={Colors.content.gray.emphasis} numberOfLines={2} style={styles.name}>
              {doctor.doc_name}
            </AppText>
            <Picture source={IC_VERIFIED_GREEN} size={14} style={styles.badge} />
          </View>
          <AppText>{doctor.specializations}</AppText>
          <AppText numberOfLines={2}>{doctor.degree}</AppText>
        </View>
      </Touchable>
      <ProfileInformation information={keyFigures(doctor, doctor.star_rating)} />
      {locations.length > 0 && (
        <>
          {/* Keyed, so that a recycled card shows the next doctor's locations from their start. */}
          <ScrollView
            key={doctor.worker}
            horizontal
            decelerationRate="fast"
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.strip}
          >
            {locations.filter(isOffered).map((hospital, index) => (
              <RenderHospital key={index} hospital={hospital} onPress={() => onHospitalPress(hospital)} />
            ))}
          </ScrollView>
          <AnimatedPressable
            label="Book Consultation"
            variation="default"
            onPress={onBookingPress}
            style={styles.book}
          />
        </>
      )}
    </View>
  );
}

/**
 * The card itself has no side padding, so each block brings its own inset of 16. On the strip the
 * inset belongs to the scrolled content, which lets entries slide right up to the card's edge. The
 * name may shrink but does not grow: a long one wraps within two lines and leaves room for the
 * badge, and a short one has the badge directly after it.
 */
const styles = StyleSheet.create({
  texts: { flex: 1, gap: 8 },
  nameLine: { flexDirection: "row", gap: 6 },
  name: { flexShrink: 1 },
  badge: { marginTop: 4 },
  strip: { gap: 8, paddingHorizontal: 16 },
  book: { marginTop: 8, marginHorizontal: 16 },
});
