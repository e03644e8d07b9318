/*
 * Shows a date of birth as text in a box that looks like an input, with a label above and an error
 * below. Nothing can be typed: a press asks the caller to open a picker, and the chosen date
 * returns as a new `value`. The caller's styles are laid over the built-in ones, part by part.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";

import { IC_UNSELECTED_TAB_APPOINTMENTS } from "@/assets/imageAssets";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

import { FieldError } from "../fields/FieldError";
import { CustomFontTextView } from "../text/CustomFontTextView";
import { ClassicColors } from "../tokens/ClassicColors";
import { ClassicDimensions } from "../tokens/ClassicDimensions";

type Props = {
  /**
   * Shown exactly as given, so the caller formats the date. Without it the box is empty but keeps
   * its minimum height of 40.
   */
  value?: string;
  /**
   * Called without arguments; the press event is not handed on.
   */
  onFocusPressed: () => void;
  showArrow?: boolean;
  error?: string;
  /**
   * Sits beside the label on the same baseline. An empty string draws nothing.
   */
  supportingText?: string;
  supportingTextStyle?: StyleProp<TextStyle>;
  labelStyle?: StyleProp<TextStyle>;
  inputContainer?: StyleProp<ViewStyle>;
  dateOfBirthTextStyle?: StyleProp<TextStyle>;
};

/** The read-only field that shows a date of birth and opens its picker. */
export function DatePickerInput({
  value = "",
  onFocusPressed,
  showArrow = true,
  error,
  supportingText,
  ...look
}: Props) {
  // The touchable wraps the label and the error as well as the box, so a press on any of them
  // opens the picker.
  return (
    <Touchable pressedOpacity={1} onPress={() => onFocusPressed()}>
      <View style={styles.labelRow}>
        <CustomFontTextView style={[styles.label, look.labelStyle]}>Date of Birth</CustomFontTextView>
        {supportingText ? (
          <CustomFontTextView style={look.supportingTextStyle}>{supportingText}</CustomFontTextView>
        ) : null}
      </View>
      <View style={[styles.box, look.inputContainer]}>
        <CustomFontTextView style={[styles.value, look.dateOfBirthTextStyle]}>{value}</CustomFontTextView>
        {showArrow && <Picture source={IC_UNSELECTED_TAB_APPOINTMENTS} size={18} tintColor={ClassicColors.app_blue} />}
      </View>
      <FieldError error={error} />
    </Touchable>
  );
}

/**
 * The box sets a border colour but no width, so a border appears only when `inputContainer` adds
 * one.
 */
const styles = StyleSheet.create({
  labelRow: { flexDirection: "row", alignItems: "baseline", gap: 4 },
  label: {
    marginBottom: 10,
    fontSize: ClassicDimensions.large_font_size,
    lineHeight: 22,
    color: ClassicColors.neutral_dark,
  },
  box: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    minHeight: 40,
    paddingHorizontal: 16,
    borderRadius: 8,
    borderColor: ClassicColors.white,
    backgroundColor: ClassicColors.background_color,
  },
  value: { flexShrink: 1, width: "95%", fontSize: ClassicDimensions.medium_font_size },
});
