/*
 * Shows a review between quotation marks, cut after two lines, in a bubble with a tail at its
 * lower right.
 */
import { StyleSheet, View } from "react-native";

import { IC_CORNER } from "@/assets/imageAssets";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { ClassicDimensions } from "@/components/tokens/ClassicDimensions";
import { commonStyles } from "@/components/tokens/commonStyles";
import { Picture } from "@foundation/pictures/Picture";

/** A patient's words in a speech bubble. */
export function FeaturedReview({ text }: { text: string | undefined }) {
  // Covers a missing text as well as an empty one, which would otherwise leave a bubble with only
  // the quotation marks.
  if (!text) return null;

  return (
    <View style={styles.bubble}>
      <Picture source={IC_CORNER} size={14} tintColor={ClassicColors.listing_separator} style={styles.tail} />
      <CustomFontTextView numberOfLines={2} style={styles.text}>
        <CustomFontTextView style={styles.openingMark}>“</CustomFontTextView>
        {text}”
      </CustomFontTextView>
    </View>
  );
}

/**
 * The 14-point tail sits 9 points below the bubble's edge, so it overlaps by 5 and leaves 7 of the
 * 16-point bottom margin free. It is tinted like the background to look like one shape. The larger
 * opening mark keeps the text's line height of 17, so that it does not ask for a taller first
 * line.
 */
const styles = StyleSheet.create({
  bubble: {
    marginHorizontal: 16,
    marginBottom: 16,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: ClassicColors.listing_separator,
  },
  tail: { position: "absolute", right: 10, bottom: -9 },
  text: {
    ...commonStyles.regularTextStyle,
    fontSize: ClassicDimensions.extra_small_font_size,
    lineHeight: 17,
    color: ClassicColors.neutral_dark,
  },
  openingMark: { fontSize: ClassicDimensions.large_font_size, lineHeight: 17, color: ClassicColors.neutral_dark },
});
