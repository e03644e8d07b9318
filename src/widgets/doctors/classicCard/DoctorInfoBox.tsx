/*
 * Opens a dialog that tells in two points what a platinum doctor is. It holds no state: the parent
 * sets the visibility, and both the dialog's own closing and the Done button call the same
 * `onRequestClose`. A gold band lies across the top with the crown picture over its lower edge,
 * and the heading, points and button follow below.
 */
import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet } from "react-native";

import { IC_CROWN_CIRCLE } from "@/assets/imageAssets";
import { BulletList } from "@/components/bullets/BulletList";
import { Button } from "@/components/buttons/Button";
import { Dialog } from "@/components/dialogs/Dialog";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { commonStyles } from "@/components/tokens/commonStyles";
import { overlays } from "@/components/tokens/overlays";
import { heightPercentage, widthPercentage } from "@/components/tokens/windowMetrics";
import { Picture } from "@foundation/pictures/Picture";

/**
 * Serves both as the dialog's label and as the visible heading, so the two stay alike.
 */
const HEADING = "What is a Platinum Doctor?";
const POINTS = [
  "Platinum doctors have digital practices & share electronic prescriptions with their patients",
  "Platinum doctors are highly recommended by their patients & attract frequent follow-up visits from their patients",
];
/**
 * `as const` keeps the tuple type, which shows the gradient that it has at least two colours.
 */
const GOLD = ["#E7AC18", "#D68D15", "#F8C73D"] as const;

/** Explains the platinum badge. */
export function DoctorInfoBox({ modalVisible, onRequestClose }: { modalVisible: boolean; onRequestClose: () => void }) {
  // The gradient runs from the middle of the left edge to the top right corner. It comes first, so
  // the crown and the texts are drawn over it.
  return (
    <Dialog visible={modalVisible} label={HEADING} onClose={onRequestClose} style={styles.card}>
      <LinearGradient colors={GOLD} start={{ x: 0, y: 0.5 }} end={{ x: 1, y: 0 }} style={styles.band} />
      <Picture source={IC_CROWN_CIRCLE} size={49} style={styles.crown} />
      <CustomFontTextView role="heading" style={styles.heading}>
        {HEADING}
      </CustomFontTextView>
      <BulletList items={POINTS} textStyle={styles.text} dotStyle={styles.dot} style={styles.points} />
      <Button onPress={onRequestClose} style={styles.done} textStyle={styles.doneText}>
        Done
      </Button>
    </Dialog>
  );
}

/**
 * The band is absolute and takes no room, so the crown's margin counts from the card's top. At a
 * height of 800 points, 9 percent makes a band of 72; the crown starts at 46.4 and, being 49 high,
 * ends at 95.4, across the band's edge. `overflow` clips the gradient to the rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: "center",
    gap: 12,
    width: widthPercentage(85),
    padding: 0,
    borderRadius: 10,
    overflow: "hidden",
    boxShadow: overlays.floatingShadow,
  },
  band: { position: "absolute", top: 0, left: 0, right: 0, height: heightPercentage(9) },
  crown: { marginTop: heightPercentage(5.8) },
  heading: {
    ...commonStyles.semiBoldStyle,
    marginHorizontal: 20,
    fontSize: 18,
    textAlign: "center",
    color: ClassicColors.title_color,
  },
  points: { alignSelf: "stretch", paddingHorizontal: 20 },
  dot: { fontSize: 20, color: ClassicColors.answer_grey },
  text: { ...commonStyles.regularTextStyle, fontSize: 13, lineHeight: 19, color: ClassicColors.neutral_Gray },
  done: {
    width: widthPercentage(78),
    height: 44,
    marginTop: 8,
    marginBottom: 14,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: ClassicColors.dark_color,
    backgroundColor: ClassicColors.white,
  },
  doneText: { ...commonStyles.BoldStyle, fontSize: 14, color: ClassicColors.dark_color },
});
