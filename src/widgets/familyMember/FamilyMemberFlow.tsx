/*
 * Edits one person in form state and hands it to the host as flat values when "Add" is pressed.
 * The host's partial values enter through `personFrom`, each field reads from `person` and writes
 * back with `set`, and `valuesOf` makes the way back in `submit`. "Add" stays disabled until
 * `isComplete` accepts the person. The same form serves two settings: bare in a sheet of the
 * host's, or behind a button in a sheet whose visibility is kept here.
 */
import { useState, type ReactNode } from "react";
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";

import { AnimatedPressable } from "@/components/animations/AnimatedPressable";
import { FieldLabel } from "@/components/fields/FieldLabel";
import { Sheet } from "@/components/sheets/Sheet";
import { Colors } from "@/components/tokens/Colors";

import type { BirthDate } from "../person/birthDate";
import { GenderSelector } from "../person/GenderSelector";
import { usePersonForm } from "../person/usePersonForm";
import { AlertBanner } from "./AlertBanner";
import { AnimatedInputField } from "./AnimatedInputField";
import { FamilyMemberPhoneInput } from "./FamilyMemberPhoneInput";
import { FamilyMemberStep } from "./FamilyMemberStep";
import { FamilyMemberTriggerButton } from "./FamilyMemberTriggerButton";
import { FILTERS, isComplete, personFrom, valuesOf, type FamilyMemberValues } from "./familyMemberValues";

/**
 * The flow spreads these into the form unchanged, except that in its own sheet `onClose` is
 * replaced by the one that hides that sheet.
 */
type FormProps = {
  initialValues?: Partial<FamilyMemberValues>;
  copy?: { stepOneTitle?: string; helperText?: string };
  contentContainerStyle?: StyleProp<ViewStyle>;
  footerButtonStyle?: StyleProp<ViewStyle>;
  onSubmit?: (values: FamilyMemberValues) => void;
  /** Called after "Add", for the host to close its sheet. */
  onClose?: () => void;
};

type Props = FormProps & {
  /** The host has a sheet already. Otherwise the flow brings a button and a sheet of its own. */
  withinBottomSheet?: boolean;
  /**
   * Draws another button in place of the default one and has to call `open` itself. It has no
   * effect with `withinBottomSheet`.
   */
  renderTrigger?: (open: () => void) => ReactNode;
};

const TITLE = "Add a new family member";
/**
 * Stands both under the heading and in the banner; `copy.helperText` replaces just the first of
 * them.
 */
const PURPOSE = "We’ll use this information for medical purposes";

/** Collects a new family member's details in a bottom sheet. Saving them is the host's part. @public */
export function FamilyMemberFlow({ withinBottomSheet = false, renderTrigger, ...form }: Props) {
  const [visible, setVisible] = useState(false);
  const open = () => setVisible(true);
  const close = () => setVisible(false);

  // The state hook has to stay above this return, as hooks must run in the same order on each
  // render. Here the host's own `onClose` stays in `form`.
  if (withinBottomSheet) return <FamilyMemberForm {...form} />;
  return (
    <>
      {renderTrigger ? renderTrigger(open) : <FamilyMemberTriggerButton onPress={open} />}
      <Sheet visible={visible} label={TITLE} height="70%" onClose={close}>
        <FamilyMemberForm {...form} onClose={close} />
      </Sheet>
    </>
  );
}

function FamilyMemberForm({
  initialValues,
  copy,
  contentContainerStyle,
  footerButtonStyle,
  onSubmit,
  onClose,
}: FormProps) {
  // `FILTERS` clean the birth date and the number as they are set, so the fields show the cleaned
  // text.
  const { person, set } = usePersonForm(personFrom(initialValues), {}, FILTERS);
  const bind = (field: "name" | "relationship") => ({
    value: person[field],
    onChangeText: (text: string) => set(field, text),
  });
  // The birth date is one object in `person`, so a change to one part has to carry the other two
  // along. Typing "May" beside the day "12" sets both together; the month alone would lose the
  // day.
  const bindDate = (part: keyof BirthDate) => ({
    value: person.dob[part],
    onChangeText: (text: string) => set("dob", { ...person.dob, [part]: text }),
    containerStyle: styles.fill,
  });

  // The values go out before the sheet closes. Nothing waits for a promise from `onSubmit`, so the
  // sheet closes even while the host is still saving.
  function submit() {
    onSubmit?.(valuesOf(person));
    onClose?.();
  }

  // "handled" lets a tap on a button or a gender work while the keyboard is up, instead of just
  // hiding it. The footer lies outside the scroll view, so "Add" stays in view. An empty string in
  // `copy` counts as given, because `??` falls back on null and undefined alone.
  return (
    <View style={styles.fill}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={[styles.content, contentContainerStyle]}>
        <FamilyMemberStep title={copy?.stepOneTitle ?? TITLE} helperText={copy?.helperText ?? PURPOSE}>
          <AnimatedInputField required label="Full Name" placeholder="Enter full name" {...bind("name")} />
          <AnimatedInputField
            required
            label="Relationship to Patient"
            placeholder="Mother, Father, etc."
            {...bind("relationship")}
          />
          <View style={styles.date}>
            <AnimatedInputField required placeholder="DD" keyboardType="numeric" {...bindDate("day")} />
            <AnimatedInputField placeholder="Month" {...bindDate("month")} />
            <AnimatedInputField placeholder="YYYY" keyboardType="numeric" {...bindDate("year")} />
          </View>
          <FamilyMemberPhoneInput
            required
            countryCode={person.callingCode}
            onCountryChange={({ dialCode }) => set("callingCode", dialCode)}
            phone={person.number}
            onPhoneChange={(phone) => set("number", phone)}
          />
          <View>
            <FieldLabel label="Gender" required />
            <GenderSelector value={person.gender} onChange={(gender) => set("gender", gender)} />
          </View>
          <AlertBanner text={PURPOSE} />
        </FamilyMemberStep>
      </ScrollView>
      <View style={styles.footer}>
        <AnimatedPressable label="Add" disabled={!isComplete(person)} onPress={submit} style={footerButtonStyle} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { padding: 16 },
  date: { flexDirection: "row", gap: 12 },
  footer: { padding: 16, borderTopWidth: 1, borderTopColor: Colors.stroke.gray.disable },
});
