/*
 * Draws one hospital offer as a tinted box, with the title as a rounded chip and the details in
 * the shared body text below it. It keeps no state, so it shows just what its prop holds.
 */
import { StyleSheet, View } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { commonStyles } from "@/components/tokens/commonStyles";
import type { HospitalOffer } from "@/model/hospital";

import { sectionText } from "./Section";

export function OfferBanner({ offer }: { offer: HospitalOffer }) {
  // Missing or empty details give null instead of an empty text, so the gap of 8 leaves no blank
  // space under the chip.
  return (
    <View style={styles.banner}>
      <CustomFontTextView style={styles.chip}>{offer.title}</CustomFontTextView>
      {offer.details ? <CustomFontTextView style={sectionText.body}>{offer.details}</CustomFontTextView> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    alignItems: "flex-start",
    gap: 8,
    padding: 12,
    borderRadius: 8,
    backgroundColor: ClassicColors.LIGHT_PURPLE_COLOR,
  },
  chip: {
    ...commonStyles.semiBoldStyle,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 12,
    color: ClassicColors.white,
    backgroundColor: ClassicColors.discount_strip_color,
  },
});
