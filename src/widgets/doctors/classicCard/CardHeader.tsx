/*
 * Heads the classic card with the doctor's portrait and, beside it, the badge, name, distance,
 * specializations and degree. A tap on the badge is passed up, so what it leads to is not handled
 * here. The texts take the width that the portrait leaves.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from "react-native";

import { IC_PLATINUM_BADGE } from "@/assets/imageAssets";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { ClassicDimensions } from "@/components/tokens/ClassicDimensions";
import { commonStyles } from "@/components/tokens/commonStyles";
import type { DoctorRecord } from "@/model/doctor";
import { getScaledFontSize } from "@/services/device/layout";
import { isPlatinum } from "@/services/doctors/figures";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

import { DocImageWithRating } from "../DocImageWithRating";

export interface HeaderOptions {
  /** Off where the card heads a profile. */
  renderingOnListingPage?: boolean;
  /**
   * Either this or a `sortingParam` of "distance" asks for the distance to be shown.
   */
  isNearMeOn?: boolean;
  sortingParam?: string;
  /** The picture ripples while the doctor is online. */
  is_from_detail?: boolean;
  docNameStyle?: StyleProp<TextStyle>;
  specializationStyle?: StyleProp<TextStyle>;
  educationTextStyle?: StyleProp<TextStyle>;
}

type Props = HeaderOptions & { doctor: DoctorRecord; onPlatinumPress: () => void };

export function CardHeader({ doctor, onPlatinumPress, ...options }: Props) {
  const isByDistance = options.isNearMeOn || options.sortingParam === "distance";
  // Holds false or the distance itself, as the doctor's own flag must agree too: near me switched
  // on with a flag of 0 gives false, and no distance is drawn.
  const distance = isByDistance && doctor.should_show_distance === 1 && doctor.distance;

  // The ternary on `distance` also turns an empty string or 0 into null, which would otherwise be
  // a bare child of the View. Off the listing page `numberOfLines` is undefined, so the degree may
  // wrap freely. `styles.degree` comes last, so its colour wins over one in `educationTextStyle`.
  return (
    <View style={styles.header}>
      <DocImageWithRating doc={doctor} is_from_detail={options.is_from_detail} />
      <View style={styles.texts}>
        {isPlatinum(doctor) && (
          <Touchable label="Platinum doctor" onPress={onPlatinumPress}>
            <Picture source={IC_PLATINUM_BADGE} style={styles.platinum} />
          </Touchable>
        )}
        <CustomFontTextView numberOfLines={2} allowFontScaling={false} style={[styles.name, options.docNameStyle]}>
          {doctor.doc_name}
        </CustomFontTextView>
        {distance ? <CustomFontTextView style={styles.distance}>{distance}</CustomFontTextView> : null}
        <CustomFontTextView style={[styles.detail, options.specializationStyle]}>
          {doctor.specializations}
        </CustomFontTextView>
        <CustomFontTextView
          numberOfLines={options.renderingOnListingPage ? 1 : undefined}
          style={[styles.detail, options.educationTextStyle, styles.degree]}
        >
          {doctor.degree}
        </CustomFontTextView>
      </View>
    </View>
  );
}

/**
 * The name's size is scaled here once, at load, and its text has font scaling off, so the system's
 * text size does not enlarge it a second time.
 */
const styles = StyleSheet.create({
  header: { flexDirection: "row", alignItems: "flex-start", gap: 16, paddingHorizontal: 16 },
  texts: { flex: 1, alignSelf: "center", alignItems: "flex-start", gap: 3 },
  platinum: { width: 160, height: 30 },
  name: {
    ...commonStyles.semiBoldStyle,
    fontSize: getScaledFontSize(ClassicDimensions.large_font_size),
    color: ClassicColors.title_color,
  },
  distance: {
    ...commonStyles.semiBoldStyle,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 3,
    backgroundColor: ClassicColors.separator_color,
  },
  detail: { ...commonStyles.regularTextStyle, color: ClassicColors.title_color },
  degree: { color: ClassicColors.neutral_dark },
});
