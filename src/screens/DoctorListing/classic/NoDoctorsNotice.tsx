/*
 * Centres an icon, a message and whatever actions the caller passes in a single column. It holds
 * no state and no behaviour of its own.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { IC_ERROR_INFO } from "@/assets/imageAssets";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { commonStyles } from "@/components/tokens/commonStyles";
import { Picture } from "@foundation/pictures/Picture";

/** Says that the health plan has no doctor to offer. The children are the way on. */
export function NoDoctorsNotice({ text, children }: { text: string; children: ReactNode }) {
  // The children sit in the same column as the text, so they are centred and spaced by the same
  // gap of 16 without wrapping.
  return (
    <View style={styles.column}>
      <Picture source={IC_ERROR_INFO} size={40} />
      <CustomFontTextView style={styles.text}>{text}</CustomFontTextView>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: "center", gap: 16, paddingTop: 120 },
  text: {
    ...commonStyles.semiBoldStyle,
    marginHorizontal: 32,
    fontSize: 16,
    textAlign: "center",
    color: ClassicColors.dark_color,
  },
});
