import { StyleSheet, type StyleProp, type TextStyle } from "react-native";

import { CustomFontTextView } from "../text/CustomFontTextView";
import { ClassicColors } from "../tokens/ClassicColors";
import { ClassicDimensions } from "../tokens/ClassicDimensions";

type Props = {
  error?: string | null;
  /** "alert" for a failure of the whole form, which a screen reader says at once. */
  role?: "alert" | "status";
  style?: StyleProp<TextStyle>;
};

/** The line under a field that says what is wrong with it. */
export function FieldError({ error, role = "status", style }: Props) {
  if (!error) return null;
  return (
    <CustomFontTextView role={role} style={[styles.error, style]}>
      {error}
    </CustomFontTextView>
  );
}

const styles = StyleSheet.create({
  error: { marginTop: ClassicDimensions.small, color: ClassicColors.red_color },
});
