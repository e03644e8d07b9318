/*
 * Draws the pieces that partner pharmacy screens are put together from: a gradient banner, a round
 * logo and a coloured discount tag, plus a hook that turns the selected location into a city name.
 * The parts keep no state of their own, and the banner leaves its content to its children.
 */
import { LinearGradient } from "expo-linear-gradient";
import Tag from "lucide-react-native/icons/tag";
import type { PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";

import { PHARMACY_PLACEHOLDER } from "@/assets/pharmacyImages";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { orderColors } from "@/components/tokens/orderColors";
import type { PartnerPharmacyRecord } from "@/model/pharmacy";
import { useSelectedLocation } from "@/state/hooks";
import { cityNameOf } from "@/widgets/cities/servedCities";
import { Picture } from "@foundation/pictures/Picture";
import { besideText } from "@foundation/text/enlarged";

/**
 * The besideText() row comes last in the style array, so whatever it sets wins over the banner's
 * own row layout.
 */
export function PartnerBanner({ children }: PropsWithChildren) {
  return (
    <LinearGradient
      colors={[ClassicColors.deep_purple, ClassicColors.blue_light]}
      start={[0, 0]}
      end={[1, 1]}
      style={[styles.banner, besideText().row]}
    >
      {children}
    </LinearGradient>
  );
}

/**
 * The fallback uses ||, so an empty image string gets the placeholder just as a missing one does.
 * Half of 75 is 37.5, so the radius of 38 makes a full circle.
 */
export function PartnerLogo({ pharmacy }: { pharmacy: PartnerPharmacyRecord }) {
  return (
    <Picture
      source={pharmacy.profile_image || PHARMACY_PLACEHOLDER}
      priority="high"
      size={75}
      contentFit="cover"
      style={styles.logo}
    />
  );
}

/**
 * Undefined or empty text draws nothing, so a caller can pass a discount without checking it
 * first.
 */
export function DiscountTag({ text, color = orderColors.tagTint }: { text: string | undefined; color?: string }) {
  if (!text) return null;
  return (
    <View style={[styles.tag, { backgroundColor: color }]}>
      <Tag size={13} color={ClassicColors.link_color} />
      <CustomFontTextView variant="strongSmall" style={styles.tagText}>
        {text}
      </CustomFontTextView>
    </View>
  );
}

export const useCityName = () => cityNameOf(useSelectedLocation());

const styles = StyleSheet.create({
  banner: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 116, padding: 16 },
  logo: { borderRadius: 38 },
  tag: {
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "flex-start",
    gap: 6,
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: 6,
  },
  tagText: { flexShrink: 1, color: ClassicColors.link_color },
});
