/*
 * Shows an offer next to a "Pay Now" label on a coloured gradient, and reports a press on it.
 */
import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { Touchable } from "@foundation/press/Touchable";

import { classic } from "../ClassicCard";

/**
 * The whole banner is one touch target, and the boxed "Pay Now" is just text with no handler of
 * its own. The offer is required here, so the caller leaves the banner out when there is none.
 */
export function PayNowBanner({ offer, onPress }: { offer: string; onPress: () => void }) {
  // Start and end are fractions of the banner's size, so the colours run from the top left corner
  // almost to the bottom right one at any width.
  return (
    <Touchable onPress={onPress}>
      <LinearGradient
        colors={[ClassicColors.offer_blue, ClassicColors.app_blue]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0.9 }}
        style={[classic.row, styles.banner]}
      >
        <CustomFontTextView variant="strong" style={[classic.fill, styles.white]}>
          {offer}
        </CustomFontTextView>
        <CustomFontTextView variant="strong" style={[styles.white, styles.box]}>
          Pay Now
        </CustomFontTextView>
      </LinearGradient>
    </Touchable>
  );
}

/**
 * The box sets its border and padding alone. Its text colour comes from the white style, which has
 * to be listed with it.
 */
const styles = StyleSheet.create({
  banner: { padding: 16, borderRadius: 8 },
  white: { color: ClassicColors.white },
  box: { paddingHorizontal: 12, paddingVertical: 6, borderWidth: 1, borderRadius: 4, borderColor: ClassicColors.white },
});
