import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { ClassicDimensions } from "@/components/tokens/ClassicDimensions";
import { commonStyles } from "@/components/tokens/commonStyles";
import { Touchable } from "@foundation/press/Touchable";

const GOLD = [ClassicColors.gold_badge_primary_color, ClassicColors.gold_badge_secondary_color] as const;

// About 103° clockwise from upwards, on a box twice as wide as it is high.
const START = { x: 0, y: 0.27 };
const END = { x: 1, y: 0.73 };

/** @public */
export function HelivaGoldBadge({ goldBadgePressed }: { goldBadgePressed: () => void }) {
  return (
    <Touchable pressedOpacity={1} onPress={() => goldBadgePressed()}>
      <LinearGradient colors={GOLD} start={START} end={END} style={styles.badge}>
        <CustomFontTextView style={[commonStyles.semiBoldStyle, styles.text]}>GOLD</CustomFontTextView>
      </LinearGradient>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  badge: {
    alignSelf: "flex-start",
    paddingHorizontal: ClassicDimensions.medium,
    paddingVertical: ClassicDimensions.small,
    borderRadius: 2,
  },
  text: { color: ClassicColors.white, fontSize: ClassicDimensions.extra_small_font_size },
});
