/*
 * Provides the two placeholders for a page without slots: a text with an optional button, and a
 * loading animation. Neither holds state; what a button does is up to the caller.
 */
import { StyleSheet, View } from "react-native";

import { Bars } from "@/components/animations/Bars";
import { Button } from "@/components/buttons/Button";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { commonStyles } from "@/components/tokens/commonStyles";

/**
 * Label and handler come as one object, so a button cannot be given without something to do.
 * Leaving out the action leaves out the button.
 */
type Props = { text: string; action?: { label: string; onPress: () => void } };

/** What stands in the place of a day's slots. */
export function PageNotice({ text, action }: Props) {
  return (
    <View style={styles.area}>
      <CustomFontTextView style={styles.text}>{text}</CustomFontTextView>
      {action && (
        <Button onPress={action.onPress} pressedOpacity={0.7} style={styles.button} textStyle={styles.buttonText}>
          {action.label}
        </Button>
      )}
    </View>
  );
}

/**
 * Shares the area style with the notice, so both have the same minimum height of 200 when one
 * replaces the other.
 */
export function PageLoader() {
  return (
    <View style={styles.area}>
      <Bars height={50} />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { alignItems: "center", justifyContent: "center", gap: 20, minHeight: 200, padding: 16 },
  text: { ...commonStyles.regularTextStyle, fontSize: 14, textAlign: "center", color: ClassicColors.neutral_dark },
  button: {
    minHeight: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: ClassicColors.app_blue,
    backgroundColor: ClassicColors.white,
  },
  buttonText: { ...commonStyles.semiBoldStyle, fontSize: 14, color: ClassicColors.app_blue },
});
