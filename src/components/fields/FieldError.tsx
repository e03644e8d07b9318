import { StyleSheet, type StyleProp, type TextStyle } from "react-native";

import { CustomFontTextView } from "../text/CustomFontTextView";
import { ClassicColors } from "../tokens/ClassicColors";
import { ClassicDimensions } from "../tokens/ClassicDimensions";

type Props = {
  error?: string | null;
  /** For a failure of the whole form, which interrupts what a screen reader is saying. */
  role?: "alert";
  style?: StyleProp<TextStyle>;
};

/** The line under a field that says what is wrong with it. */
export function FieldError({ error, role, style }: Props) {
  if (!error) return null;
  return (
    <CustomFontTextView role={role ?? "status"} style={[styles.error, style]}>
      {error}
    </CustomFontTextView>
  );
}

const styles = StyleSheet.create({
  error: { marginTop: ClassicDimensions.small, color: ClassicColors.red_color },
});
