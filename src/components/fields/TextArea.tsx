/*
 * Stacks a heading, a multiline `BareInput`, an error line and a counter. It does without `Field`,
 * since the input draws its own border and no box around it has to pass on presses. The text and
 * the counter's wording both come from the caller.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { AppText } from "../text/AppText";
import { Colors } from "../tokens/Colors";
import { typography } from "../tokens/typography";
import { BareInput, type BareInputProps } from "./BareInput";
import { FieldError } from "./FieldError";
import { formField } from "./formField";
import { useFieldFocus } from "./useFieldFocus";

export type TextAreaProps = BareInputProps & {
  heading?: ReactNode;
  /**
   * Includes padding and border: of the default 112, 24 and 2 go to those and 86 remain for the
   * text.
   */
  height?: number;
  /** Stands under the box, at the right: "12/500". */
  counter?: string;
  error?: string;
};

const { gray } = Colors.content;

/** A box for several lines of text. The input fills it, so a tap anywhere places the cursor. */
export function TextArea({ heading, height = 112, counter, error, style, ...input }: TextAreaProps) {
  // `BareInput` does not follow the focus, so it is done here for the border.
  const [focused, focusHandlers] = useFieldFocus(input);

  return (
    <View style={styles.area}>
      {heading}
      <BareInput
        multiline
        placeholderTextColor={gray.tertiary}
        {...input}
        {...focusHandlers}
        style={[styles.box, { height }, focused && styles.focused, Boolean(error) && formField.wrong, style]}
      />
      <FieldError error={error} style={formField.error} />
      {counter !== undefined && (
        <AppText variant="captionRegular" color={gray.secondary} align="right">
          {counter}
        </AppText>
      )}
    </View>
  );
}

/**
 * `focused` is applied before `formField.wrong`, so the error look wins wherever both set the same
 * property, and the caller's `style` wins over both.
 */
const styles = StyleSheet.create({
  area: { gap: 8 },
  box: {
    ...typography.body3Regular,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.stroke.gray.default,
    color: gray.default,
    backgroundColor: Colors.background.additional.white,
    textAlignVertical: "top",
  },
  focused: { borderColor: Colors.stroke.primary.default },
});
