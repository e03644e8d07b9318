/*
 * Draws the rows of the campaign's radio group, one kind for a doctor and one for the answer that
 * fits none of them. The rows hold no state: the parent says whether a row is chosen and handles
 * the press. Both share the row styles, so a chosen row looks alike in either kind.
 */
import Check from "lucide-react-native/icons/check";
import { StyleSheet, View } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { commonStyles } from "@/components/tokens/commonStyles";
import type { CampaignDoctor } from "@/model/hospital";
import { DoctorPicture } from "@/widgets/doctors/DoctorPicture";
import { Touchable } from "@foundation/press/Touchable";

/**
 * The parent must mark at most one row as chosen, as nothing here keeps the rows exclusive.
 */
type Choice = { chosen: boolean; onPress: () => void };

export function DoctorChoice({ doctor, chosen, onPress }: Choice & { doctor: CampaignDoctor }) {
  // The check mark is always drawn, and only the colour behind it changes. Choosing a row
  // therefore does not shift the picture or the text.
  return (
    <Touchable role="radio" checked={chosen} onPress={onPress} style={[styles.row, chosen && styles.chosenRow]}>
      <View style={[styles.tick, chosen && styles.chosenTick]}>
        <Check size={14} strokeWidth={3} color={ClassicColors.white} />
      </View>
      <DoctorPicture uri={doctor.profile_image} size={60} />
      <View style={styles.texts}>
        <CustomFontTextView numberOfLines={2} style={styles.name}>
          {doctor.name}
        </CustomFontTextView>
        <CustomFontTextView style={styles.specializations}>{doctor.specializations}</CustomFontTextView>
      </View>
    </Touchable>
  );
}

export function NoneChoice({ chosen, onPress }: Choice) {
  // Has neither tick nor picture, so the border and background alone show the choice, besides the
  // checked state given to assistive technology.
  return (
    <Touchable role="radio" checked={chosen} onPress={onPress} style={[styles.row, chosen && styles.chosenRow]}>
      <CustomFontTextView style={styles.name}>None Of These</CustomFontTextView>
    </Touchable>
  );
}

/**
 * The tick's radius of 11 makes a circle: a 14 icon with 4 of padding on each side is 22 wide.
 * Centring the row's content shows only in the "none" row, because a doctor's texts stretch over
 * the space left.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 12,
    minHeight: 52,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ClassicColors.border_color,
    backgroundColor: ClassicColors.white,
  },
  chosenRow: { borderColor: ClassicColors.app_orange, backgroundColor: ClassicColors.transparent_orange },
  tick: { padding: 4, borderRadius: 11, backgroundColor: ClassicColors.radio_border_color },
  chosenTick: { backgroundColor: ClassicColors.app_orange },
  texts: { flex: 1, gap: 2 },
  name: { ...commonStyles.semiBoldStyle, fontSize: 14, color: ClassicColors.title_color },
  specializations: { ...commonStyles.regularTextStyle, color: ClassicColors.neutral_dark },
});
