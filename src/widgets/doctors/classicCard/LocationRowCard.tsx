/*
 * Draws one practice location as a pressable box of fixed width, with the name above, the
 * availability and fee below and a discount band at the foot. Name, availability, fee and discount
 * each come from a helper that reads the same record, so only their layout is decided here. The
 * press passes on no location, so the caller has to bind it.
 */
import { StyleSheet, View } from "react-native";

import { IC_VIDEO_BLUE } from "@/assets/imageAssets";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { commonStyles } from "@/components/tokens/commonStyles";
import type { PracticeLocationRecord } from "@/model/doctor";
import { isOnlineLocation, nameWithLocality } from "@/model/practiceLocation";
import { locationAvailability } from "@/services/doctors/availability";
import { cardDiscountStrip } from "@/services/doctors/discounts";
import { cardFee } from "@/services/doctors/fees";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";
import { useToday } from "@foundation/timing/useToday";

import { AvailabilityLine } from "../AvailabilityLine";
import { ClassicFee } from "../ClassicFee";
import { DiscountBand } from "../DiscountBand";

export function LocationRowCard({ location, onPress }: { location: PracticeLocationRecord; onPress: () => void }) {
  const isOnline = isOnlineLocation(location);
  // The waived fee is taken out first because the rest is spread straight into the ClassicFee on
  // the lower line, while the waived one is drawn struck through beside the name.
  const { waived, ...fee } = cardFee(location);

  // The waived fee is compared with undefined, so a value of 0 would still be drawn. useToday is a
  // hook called within the markup, so its line must not become conditional, or the order of hooks
  // would change between renders.
  return (
    <Touchable onPress={onPress} style={[styles.box, isOnline && styles.online]}>
      <View style={styles.lines}>
        <View style={styles.line}>
          {isOnline && <Picture source={IC_VIDEO_BLUE} size={16} />}
          <CustomFontTextView numberOfLines={1} style={styles.name}>
            {nameWithLocality(location)}
          </CustomFontTextView>
          {waived !== undefined && <ClassicFee struck={waived} />}
        </View>
        <View style={styles.line}>
          <AvailabilityLine {...locationAvailability(location, useToday())} />
          <ClassicFee {...fee} />
        </View>
      </View>
      <DiscountBand strip={cardDiscountStrip(location)} glossy />
    </Touchable>
  );
}

/**
 * Clipping keeps the discount band inside the rounded corners. The name takes the width left over
 * and is cut at one line, so a long one cannot push the struck fee out of the box.
 */
const styles = StyleSheet.create({
  box: {
    width: 295,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: ClassicColors.BORDER_COLOR,
    overflow: "hidden",
    backgroundColor: ClassicColors.white,
  },
  online: { borderColor: ClassicColors.app_blue },
  lines: { flexGrow: 1, justifyContent: "center", gap: 6, padding: 10 },
  line: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 6 },
  name: { ...commonStyles.semiBoldStyle, flex: 1, color: ClassicColors.title_color },
});
