/*
 * Draws a static box in which a dashed line joins a phone icon to a pill icon, above a heading and
 * a short explanation. It takes no props and keeps no state; the caller decides when it is shown.
 */
import type { LucideIcon } from "lucide-react-native";
import PhoneCall from "lucide-react-native/icons/phone-call";
import Pill from "lucide-react-native/icons/pill";
import { StyleSheet, View } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { fontStyle } from "@/components/tokens/fontStyle";

/**
 * The positions 0 to 19 serve as stable keys. Each dash is 4 wide with a margin of 2 on both
 * sides, so the line takes 20 × 8 = 160, and 260 with the two badges of 50.
 */
const DASHES = Array.from({ length: 20 }, (_, position) => position);

/**
 * The prop is renamed to `Icon` because JSX reads a lowercase tag as the name of a built-in
 * element, not as a variable.
 */
const Badge = ({ icon: Icon }: { icon: LucideIcon }) => (
  <View style={styles.badge}>
    <Icon size={24} color={ClassicColors.app_blue} />
  </View>
);

/** Tells someone on the way to a pharmacy order why their number is asked for. */
export function InfoSection() {
  return (
    <View style={styles.box}>
      <View style={styles.row}>
        <Badge icon={PhoneCall} />
        {DASHES.map((position) => (
          <View key={position} style={styles.dash} />
        ))}
        <Badge icon={Pill} />
      </View>
      <CustomFontTextView role="heading" style={[fontStyle.heading3, styles.text]}>
        Why share your phone number?
      </CustomFontTextView>
      <CustomFontTextView style={[fontStyle.normalLarge, styles.text]}>
        Providing us with your phone number allows us to ensure a smooth delivery process by sending order confirmations
        and delivery updates via SMS.
      </CustomFontTextView>
    </View>
  );
}

/**
 * Has to stand before `styles`, which reads it while the module loads. The components above can
 * use `styles` early in the file because they read it only when they render.
 */
const LINE = ClassicColors.border_color;

/**
 * The badge's radius of 25 is half its side of 50, which makes it a circle.
 */
const styles = StyleSheet.create({
  box: {
    marginTop: 48,
    paddingHorizontal: 16,
    paddingVertical: 24,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: LINE,
  },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "center" },
  badge: {
    width: 50,
    height: 50,
    borderRadius: 25,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: LINE,
  },
  dash: { width: 4, height: 1, marginHorizontal: 2, backgroundColor: LINE },
  text: { marginTop: 16, textAlign: "center" },
});
