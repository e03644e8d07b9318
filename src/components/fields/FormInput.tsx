/*
 * Dresses a `Field` with a label line, colours that follow its state, and an eye button that hides
 * or shows the text. The text belongs to the caller, but whether it is hidden is state of this
 * component, reported through `onSecureToggle`. Caller props are spread over the defaults and
 * under the focus handlers and `secureTextEntry`, so the toggle keeps control.
 */
import { useState } from "react";
import { StyleSheet } from "react-native";

import { eye, eye_off, info } from "@/assets/imageAssets";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

import { ClickableIcon } from "../buttons/ClickableIcon";
import { Colors } from "../tokens/Colors";
import { typography } from "../tokens/typography";
import { Field, type FieldProps } from "./Field";
import { FieldLabel } from "./FieldLabel";
import { formField } from "./formField";
import { useFieldFocus } from "./useFieldFocus";

type Props = Omit<FieldProps, "heading" | "trailing" | "errorStyle"> & {
  /** Drawn above the box, and read aloud unless there is an `aria-label`. */
  label?: string;
  required?: boolean;
  /**
   * Has an effect only together with `label`, because the icon sits in the label's line.
   */
  showInfo?: boolean;
  onInfoPress?: () => void;
  showSecureToggle?: boolean;
  /**
   * Gets the new state: `false` when the text has just been revealed.
   */
  onSecureToggle?: (hidden: boolean) => void;
};

const { gray, danger } = Colors.content;

/** The labelled text field of the redesigned forms. `secureTextEntry` only says how the text starts. */
export function FormInput({
  label,
  required,
  showInfo,
  onInfoPress,
  showSecureToggle,
  onSecureToggle,
  secureTextEntry = false,
  boxStyle,
  style,
  ...props
}: Props) {
  const [hidden, setHidden] = useState(secureTextEntry);
  // `Field` follows the focus for its ring; it is followed here too because the box and text
  // colours depend on it.
  const [focused, focusHandlers] = useFieldFocus(props);
  // A field with text keeps its filled look after losing the focus. Without a `value` from the
  // caller, only the focus makes it active.
  const active = focused || Boolean(props.value);
  const textColor = active ? gray.secondary : gray.disable;

  // State and report both come from the `hidden` of this render, so they agree: from `true`, the
  // text is revealed and the caller is told `false`.
  function toggleHidden() {
    setHidden(!hidden);
    onSecureToggle?.(!hidden);
  }

  return (
    <Field
      aria-label={label}
      placeholderTextColor={Colors.stroke.gray.default}
      {...props}
      {...focusHandlers}
      aria-required={required}
      secureTextEntry={hidden}
      boxStyle={[formField.box, active && formField.filled, boxStyle]}
      style={[typography.body3Regular, { color: props.error ? danger.emphasis : textColor }, style]}
      errorStyle={formField.error}
      heading={
        Boolean(label) && (
          <FieldLabel label={label} required={required}>
            {showInfo && (
              <ClickableIcon
                img={info}
                label={`About ${label}`}
                onPress={onInfoPress}
                containerViewStyle={styles.about}
              />
            )}
          </FieldLabel>
        )
      }
      trailing={
        showSecureToggle && (
          <Touchable label={hidden ? "Show password" : "Hide password"} onPress={toggleHidden} style={styles.toggle}>
            <Picture source={hidden ? eye_off : eye} tintColor={gray.disable} style={styles.toggleIcon} />
          </Touchable>
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  about: { marginLeft: 6 },
  toggle: { width: 20, height: 20, alignItems: "center", justifyContent: "center" },
  toggleIcon: { width: 18, height: 15 },
});
