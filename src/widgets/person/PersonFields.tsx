/*
 * Supplies the labelled inputs from which forms about a person are put together. Each field reads
 * its value and message from the `form` that `usePersonForm` returns and writes back through
 * `form.set`, which also applies the form's filter and clears that field's message. No field
 * checks anything itself: messages appear after the form's `validate` has run its rules. A field
 * whose control does not show a message is wrapped in `Required`, which puts the label above and
 * the message below.
 */
import type { ComponentProps, ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { FieldError } from "@/components/fields/FieldError";
import { FieldLabel } from "@/components/fields/FieldLabel";
import { formField } from "@/components/fields/formField";
import { FormInput } from "@/components/fields/FormInput";
import { FormPhoneInput } from "@/components/fields/FormPhoneInput";
import { Select } from "@/components/fields/Select";
import { Colors } from "@/components/tokens/Colors";
import { RELATIONS } from "@/services/people/relationships";

import { MONTHS, type BirthDate } from "./birthDate";
import { GenderSelector } from "./GenderSelector";
import { genderButtons } from "./person";
import type { PersonFormState } from "./usePersonForm";

type Props = {
  form: PersonFormState;
  /** Laid over the field's box, apart from its label. */
  boxStyle?: StyleProp<ViewStyle>;
};
type ListProps = Props & { listTitle?: string };
/**
 * `starred` affects the label's mark alone. Whether a number is demanded depends on the rules
 * given to `usePersonForm`.
 */
type PhoneProps = Props & { readOnly?: boolean; starred?: boolean };

/**
 * Label and value are the same word, so the form stores "Male" with its capital. The selector's
 * default options hold "male", which would leave a stored "Male" without a selected pill.
 */
const GENDER_OPTIONS = genderButtons.map((gender) => ({ label: gender, value: gender }));

/**
 * The star is drawn whatever the form's rules say, so a field wrapped here needs a rule of its own
 * to be enforced.
 */
function Required({ label, error, children }: { label: string; error?: string; children: ReactNode }) {
  return (
    <View>
      <FieldLabel label={label} required />
      {children}
      <FieldError error={error} style={formField.error} />
    </View>
  );
}

/**
 * Takes `error` out of the props before they reach `Select` and uses it just to mark the box,
 * since `Required` prints the message. The mark comes last in the style list, so it wins over the
 * caller's style.
 */
function MemberFormDropdown({ error, style, ...select }: ComponentProps<typeof Select> & { error?: string }) {
  return <Select {...select} style={[style, Boolean(error) && formField.wrong]} />;
}

export function NameField({ form, boxStyle, placeholder }: Props & { placeholder: string }) {
  return (
    <FormInput
      required
      label="Full Name"
      placeholder={placeholder}
      boxStyle={boxStyle}
      autoCapitalize="words"
      value={form.person.name}
      error={form.errors.name}
      onChangeText={(name) => form.set("name", name)}
    />
  );
}

/**
 * Carries no star, and `personRules` has no check for it: a message can appear here when a form
 * brings its own rule for `email`.
 */
export function EmailField({ form, boxStyle }: Props) {
  return (
    <FormInput
      label="Email"
      placeholder="Enter your email"
      boxStyle={boxStyle}
      keyboardType="email-address"
      autoCapitalize="none"
      value={form.person.email}
      error={form.errors.email}
      onChangeText={(email) => form.set("email", email)}
    />
  );
}

/**
 * The chosen word itself is stored, and `patientFormOf` sends it unchanged, so `options` must hold
 * words that the server can take.
 */
export function RelationshipField({
  form,
  boxStyle,
  options = RELATIONS,
  listTitle,
}: ListProps & { options?: readonly string[] }) {
  const error = form.errors.relationship;
  return (
    <Required label="Relationship to Patient" error={error}>
      <MemberFormDropdown
        placeholder="Relationship"
        listTitle={listTitle}
        options={options}
        value={form.person.relationship}
        onChange={(relationship) => form.set("relationship", relationship)}
        error={error}
        style={boxStyle}
      />
    </Required>
  );
}

/**
 * The code and the number stay two values in the form, and `joinPhone` puts them together for
 * checking and sending.
 */
export function PhoneField({ form, boxStyle, readOnly = false, starred = true }: PhoneProps) {
  const { callingCode, number } = form.person;
  // The locked box shows both parts as one text, such as "+92 3001234567". It has no change
  // handler and shows no message.
  if (readOnly)
    return (
      <FormInput
        required={starred}
        label="Phone no."
        editable={false}
        value={`${callingCode} ${number}`}
        boxStyle={[formField.locked, boxStyle]}
      />
    );

  // A country comes with a list of calling codes, of which the first is taken: ["92"] is stored as
  // "+92". Changing the country leaves the typed number as it is.
  return (
    <View>
      <FieldLabel label="Phone no." required={starred} />
      <FormPhoneInput
        aria-label="Phone no."
        returnKeyType="done"
        boxStyle={boxStyle}
        callingCode={callingCode}
        value={number}
        error={form.errors.number}
        onChangeCountry={({ callingCode: [digits = ""] }) => form.set("callingCode", `+${digits}`)}
        onChangeText={(typed) => form.set("number", typed)}
      />
    </View>
  );
}

/**
 * Three controls edit the one `dob` value, so they share one message, and an error marks all three
 * boxes, as it does not tell which part is wrong.
 */
export function BirthDateField({ form, boxStyle, listTitle }: ListProps) {
  const { dob } = form.person;
  const box: StyleProp<ViewStyle> = [boxStyle, Boolean(form.errors.dob) && formField.wrong];
  // `form.set` replaces the whole `dob`, so the other two parts are copied along: with day "5" and
  // year "1990", `change("month")("June")` stores all three.
  const change = (part: keyof BirthDate) => (text: string) => form.set("dob", { ...dob, [part]: text });
  // `as const` keeps "number-pad" a literal type, which `keyboardType` needs; otherwise it would
  // widen to string when spread.
  const digits = {
    keyboardType: "number-pad",
    placeholderTextColor: Colors.content.gray.disable,
    containerStyle: styles.digits,
    boxStyle: box,
  } as const;

  // The month is picked by its name from `MONTHS`, because `buildDob` finds the month's number by
  // looking that name up in the same list.
  return (
    <Required label="Date of Birth" error={form.errors.dob}>
      <View style={styles.row}>
        <FormInput
          {...digits}
          aria-label="Day"
          placeholder="DD"
          maxLength={2}
          value={dob.day}
          onChangeText={change("day")}
        />
        <MemberFormDropdown
          placeholder="Month"
          listTitle={listTitle}
          options={MONTHS}
          value={dob.month}
          onChange={change("month")}
          error={form.errors.dob}
          style={[styles.month, boxStyle]}
        />
        <FormInput
          {...digits}
          aria-label="Year"
          placeholder="YYYY"
          maxLength={4}
          value={dob.year}
          onChangeText={change("year")}
        />
      </View>
    </Required>
  );
}

/**
 * A blank person has "" as gender, which matches no pill, so nothing is chosen until the user
 * presses one.
 */
export function GenderField({ form }: Props) {
  return (
    <Required label="Gender" error={form.errors.gender}>
      <GenderSelector
        options={GENDER_OPTIONS}
        value={form.person.gender}
        onChange={(gender) => form.set("gender", gender)}
      />
    </Required>
  );
}

/**
 * Day, month and year share the row 3:4:3. In a row 324 wide, two gaps of 12 leave 300, which
 * gives 90, 120 and 90.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 12 },
  digits: { flex: 3 },
  month: { flex: 4 },
});
