import { StyleSheet, View } from "react-native";

import { Touchable } from "@/components/buttons/Touchable";
import { Divider } from "@/components/layout/Divider";
import { Picture } from "@/components/pictures/Picture";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { commonStyles } from "@/components/tokens/commonStyles";
import type { BookingObject } from "@/model/booking";
import { openLink } from "@/platform/links";
import { log } from "@/platform/log";
import { WEB_ADDRESS } from "@/services/siteAddresses";

import { termsOf } from "./bookingTerms";

const openSitePage = (page: string) =>
  void openLink(`${WEB_ADDRESS}/${page}`).catch((error: unknown) => log.warn("Could not open the terms", error));

export function BookingTermsNotice({ bookingObj }: { bookingObj: BookingObject }) {
  const terms = termsOf(bookingObj);
  if (!terms) return null;

  return (
    <View style={styles.notice}>
      <Divider color={ClassicColors.separator_color} />
      <View style={styles.heading}>
        <Picture source={terms.icon} size={18} />
        <CustomFontTextView style={styles.title}>{terms.heading}</CustomFontTextView>
      </View>
      {terms.points.map((point, position) => (
        <CustomFontTextView key={position} style={styles.point}>{`* ${point}`}</CustomFontTextView>
      ))}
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
