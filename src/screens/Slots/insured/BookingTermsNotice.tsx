/*
 * Shows the notes for a video consultation or for a discount, or nothing when neither applies.
 * termsOf picks the heading, icon, points and web page as one set, and the component lays that set
 * out without knowing which case it is. Terms are read as a list for video and as one text for a
 * discount; in the other form they give no points, but the heading and the link stay.
 */
import { StyleSheet, View } from "react-native";

import { IC_LISTING_DISCOUNT, IC_VIDEO_BLUE } from "@/assets/imageAssets";
import { Divider } from "@/components/layout/Divider";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { commonStyles } from "@/components/tokens/commonStyles";
import type { BookingFacts } from "@/model/slots";
import { WEB_ADDRESS } from "@/services/addresses/siteAddresses";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";
import { openLink } from "@platform/links";
import { log } from "@platform/log";

type Terms = BookingFacts["terms_conditions"];

/**
 * Keyed by position, since two lines may have the same text.
 */
const starred = (lines: string[]) =>
  lines.map((line, position) => (
    <CustomFontTextView key={position} style={styles.point}>{`* ${line}`}</CustomFontTextView>
  ));

function VideoConsultationTerms({ points }: { points: Terms }) {
  return Array.isArray(points) ? starred(points) : null;
}

/**
 * Splits at either kind of line break, so "a\r\nb\nc" gives the points a, b and c. An empty text
 * is held back because splitting it would give one bare star.
 */
function DiscountTerms({ termsText }: { termsText: Terms }) {
  return typeof termsText === "string" && termsText ? starred(termsText.split(/\r?\n/)) : null;
}

/** The notes that apply to a booking, and the page of the web site that holds the rest. */
function termsOf(booking: Partial<BookingFacts>) {
  const { video_consultation, discount_available, covered_by_insurance, fee, terms_conditions } = booking;
  // Tested first, so a video booking that also has a discount shows only the video notes.
  if (video_consultation === "1") {
    return {
      heading: "Important info about your video consultation",
      icon: IC_VIDEO_BLUE,
      points: <VideoConsultationTerms points={terms_conditions} />,
      page: "terms-of-use",
    };
  }
  // The comparisons are strict: an undefined covered_by_insurance is not false and gives no
  // notice. A fee of "2,000" passes, and so does a missing fee, as only "FREE" rules the notice
  // out.
  if (discount_available === 1 && covered_by_insurance === false && fee !== "FREE") {
    return {
      heading: "Discount information",
      icon: IC_LISTING_DISCOUNT,
      points: <DiscountTerms termsText={terms_conditions} />,
      page: "payments-terms-and-conditions",
    };
  }
  return undefined;
}

/**
 * A failed opening is logged and goes no further, so the press handler leaves no unhandled
 * rejection.
 */
const openSitePage = (page: string) =>
  void openLink(`${WEB_ADDRESS}/${page}`).catch((error: unknown) => log.warn("Could not open the terms", error));

export function BookingTermsNotice({ bookingObj }: { bookingObj: Partial<BookingFacts> }) {
  const terms = termsOf(bookingObj);
  // Returning here also leaves out the divider and the "Other" line, so no empty frame remains.
  if (!terms) return null;

  return (
    <View style={styles.notice}>
      <Divider color={ClassicColors.separator_color} />
      <View style={styles.heading}>
        <Picture source={terms.icon} size={18} />
        <CustomFontTextView style={styles.title}>{terms.heading}</CustomFontTextView>
      </View>
      {terms.points}
      <View style={styles.lastLine}>
        <CustomFontTextView style={styles.point}>* Other</CustomFontTextView>
        <Touchable role="link" onPress={() => openSitePage(terms.page)}>
          <CustomFontTextView style={[styles.point, styles.link]}>Terms and conditions</CustomFontTextView>
        </Touchable>
        <CustomFontTextView style={styles.point}>apply</CustomFontTextView>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { gap: 8, paddingHorizontal: 16, paddingTop: 4, paddingBottom: 12 },
  heading: { flexDirection: "row", alignItems: "center", gap: 8, marginTop: 8 },
  title: { ...commonStyles.semiBoldStyle, flex: 1, fontSize: 13, color: ClassicColors.title_color },
  point: { ...commonStyles.regularTextStyle, lineHeight: 18, color: ClassicColors.neutral_dark },
  lastLine: { flexDirection: "row", flexWrap: "wrap", columnGap: 4 },
  link: { color: ClassicColors.link_color, textDecorationLine: "underline" },
});
