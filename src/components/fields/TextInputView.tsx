/*
 * Draws one labelled form field in one of two shapes, chosen by `type`: a pressable row that shows
 * a value and an arrow, or, for any other `type` including none, a text input. Both share the
 * heading row above, the box look and the error text below. The component keeps no state of its
 * own: the value comes in from the caller, and changes go back through the caller's handlers.
 */
import type { ReactNode } from "react";
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from "react-native";

import { IC_DOWN_ARROW } from "@/assets/imageAssets";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

import { CustomFontTextView } from "../text/CustomFontTextView";
import { ClassicColors } from "../tokens/ClassicColors";
import { colorScheme } from "../tokens/colorScheme";
import { commonStyles } from "../tokens/commonStyles";
import { fontStyle } from "../tokens/fontStyle";
import { type BareInputProps } from "./BareInput";
import { Field } from "./Field";
import { FieldError } from "./FieldError";

export const TEXT_INPUT = "TextInput";
export const PICKER = "Picker";
/** @public */
export const INPUT_TYPES = { TEXT_INPUT, PICKER } as const;

/**
 * The omitted names are declared again below with another meaning or spelling: `style` goes to the
 * outer view instead of the input, `onFocus` gets the current text instead of an event, and
 * `onPress` takes no argument. The remaining input props reach `Field` through a spread.
 */
type Props = Omit<BareInputProps, "style" | "onFocus" | "onPress" | "placeholder" | "multiline"> & {
  type?: typeof TEXT_INPUT | typeof PICKER;
  heading?: string;
  headingRight?: () => ReactNode;
  /** Inside an input's box, after the text. */
  trailing?: ReactNode;
  headingStyle?: StyleProp<TextStyle>;
  placeHolder?: string;
  multiLine?: boolean;
  onFocus?: (text: string) => void;
  /** The picker row's action. */
  onPress?: () => void;
  error?: string | null;
  style?: StyleProp<ViewStyle>;
  /**
   * Reaches the box of the text input only; a picker's box takes `pickerContainerStyle` instead.
   */
  viewStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  pickerContainerStyle?: StyleProp<ViewStyle>;
  placeholderStyle?: StyleProp<TextStyle>;
};

const HINT_COLOR = "#999";
const ERROR_COLOR = "#FF3B30";

/** The field of the pharmacy and claim forms: a text input, or a row that opens a picker. */
export function TextInputView({
  type,
  heading,
  headingRight,
  headingStyle,
  placeHolder,
  multiLine,
  onFocus,
  onPress,
  error,
  style,
  viewStyle,
  inputStyle,
  pickerContainerStyle,
  placeholderStyle,
  ...inputProps
}: Props) {
  // These are read without being taken out of `inputProps`, so `Field` still gets `value` and
  // `editable` from the spread. The spoken name falls back from the caller's own label to the
  // heading, then to the placeholder; an empty heading counts as none.
  const { value, editable, "aria-label": label = heading || placeHolder } = inputProps;
  // An undefined, null or empty error gives false, which a style array ignores. Both boxes list
  // this last, so the error border wins over a border colour from the caller.
  const wrong = Boolean(error) && styles.wrong;

  // The picker's spoken label joins name and content: heading "City" with value "Lahore" gives
  // "City, Lahore". With neither heading nor value, both parts are the placeholder, and the Set
  // keeps it from being read twice.
  return (
    <View style={style}>
      {Boolean(heading || headingRight) && (
        <View style={styles.headingRow}>
          <CustomFontTextView style={[styles.heading, headingStyle]}>{heading}</CustomFontTextView>
          {headingRight?.()}
        </View>
      )}
      {type === PICKER ? (
        <Touchable
          label={[...new Set([label, value || placeHolder])].filter(Boolean).join(", ")}
          disabled={editable === false}
          onPress={() => onPress?.()}
          pressedOpacity={0.8}
          style={[styles.box, styles.picker, pickerContainerStyle, wrong]}
        >
          <CustomFontTextView numberOfLines={1} style={[styles.choice, !value && styles.hint, placeholderStyle]}>
            {value || placeHolder}
          </CustomFontTextView>
          <Picture source={IC_DOWN_ARROW} tintColor={ClassicColors.neutral_dark} style={styles.arrow} />
        </Touchable>
      ) : (
        <Field
          {...inputProps}
          aria-label={label}
          placeholder={placeHolder}
          placeholderTextColor={HINT_COLOR}
          multiline={multiLine}
          onFocus={() => onFocus?.(value ?? "")}
          boxStyle={[styles.box, viewStyle, wrong]}
          style={[styles.text, multiLine && styles.lines, inputStyle]}
        />
      )}
      <FieldError error={error} style={styles.error} />
    </View>
  );
}

/**
 * `flexShrink` on the heading and on the picker's text lets long words give way to what stands at
 * their right, instead of pushing it out of the row.
 */
const styles = StyleSheet.create({
  headingRow: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 8, marginBottom: 12 },
  heading: { ...fontStyle.heading2, flexShrink: 1 },
  box: {
    height: 50,
    paddingHorizontal: 12,
    borderWidth: 0.7,
    borderRadius: 8,
    borderColor: ClassicColors.border_color,
  },
  wrong: { borderColor: ERROR_COLOR },
  picker: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 8 },
  choice: { ...fontStyle.normalLarge, flexShrink: 1 },
  hint: { color: HINT_COLOR },
  arrow: { width: 10, height: 5 },
  text: { ...commonStyles.regularTextStyle, color: colorScheme.AppBlack, letterSpacing: 0.5 },
  lines: { paddingVertical: 12, textAlignVertical: "top" },
  error: { ...commonStyles.regularTextStyle, marginTop: 2, marginLeft: 4, color: ERROR_COLOR },
});
