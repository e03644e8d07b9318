/*
 * Draws one doctor as a fixed-width card with picture, name, experience, an optional satisfaction
 * line and a booking row. The texts come from the doctor record through the shared figure helpers,
 * with fallbacks for missing values. The card has two press targets: the card as a whole calls
 * onPress, and the booking row calls onBook. Both are supplied by the parent, so the card neither
 * navigates nor books by itself.
 */
import ArrowRight from "lucide-react-native/icons/arrow-right";
import { StyleSheet, View } from "react-native";

import { IC_FEEDBACK_THUMB } from "@/assets/imageAssets";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { DoctorRecord } from "@/model/doctor";
import { experienceText, satisfactionText } from "@/services/doctors/figures";
import { DoctorPicture } from "@/widgets/doctors/DoctorPicture";
import { Picture } from "@foundation/pictures/Picture";
import { PressableCard } from "@foundation/press/PressableCard";
import { Touchable } from "@foundation/press/Touchable";

import { carouselStyles } from "./carouselStyles";

type Props = { doctor: DoctorRecord; onPress: () => void; onBook: () => void };

export function PlatinumCard({ doctor, onPress, onBook }: Props) {
  // doc_name wins over name. The empty string keeps the label and the text defined when a record
  // has neither.
  const name = doctor.doc_name ?? doctor.name ?? "";
  // An empty string means there is nothing to show, and the whole thumb row is then left out.
  const satisfaction = satisfactionText(doctor);
  const thumbColor = doctor.verified_patients === "0" ? ClassicColors.white : ClassicColors.neutral_Gray;

  // An empty image string marks a doctor without a photo, so pic is withheld from DoctorPicture in
  // that case.
  return (
    <PressableCard label={name} onPress={onPress} style={[carouselStyles.card, styles.card]}>
      <View style={carouselStyles.row}>
        <DoctorPicture uri={doctor.image === "" ? undefined : doctor.pic} size={50} />
        <View style={carouselStyles.texts}>
          <CustomFontTextView numberOfLines={1} style={carouselStyles.name}>
            {name}
          </CustomFontTextView>
          <CustomFontTextView style={carouselStyles.detail}>
            {experienceText(doctor.experience) || "Experiance: N/A"}
          </CustomFontTextView>
          {satisfaction !== "" && (
            <View style={carouselStyles.row}>
              <Picture source={IC_FEEDBACK_THUMB} size={12} tintColor={thumbColor} />
              <CustomFontTextView style={carouselStyles.detail}>{satisfaction}</CustomFontTextView>
            </View>
          )}
        </View>
      </View>
      <Touchable onPress={onBook} style={carouselStyles.row}>
        <CustomFontTextView style={[carouselStyles.name, styles.book]}>Book Appointment</CustomFontTextView>
        <ArrowRight size={16} color={ClassicColors.banner_orange_color} />
      </Touchable>
    </PressableCard>
  );
}

/**
 * Cards in a row stretch to the tallest one, and space-between then holds the booking row at the
 * bottom of a card that has no satisfaction line.
 */
const styles = StyleSheet.create({
  card: { justifyContent: "space-between", gap: 14, width: 262 },
  book: { color: ClassicColors.banner_orange_color },
});
