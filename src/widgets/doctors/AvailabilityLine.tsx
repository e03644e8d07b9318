/*
 * Shows one line of text about a doctor's availability behind a small mark. The kind picks the
 * mark and the text colour from a fixed table, while the text itself arrives ready made and is cut
 * to one line.
 */
import { StyleSheet, View } from "react-native";

import { IC_DATE, IC_ONLINE } from "@/assets/imageAssets";
import { Pulse } from "@/components/animations/Pulse";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { ClassicDimensions } from "@/components/tokens/ClassicDimensions";
import { commonStyles } from "@/components/tokens/commonStyles";
import type { Availability } from "@/services/doctors/availability";
import { Picture } from "@foundation/pictures/Picture";

const calendar = <Picture source={IC_DATE} size={14} />;

/**
 * Each kind that can arrive needs an entry here, since the component destructures the one it finds
 * and would throw on undefined.
 */
const LOOKS = {
  online: { mark: <Pulse size={8} color={ClassicColors.solid_dark_green_color} />, color: ClassicColors.green_color },
  available: { mark: <Picture source={IC_ONLINE} size={9} />, color: ClassicColors.green_color },
  schedule: { mark: calendar, color: ClassicColors.title_color },
  unknown: { mark: calendar, color: ClassicColors.neutral_Gray },
};

/** When a doctor can be seen, on the classic cards. */
export function AvailabilityLine({ kind, text }: Availability) {
  const { mark, color } = LOOKS[kind];

  return (
    <View style={styles.line}>
      <View style={styles.mark}>{mark}</View>
      <CustomFontTextView numberOfLines={1} style={[styles.text, { color }]}>
        {text}
      </CustomFontTextView>
    </View>
  );
}

/**
 * The marks are 8, 9 and 14 points in size, so a box of 14 centres them and starts the text at the
 * same place for each kind.
 */
const styles = StyleSheet.create({
  line: { flexDirection: "row", alignItems: "center", flexShrink: 1, gap: 6 },
  mark: { width: 14, alignItems: "center" },
  text: { ...commonStyles.regularTextStyle, flexShrink: 1, fontSize: ClassicDimensions.extra_small_font_size },
});
