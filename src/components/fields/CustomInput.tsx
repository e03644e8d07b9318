/*
 * Puts a calling code button before a phone number and, if asked, a network menu after it, all in
 * one `Field`. The number and the provider belong to the caller, while the chosen country, the
 * open chooser and the look of the box are kept here. Pressing the code opens the `CountryPicker`,
 * and a choice there goes through `choose`, which updates the button, tells the caller and closes
 * the chooser.
 */
import { useState } from "react";
import { StyleSheet, type TextInputProps } from "react-native";

import { Touchable } from "@foundation/press/Touchable";

import type { Country } from "../countries/countries";
import { CountryPicker } from "../countries/CountryPicker";
import { CustomFontTextView } from "../text/CustomFontTextView";
import { ClassicColors } from "../tokens/ClassicColors";
import { commonStyles } from "../tokens/commonStyles";
import { Field } from "./Field";
import { NetworkMenu, type NetworkMenuProps } from "./NetworkMenu";
import { outerMargins, type SkippedMargins } from "./outerMargins";

type Props = SkippedMargins &
  NetworkMenuProps &
  Pick<TextInputProps, "onChangeText" | "placeholder" | "keyboardType" | "returnKeyType"> & {
    label?: string;
    /** The number without its calling code. */
    text?: string;
    /** Told "+" and the digits after every country choice. The first, "+92", is not reported. */
    callingCode: (code: string) => void;
    /**
     * Leaves the end of the box empty unless set, and then `provider` and `onChangeProvider` have
     * no effect.
     */
    renderNetworkProviderList?: boolean;
    /**
     * Comes before `providerError` on the single error line, so that one shows only while this is
     * empty.
     */
    error?: string | null;
    providerError?: string | null;
  };

/**
 * The colours of border and label at each stage. Once touched, the field goes between `focused`
 * and `left` and does not return to `untouched`, even if nothing was typed.
 */
const LOOKS = {
  untouched: { border: ClassicColors.search_box_gray_outline_color, label: ClassicColors.title_color },
  focused: { border: ClassicColors.app_blue, label: ClassicColors.app_blue },
  left: { border: ClassicColors.input_border_color, label: ClassicColors.subtitle_color },
};

/** The phone field of the classic forms: calling code, number and, on request, the mobile network. */
export function CustomInput(props: Props) {
  const [look, setLook] = useState(LOOKS.untouched);
  const [country, setCountry] = useState({ cca2: "PK", callingCode: "+92" });
  const [choosing, setChoosing] = useState(false);

  // A country can list several calling codes and the first is taken: ["44"] becomes "+44". An
  // empty list gives a bare "+".
  function choose({ cca2, callingCode: [digits = ""] }: Country) {
    setCountry({ cca2, callingCode: `+${digits}` });
    props.callingCode(`+${digits}`);
    setChoosing(false);
  }

  return (
    <>
      <Field
        aria-label={props.label}
        value={props.text}
        onChangeText={props.onChangeText}
        placeholder={props.placeholder}
        placeholderTextColor={ClassicColors.hint_color}
        selectionColor={ClassicColors.title_color}
        keyboardType={props.keyboardType}
        returnKeyType={props.returnKeyType}
        onFocus={() => setLook(LOOKS.focused)}
        onBlur={() => setLook(LOOKS.left)}
        error={props.error || props.providerError}
        containerStyle={outerMargins(props, 32)}
        boxStyle={[styles.box, { borderColor: look.border }]}
        style={styles.number}
        heading={<CustomFontTextView style={[styles.label, { color: look.label }]}>{props.label}</CustomFontTextView>}
        leading={
          <Touchable
            label={`Country code ${country.callingCode}`}
            onPress={() => setChoosing(true)}
            style={styles.code}
          >
            <CustomFontTextView style={styles.codeText}>{country.callingCode}</CustomFontTextView>
          </Touchable>
        }
        trailing={
          props.renderNetworkProviderList && (
            <NetworkMenu provider={props.provider} onChangeProvider={props.onChangeProvider} />
          )
        }
      />
      <CountryPicker visible={choosing} selected={country.cca2} onSelect={choose} onClose={() => setChoosing(false)} />
    </>
  );
}

/**
 * The code button and the number are both 40 high, so with 4 of padding and a border of 1 at top
 * and bottom the box comes to 50.
 */
const styles = StyleSheet.create({
  label: { ...commonStyles.semiBoldStyle, marginBottom: 8 },
  box: { padding: 4, borderWidth: 1, borderRadius: 8, backgroundColor: ClassicColors.white },
  code: {
    height: 40,
    paddingHorizontal: 12,
    justifyContent: "center",
    borderRadius: 8,
    backgroundColor: ClassicColors.border_color,
  },
  codeText: { fontSize: 14 },
  number: { height: 40, paddingVertical: 10, paddingLeft: 10, textAlign: "left", color: ClassicColors.black },
});
