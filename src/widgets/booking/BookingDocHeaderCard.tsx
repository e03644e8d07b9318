import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { IC_VIDEO_BLUE } from "@/assets/imageAssets";
import { ClickableText } from "@/components/buttons/ClickableText";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { commonStyles } from "@/components/tokens/commonStyles";
import type { BookingObject } from "@/model/booking";
import type { PracticeLocationRecord } from "@/model/doctor";
import { isSet } from "@/model/flags";
import { Picture } from "@foundation/pictures/Picture";

import { InsuranceStrip } from "../badges/InsuranceStrip";
import { DiscountBand } from "../doctors/DiscountBand";
import { DoctorPicture } from "../doctors/DoctorPicture";
import { getFeeTexts, getLocationText, getStripText, hasDiscountStrip } from "./headerCardTexts";

type Props = {
  bookingObject: Partial<BookingObject> | undefined;
  /** The practice location's record, for its fee texts. */
  hospital?: PracticeLocationRecord;
  /** The number of days on offer. */
  slotsLength?: number;
  loading?: boolean;
  isInsuredUser: boolean;
  /** Offers the "Change" link. */
  onChangeLocation?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Who and where a booking is for, at the top of the classic booking screens. */
export function BookingDocHeaderCard({
  bookingObject: booking = {},
  hospital,
  slotsLength = 0,
  loading = false,
  isInsuredUser,
  onChangeLocation,
  style,
}: Props) {
  const { struck, price } = getFeeTexts(booking, hospital);
  const showsCover = booking.covered_by_fit_plan || (isInsuredUser && !loading);

  return (
    <View style={[styles.card, style]}>
      <View style={styles.summary}>
        <View>
          <DoctorPicture uri={booking.doc_pic} size={62} />
          {isSet(booking.video_consultation) && (
            <View style={styles.videoBadge}>
              <Picture source={IC_VIDEO_BLUE} size={14} label="Video consultation" />
            </View>
          )}
        </View>
        <View style={styles.lines}>
          <CustomFontTextView numberOfLines={1} style={styles.name}>
            {booking.doc_name}
          </CustomFontTextView>
          <View style={styles.line}>
            <CustomFontTextView style={[styles.text, styles.location]}>
              {getLocationText(booking, slotsLength)}
            </CustomFontTextView>
            {onChangeLocation && <ClickableText text="Change" onPress={onChangeLocation} style={styles.change} />}
          </View>
          {price !== "" && (
            <View style={styles.line}>
              <CustomFontTextView style={styles.text}>Fee:</CustomFontTextView>
              {struck !== "" && <CustomFontTextView style={styles.struck}>{struck}</CustomFontTextView>}
              <CustomFontTextView style={styles.price}>{price}</CustomFontTextView>
            </View>
          )}
        </View>
      </View>
      {showsCover && <InsuranceStrip isCovered stripText={getStripText(booking)} />}
      {!showsCover && hasDiscountStrip(booking) && (
        <View style={styles.discount}>
          <DiscountBand strip={{ text: booking.app_discount_text ?? "", showIcon: !booking.hide_discount_icon }} />
        </View>
      )}
    </View>
  );
}

const { regularTextStyle, semiBoldStyle } = commonStyles;

const styles = StyleSheet.create({
  card: { paddingHorizontal: 16, backgroundColor: ClassicColors.white },
  summary: { flexDirection: "row", alignItems: "center", gap: 12, paddingVertical: 14 },
  videoBadge: {
    position: "absolute",
    top: -2,
    right: -4,
    padding: 4,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: ClassicColors.border_color,
    backgroundColor: ClassicColors.white,
  },
  lines: { flex: 1, gap: 3 },
  line: { flexDirection: "row", alignItems: "center", gap: 6 },
  name: { ...semiBoldStyle, fontSize: 16, color: ClassicColors.title_color },
  text: { ...regularTextStyle, fontSize: 13, color: ClassicColors.neutral_dark },
  location: { flex: 1 },
  change: { ...semiBoldStyle, fontSize: 13, color: ClassicColors.link_color, textDecorationLine: "underline" },
  struck: { ...regularTextStyle, fontSize: 11, color: ClassicColors.neutral_Gray, textDecorationLine: "line-through" },
  price: { ...semiBoldStyle, fontSize: 13, color: ClassicColors.title_color },
  discount: { marginBottom: 8, borderRadius: 6, overflow: "hidden" },
});
