/*
 * Wraps a bare text input in a label, an animated border and an optional helper line. The focus
 * state drives two things: the border fades through Reanimated, while the placeholder colour
 * switches at once with the render. The text itself stays with the caller, who passes value and
 * onChangeText straight through to the input.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from "react-native";
import Animated, { interpolateColor, useAnimatedStyle, useDerivedValue, withTiming } from "react-native-reanimated";

import { BareInput, type BareInputProps } from "@/components/fields/BareInput";
import { FieldLabel } from "@/components/fields/FieldLabel";
import { formField } from "@/components/fields/formField";
import { useFieldFocus } from "@/components/fields/useFieldFocus";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { typography } from "@/components/tokens/typography";

/**
 * Only these input props are let through. Focus handlers are not among them, because the field
 * needs its own to drive the border.
 */
type Props = Pick<
  BareInputProps,
  "placeholder" | "value" | "onChangeText" | "keyboardType" | "maxLength" | "editable"
> & {
  label?: string;
  required?: boolean;
  helperText?: string;
  containerStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
};

const { gray } = Colors.content;
/**
 * The order matches the input range [0, 1] below: the resting colour at 0, the focused one at 1.
 */
const BORDERS = [Colors.stroke.gray.rest, Colors.stroke.primary.emphasis];

/** A text field whose border fades to blue with the focus. Its label row stays when empty, so that a row of them lines up. */
export function AnimatedInputField({ label, required, helperText, containerStyle, inputStyle, ...input }: Props) {
  const [focused, focusHandlers] = useFieldFocus();
  // Runs from 0 to 1 in 180 ms on focus and back on blur. If focus changes midway, the fade turns
  // round from the value it has reached instead of jumping.
  const focus = useDerivedValue(() => withTiming(focused ? 1 : 0, { duration: 180 }));
  // Mixes the two border colours by progress, so a focus value of 0.5 gives the colour halfway
  // between them.
  const border = useAnimatedStyle(() => ({ borderColor: interpolateColor(focus.get(), [0, 1], BORDERS) }));

  // The focus handlers are spread after the caller's props so that they win. Boolean() turns an
  // empty helper text into false, as a bare string must not end up directly inside a View.
  return (
    <View style={containerStyle}>
      <FieldLabel label={label} required={required} />
      <Animated.View style={[formField.box, border]}>
        <BareInput
          {...input}
          {...focusHandlers}
          aria-label={label}
          aria-required={required}
          placeholderTextColor={focused ? gray.secondary : gray.disable}
          style={[styles.input, inputStyle]}
        />
      </Animated.View>
      {Boolean(helperText) && (
        <AppText variant="captionRegular" color={gray.secondary} style={styles.helper}>
          {helperText}
        </AppText>
      )}
    </View>
  );
}

/**
 * The input fills the box, so the whole width inside the border can be tapped to type.
 */
const styles = StyleSheet.create({
  input: { ...typography.body3Regular, flex: 1, color: gray.default },
  helper: { marginTop: 6 },
});
