import type { Ref } from "react";
import { StyleSheet, TextInput, type TextInputProps } from "react-native";

import { withFace, MAX_FONT_SCALE } from "@foundation/text/withFace";
import { inputStyle } from "@platform/inputStyle";

export type BareInputProps = TextInputProps & { ref?: Ref<TextInput> };

/**
 * A text input with no look of its own, not even the browser's outline: whoever draws its box shows the focus.
 * Without an `aria-label`, a screen reader says the placeholder.
 */
export function BareInput({ style, ...props }: BareInputProps) {
  return (
    <TextInput
      maxFontSizeMultiplier={MAX_FONT_SCALE}
      underlineColorAndroid="transparent"
      {...props}
      aria-label={props["aria-label"] || props.placeholder}
      style={withFace([styles.input, style])}
    />
  );
}

const styles = StyleSheet.create({
  input: { ...inputStyle, minWidth: 0, padding: 0, outlineStyle: "solid", outlineWidth: 0 },
});
