/*
 * Shows a phone number with a calling code button in front and a `CountryPicker` that opens from
 * it. Typed text goes through `edit` and a picked country through `choose`; both keep a local copy
 * and tell the caller. That lets the field work with or without a caller that feeds the values
 * back, and what the caller passes wins when it changes.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { carven_up } from "@/assets/imageAssets";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

import type { Country } from "../countries/countries";
import { CountryPicker } from "../countries/CountryPicker";
import { AppText } from "../text/AppText";
import { Colors } from "../tokens/Colors";
import { typography } from "../tokens/typography";
import { Field, type FieldProps } from "./Field";
import { formField } from "./formField";

type Props = Omit<FieldProps, "heading" | "leading" | "errorStyle"> & {
  /** The country marked in the chooser until another is chosen. */
  countryCode?: string;
  /** "+" and its digits, for a caller that starts from a stored phone. Otherwise the field keeps its own. */
  callingCode?: string;
  /**
   * Gets the whole country, whose `callingCode` is a list; the field itself shows the first entry.
   */
  onChangeCountry?: (country: Country) => void;
  /** Shows the label. */
  required?: boolean;
  /**
   * Locks the country button, fades the box and, unless `editable` is given as well, locks the
   * text.
   */
  disabled?: boolean;
};

const { gray, danger } = Colors.content;

/** A local phone number behind its calling code. The caller joins the two. */
export function FormPhoneInput({
  value = "",
  onChangeText,
  countryCode = "PK",
  callingCode,
  onChangeCountry,
  required,
  disabled,
  boxStyle,
  style,
  ...props
}: Props) {
  const [country, setCountry] = useState({ cca2: countryCode, callingCode: "92" });
  const [choosing, setChoosing] = useState(false);
  // Keeps the shown text with the `value` it was typed over. Typing "3001" over "300" stores both;
  // if the caller then passes "3001" the text stays the same, and if it passes nothing new the
  // typed text remains.
  const [text, setText] = useState({ given: value, shown: value });
  // Setting state during render makes React render again at once, before anything is drawn with
  // the old text. The comparison is what stops this from looping.
  if (text.given !== value) setText({ given: value, shown: value });
  // A `callingCode` from the caller also wins after a choice: with "+92" passed in, picking a
  // country with "44" still shows "+92" until the caller passes "+44".
  const shownCode = callingCode ?? `+${country.callingCode}`;

  function edit(typed: string) {
    setText({ given: value, shown: typed });
    onChangeText?.(typed);
  }

  function choose(chosen: Country) {
    // A country without a calling code leaves this empty, and the button then shows a bare "+".
    setCountry({ cca2: chosen.cca2, callingCode: chosen.callingCode[0] ?? "" });
    onChangeCountry?.(chosen);
    setChoosing(false);
  }

  return (
    <>
      <Field
        aria-label="Phone Number"
        placeholder="XXX XXXX XXX"
        placeholderTextColor={gray.disable}
        keyboardType="phone-pad"
        editable={!disabled}
        {...props}
        value={text.shown}
        onChangeText={edit}
        boxStyle={[formField.box, Boolean(props.error) && formField.wrong, disabled && styles.disabled, boxStyle]}
        style={[styles.number, style]}
        errorStyle={formField.error}
        heading={
          required && (
            <View style={formField.heading}>
              <AppText>
                Phone Number <AppText color={danger.emphasis}>*</AppText>
              </AppText>
            </View>
          )
        }
        leading={
          <Touchable
            label={`Country code ${shownCode}`}
            disabled={disabled}
            onPress={() => setChoosing(true)}
            style={styles.country}
          >
            <AppText color={gray.disable}>{shownCode}</AppText>
            <Picture source={carven_up} tintColor={gray.disable} style={styles.chevron} />
          </Touchable>
        }
      />
      <CountryPicker visible={choosing} selected={country.cca2} onSelect={choose} onClose={() => setChoosing(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  disabled: { opacity: 0.5 },
  number: { ...typography.body3Regular, color: gray.default },
  country: { flexDirection: "row", alignItems: "center", gap: 8, paddingRight: 4 },
  chevron: { width: 11, height: 6, transform: [{ rotate: "180deg" }] },
});
