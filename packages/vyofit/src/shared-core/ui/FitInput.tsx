import type { Ref } from "react";
import { TextInput, type TextInputProps, StyleSheet } from "react-native";

import { MAX_FONT_SCALE } from "@foundation/text/withFace";

import { content } from "../tokens/FitColors";
import { fitTypography } from "../tokens/fitTypography";

/** A text input with no box of its own. */
export function FitInput({ label, style, ...props }: TextInputProps & { label?: string; ref?: Ref<TextInput> }) {
  return (
    <TextInput
      aria-label={label ?? props.placeholder}
      maxFontSizeMultiplier={MAX_FONT_SCALE}
      placeholderTextColor={content.gray.tertiary}
      cursorColor={content.primary.default}
      selectionColor={`${content.primary.default}40`}
      {...props}
      style={[styles.input, style]}
    />
  );
}

const styles = StyleSheet.create({
  input: {
    ...fitTypography.body3Regular,
    minWidth: 0,
    padding: 0,
    color: content.gray.emphasis,
    outlineStyle: "solid",
    outlineWidth: 0,
  },
});
