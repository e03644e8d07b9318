/*
 * Presents one free doctor as a pressable card: picture, name, specializations and degree above,
 * up to two figures below. A figure is drawn when its count says something, so a doctor without
 * experience or recommendations on record gets no empty column. What a press does is left to the
 * parent.
 */
import { StyleSheet, View } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { overlays } from "@/components/tokens/overlays";
import type { FreeDoctorRecord } from "@/model/doctorSearch";
import { DoctorPicture } from "@/widgets/doctors/DoctorPicture";
import { Touchable } from "@foundation/press/Touchable";

/**
 * The counts arrive as strings, and "0" is truthy in JavaScript, so it has to be ruled out by
 * name. "10" passes; undefined and "0" do not.
 */
const isWorthShowing = (count: string | undefined) => Boolean(count) && count !== "0";

export function FreeDoctorCard({ doctor, onPress }: { doctor: FreeDoctorRecord; onPress: () => void }) {
  // The number of recommendations decides whether satisfaction is shown, not the percentage. With
  // 25 recommendations and no percentage the ?? keeps the word "undefined" out, and the value is "
  // (25)".
  const { experience, users_who_recommended: recommendations, feedback_percentage } = doctor;

  return (
    <Touchable onPress={onPress} style={styles.card}>
      <View style={styles.row}>
        <DoctorPicture uri={doctor.doctor_profile_image} size={72} />
        <View style={styles.about}>
          <CustomFontTextView numberOfLines={2} variant="title">
            {doctor.doctor_name}
          </CustomFontTextView>
          <CustomFontTextView numberOfLines={1} variant="body">
            {doctor.specializations}
          </CustomFontTextView>
          <CustomFontTextView numberOfLines={1} variant="body">
            {doctor.degree}
          </CustomFontTextView>
        </View>
      </View>
      <View style={styles.row}>
        {isWorthShowing(experience) && <Figure value={experience} caption="Years Experience" divided />}
        {isWorthShowing(recommendations) && (
          <Figure value={`${feedback_percentage ?? ""} (${recommendations})`} caption="Satisfied Patients" />
        )}
      </View>
    </Touchable>
  );
}

/**
 * With divided set, a line is drawn on the right edge to part this figure from the next; the years
 * of experience use it.
 */
function Figure({
  value,
  caption,
  divided = false,
}: {
  value: string | undefined;
  caption: string;
  divided?: boolean;
}) {
  return (
    <View style={[styles.figure, divided && styles.divided]}>
      <CustomFontTextView variant="strong">{value}</CustomFontTextView>
      <CustomFontTextView variant="caption">{caption}</CustomFontTextView>
    </View>
  );
}

/**
 * The name's column has flex 1, so long names wrap or are cut beside the fixed picture instead of
 * pushing past the card.
 */
const styles = StyleSheet.create({
  card: {
    gap: 12,
    padding: 16,
    borderRadius: 12,
    backgroundColor: ClassicColors.white,
    boxShadow: overlays.cardShadow,
  },
  row: { flexDirection: "row", alignItems: "center", gap: 16 },
  about: { flex: 1, gap: 2 },
  figure: { flexShrink: 1 },
  divided: { paddingRight: 16, borderRightWidth: 1, borderColor: ClassicColors.separator_color },
});
