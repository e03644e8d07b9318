/*
 * Draws a pink card with an icon, the fixed heading "Error" and the message below that heading. It
 * has no empty state, so the caller must mount it just when there is an error: a null `message`
 * still gives the card and its heading.
 */
import { StyleSheet, View } from "react-native";

import { IC_ERROR_INFO } from "@/assets/imageAssets";
import { Picture } from "@foundation/pictures/Picture";

import { CustomFontTextView } from "../text/CustomFontTextView";
import { ClassicColors } from "../tokens/ClassicColors";
import { commonStyles } from "../tokens/commonStyles";

export function ErrorCard({ message }: { message?: string | null }) {
  // `accessible` makes the card one stop for a screen reader, icon and texts together.
  return (
    <View accessible style={styles.card}>
      <Picture source={IC_ERROR_INFO} size={25} />
      <View style={styles.texts}>
        <CustomFontTextView style={styles.heading}>Error</CustomFontTextView>
        <CustomFontTextView role="alert" style={styles.message}>
          {message}
        </CustomFontTextView>
      </View>
    </View>
  );
}

/**
 * `flexShrink` lets a long message wrap beside the icon instead of running past the edge.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    gap: 10,
    padding: 10,
    borderTopWidth: 3,
    borderTopColor: ClassicColors.dark_red,
    backgroundColor: ClassicColors.light_pink,
  },
  texts: { flexShrink: 1 },
  heading: { ...commonStyles.semiBoldStyle, color: ClassicColors.dark_red },
  message: { color: ClassicColors.red_semantic },
});
