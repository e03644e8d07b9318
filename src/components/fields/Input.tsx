/*
 * Maps the props of the classic forms onto a `Field`, adding a heading, a box whose border follows
 * focus and error, and an optional icon at the end. Only the focus is state here; text, secrecy
 * and errors come from the caller. The focus feeds both `boxStyle` and `Heading`, so border and
 * label change together.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle, type TextInputProps } from "react-native";

import { type PictureSource, type PictureStyle } from "@foundation/pictures/Picture";

import { ClickableIcon } from "../buttons/ClickableIcon";
import { CustomFontTextView } from "../text/CustomFontTextView";
import { ClassicColors } from "../tokens/ClassicColors";
import { ClassicDimensions } from "../tokens/ClassicDimensions";
import { commonStyles } from "../tokens/commonStyles";
import { Field } from "./Field";
import { outerMargins, type SkippedMargins } from "./outerMargins";
import { useFieldFocus } from "./useFieldFocus";

type Props = SkippedMargins &
  Pick<
    TextInputProps,
    | "onChangeText"
    | "placeholder"
    | "placeholderTextColor"
    | "keyboardType"
    | "returnKeyType"
    | "multiline"
    | "maxLength"
    | "textAlignVertical"
    | "onSubmitEditing"
  > & {
    label?: string;
    labelStyle?: StyleProp<TextStyle>;
    /**
     * Set after the standard label style and before `labelStyle`, which can therefore still
     * override it.
     */
    labelFontSize?: number;
    labelColor?: string;
    supportingText?: string;
    supportingTextStyle?: StyleProp<TextStyle>;
    text?: string;
    /**
     * Hides the text. Nothing here remembers it, so for the icon to work as a toggle, the caller
     * has to flip this in `onRightImgClick`.
     */
    secure?: boolean;
    /** Takes the texts "true" and "false". As a boolean it reads the other way round: true locks the field. */
    editable?: "true" | "false" | boolean;
    /**
     * Replaces the default padding and alignment, but the text stays black because that colour is
     * applied last.
     */
    textInputStyle?: StyleProp<TextStyle>;
    /** Replaces the built-in box. */
    textInputContainer?: StyleProp<ViewStyle>;
    /**
     * Used only by the built-in box, while it is not focused.
     */
    blurBorderColor?: string;
    /**
     * Used only together with `textInputContainer`, while the field is not focused.
     */
    errorBorderColor?: string;
    error?: string | null;
    rightImg?: PictureSource;
    rightImgStyle?: PictureStyle;
    onRightImgClick?: () => void;
  };

const FOCUSED_BORDER = "#B6B6B6";

/**
 * Locked: `true` and "false". Open: "true", `false` and a missing value, since the last two
 * already fail the first test.
 */
const isLocked = ({ editable }: Props) => Boolean(editable) && editable !== "true";

/**
 * Picks the border by who supplies the box. The built-in one goes by focus alone and turns to the
 * disabled background when locked. A caller's box keeps its own border until it is focused or has
 * an error.
 */
function boxStyle(props: Props, focused: boolean): StyleProp<ViewStyle> {
  const {
    textInputContainer,
    error,
    errorBorderColor = ClassicColors.red_color,
    blurBorderColor = ClassicColors.input_border_color,
  } = props;
  if (!textInputContainer) {
    return [styles.box, { borderColor: focused ? FOCUSED_BORDER : blurBorderColor }, isLocked(props) && styles.locked];
  }
  // Focus comes before the error, so the error colour gives way while the user is correcting the
  // text and returns afterwards if the error still stands.
  if (focused) return [textInputContainer, { borderColor: ClassicColors.app_orange }];
  return [textInputContainer, error ? { borderColor: errorBorderColor } : null];
}

/** The labelled text field of the classic forms. */
export function Input(props: Props) {
  const { label, secure, rightImg } = props;
  // The props include no focus handlers from a caller, so the hook is given none.
  const [focused, focusHandlers] = useFieldFocus();

  return (
    <Field
      {...focusHandlers}
      aria-label={label}
      value={props.text}
      onChangeText={props.onChangeText}
      onSubmitEditing={props.onSubmitEditing}
      placeholder={props.placeholder}
      placeholderTextColor={props.placeholderTextColor ?? ClassicColors.hint_color}
      selectionColor={ClassicColors.title_color}
      keyboardType={props.keyboardType}
      returnKeyType={props.returnKeyType}
      multiline={props.multiline}
      maxLength={props.maxLength}
      textAlignVertical={props.textAlignVertical}
      secureTextEntry={secure === true}
      editable={!isLocked(props)}
      error={props.error}
      containerStyle={outerMargins(props)}
      boxStyle={boxStyle(props, focused)}
      style={[props.textInputStyle ?? styles.text, styles.black]}
      heading={<Heading {...props} focused={focused} />}
      trailing={
        rightImg ? (
          <ClickableIcon
            img={rightImg}
            label={secure ? "Show password" : "Hide password"}
            onPress={props.onRightImgClick}
            style={props.rightImgStyle}
          />
        ) : null
      }
    />
  );
}

/**
 * The label with its supporting text on the same baseline. `labelColor` fixes the colour; without
 * it the label turns blue while the field is focused.
 */
function Heading({
  label,
  labelColor,
  labelFontSize = ClassicDimensions.medium_font_size,
  labelStyle,
  supportingText,
  supportingTextStyle,
  focused,
}: Props & { focused: boolean }) {
  // An empty row would still push the box down by its margins, so nothing is drawn at all.
  if (!label && !supportingText) return null;
  const color = labelColor ?? (focused ? ClassicColors.app_blue : ClassicColors.title_color);

  return (
    <View style={styles.heading}>
      <CustomFontTextView style={[styles.label, { color, fontSize: labelFontSize }, labelStyle]}>
        {label}
      </CustomFontTextView>
      {Boolean(supportingText) && <CustomFontTextView style={supportingTextStyle}>{supportingText}</CustomFontTextView>}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: "row", alignItems: "baseline", gap: 4, marginBottom: ClassicDimensions.small },
  label: { ...commonStyles.semiBoldStyle, flexShrink: 1, marginBottom: 8 },
  box: { gap: 8, padding: 16, borderWidth: 1, borderRadius: 8, backgroundColor: ClassicColors.white },
  locked: { backgroundColor: ClassicColors.disabled_color },
  text: { paddingVertical: 1, textAlign: "left" },
  black: { color: ClassicColors.black },
});
