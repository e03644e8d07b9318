import { StyleSheet, View } from "react-native";

import { HomeImageAssets } from "@/assets/homeImageAssets";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { ClassicDimensions } from "@/components/tokens/ClassicDimensions";
import { colorScheme } from "@/components/tokens/colorScheme";
import { commonStyles } from "@/components/tokens/commonStyles";
import { windowWidth } from "@/components/tokens/windowMetrics";
import { Picture } from "@foundation/pictures/Picture";

type Props = { isCovered?: boolean; stripText?: string | null };

/** Tells an insured user that the plan covers what is on screen. */
export function InsuranceStrip({ isCovered, stripText }: Props) {
  if (!isCovered || !stripText) return null;

  return (
    <View style={styles.strip}>
      <CustomFontTextView style={[commonStyles.semiBoldStyle, styles.text]}>{stripText}</CustomFontTextView>
      <Picture source={HomeImageAssets.insuranceNewIcon} tintColor={colorScheme.AppGreen} style={styles.icon} />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    alignSelf: "center",
    width: windowWidth - 14,
    maxWidth: "100%",
    padding: 8,
    marginBottom: 8,
    borderRadius: 6,
    backgroundColor: ClassicColors.green_tint,
  },
  text: {
    flexShrink: 1,
    textAlign: "center",
    marginLeft: ClassicDimensions.large,
    fontSize: 14,
    color: colorScheme.AppGreen,
  },
  icon: { width: 12, height: 14, marginLeft: 16 },
});
