/*
 * Draws a compact carousel card for one doctor, with picture, name, experience, fee and a row that
 * invites to start a consultation. The card and that row are both pressable and call the same
 * `onPress`, so the parent handles one action wherever the press lands. Shared carousel styles
 * come first in each style array and the local ones after them, so the local values win.
 */
import ArrowRight from "lucide-react-native/icons/arrow-right";
import { StyleSheet, View } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { colorScheme } from "@/components/tokens/colorScheme";
import { windowWidth } from "@/components/tokens/windowMetrics";
import type { DoctorRecord } from "@/model/doctor";
import { feeText } from "@/services/doctors/fees";
import { experienceText } from "@/services/doctors/figures";
import { DoctorPicture } from "@/widgets/doctors/DoctorPicture";
import { PressableCard } from "@foundation/press/PressableCard";
import { Touchable } from "@foundation/press/Touchable";

import { listingColors } from "../classic/listingColors";
import { carouselStyles } from "./carouselStyles";

/**
 * Worked out once when the module loads, so a later change of window size does not alter it.
 */
const isTablet = windowWidth >= 600;

/**
 * A doctor without a name gives an empty label and a blank name line, and the card can still be
 * pressed. Each text is held to one line, so a long name does not make its card taller than its
 * neighbours.
 */
export function OnlineNowCard({ doctor, onPress }: { doctor: DoctorRecord; onPress: () => void }) {
  return (
    <PressableCard
      label={doctor.doc_name ?? ""}
      onPress={onPress}
      pressedOpacity={1}
      style={[carouselStyles.card, styles.card]}
    >
      <View style={carouselStyles.row}>
        <DoctorPicture uri={doctor.pic} size={63} style={styles.photo} />
        <View style={carouselStyles.texts}>
          <CustomFontTextView numberOfLines={1} style={carouselStyles.name}>
            {doctor.doc_name}
          </CustomFontTextView>
          <CustomFontTextView numberOfLines={1} style={carouselStyles.detail}>
            {experienceText(doctor.experience)}
          </CustomFontTextView>
          <CustomFontTextView numberOfLines={1} style={[carouselStyles.detail, styles.fee]}>
            {feeText(doctor.fee)}
          </CustomFontTextView>
        </View>
      </View>
      <Touchable onPress={onPress} style={[carouselStyles.row, styles.start]}>
        <CustomFontTextView style={[carouselStyles.name, styles.startText]}>Start consultation</CustomFontTextView>
        <ArrowRight size={18} color={colorScheme.AppBlue} />
      </Touchable>
    </PressableCard>
  );
}

/**
 * The width follows the window: 360 wide gives a card of 225, and 800, which counts as a tablet,
 * gives 400. `fee` changes only the size of the shared detail text, and `startText` only the
 * colour of the shared name style.
 */
const styles = StyleSheet.create({
  // Narrow enough for the next card to show at the edge.
  card: { gap: 24, width: windowWidth - (isTablet ? 400 : 135) },
  photo: { backgroundColor: ClassicColors.tile_background },
  fee: { fontSize: 14 },
  start: { justifyContent: "space-between", padding: 8, borderRadius: 8, backgroundColor: listingColors.onlineButton },
  startText: { color: colorScheme.AppBlue },
});
