/*
 * Shows a banner with a question, a white pill and a picture of a doctor, both texts naming the
 * specialty. It holds no state and leaves the navigation to the caller through onPress.
 */
import ArrowRight from "lucide-react-native/icons/arrow-right";
import { StyleSheet, View } from "react-native";

import { DOCTOR_CUTOUT } from "@/assets/illustrations";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

/** Leads from a doctor who cannot be booked to those of the same specialty who can. */
export function SpecialistBanner({ specialty, onPress }: { specialty: string; onPress: () => void }) {
  // The whole banner is one touch target. The pill only looks like a button and has no press
  // handler of its own.
  return (
    <Touchable onPress={onPress} pressedOpacity={0.85} style={styles.banner}>
      <View style={styles.texts}>
        <CustomFontTextView variant="titleSmall">
          {`Looking for Specialist doctor? Find and Book Best ${specialty}`}
        </CustomFontTextView>
        <View style={styles.pill}>
          <CustomFontTextView
            variant="strongSmall"
            style={styles.pillText}
          >{`View Best ${specialty}`}</CustomFontTextView>
          <ArrowRight size={14} color={ClassicColors.title_color} />
        </View>
      </View>
      <Picture source={DOCTOR_CUTOUT} contentPosition="bottom" style={styles.doctor} />
    </Touchable>
  );
}

/**
 * The texts have vertical padding but the banner has none, so the picture, aligned to the end,
 * stands right on the lower edge. In the pill, maxWidth and the shrinking text make a long
 * specialty give way before the arrow is pushed out.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: "row",
    alignItems: "flex-end",
    gap: 12,
    marginTop: 10,
    paddingHorizontal: 15,
    backgroundColor: ClassicColors.banner_orange_color,
  },
  texts: { flex: 1, alignItems: "flex-start", gap: 10, paddingVertical: 15 },
  pill: {
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    maxWidth: "100%",
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 16,
    backgroundColor: ClassicColors.white,
  },
  pillText: { flexShrink: 1 },
  doctor: { width: 70, height: 80 },
});
