/*
 * Lays out a heading, a bordered row around a `BareInput`, and an error line, and leaves the looks
 * to the caller's styles. The row is a `Pressable` that passes a press on to the input, so
 * touching the padding also starts typing. It stays out of the accessibility tree and the tab
 * order, where the input stands for the whole field.
 */
import { useImperativeHandle, useRef, type ReactNode } from "react";
import {
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
  Pressable,
  type TextInput,
} from "react-native";

import { overlays } from "../tokens/overlays";
import { BareInput, type BareInputProps } from "./BareInput";
import { FieldError } from "./FieldError";
import { useFieldFocus } from "./useFieldFocus";

export type FieldProps = BareInputProps & {
  /** Drawn above the box. */
  heading?: ReactNode;
  /** Drawn inside the box, before and after the text. */
  leading?: ReactNode;
  trailing?: ReactNode;
  error?: string | null;
  containerStyle?: StyleProp<ViewStyle>;
  boxStyle?: StyleProp<ViewStyle>;
  errorStyle?: StyleProp<TextStyle>;
};

/** The base of every input: a heading, a box that shows the focus and takes it when touched, and an error line. */
export function Field({
  heading,
  leading,
  trailing,
  error,
  containerStyle,
  boxStyle,
  errorStyle,
  style,
  ref,
  ...inputProps
}: FieldProps) {
  const input = useRef<TextInput>(null);
  const [focused, focusHandlers] = useFieldFocus(inputProps);
  // Only an explicit `false` locks the field; left out, it counts as editable. A locked one
  // ignores presses on the box and shows no focus ring.
  const editable = inputProps.editable !== false;

  // Gives the caller's ref the same input that the box focuses, since the element itself takes a
  // single ref.
  useImperativeHandle<TextInput | null, TextInput | null>(ref, () => input.current, []);

  return (
    <View style={containerStyle}>
      {heading}
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={() => editable && input.current?.focus()}
        style={[styles.box, boxStyle, focused && editable && styles.focused]}
      >
        {leading}
        <BareInput
          {...inputProps}
          {...focusHandlers}
          ref={input}
          aria-invalid={Boolean(error)}
          style={[styles.input, style]}
        />
        {trailing}
      </Pressable>
      <FieldError error={error} style={errorStyle} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: "row", alignItems: "center", cursor: "auto", outlineStyle: "solid", outlineWidth: 0 },
  focused: { boxShadow: overlays.focusRing },
  input: { flex: 1, alignSelf: "stretch" },
});
