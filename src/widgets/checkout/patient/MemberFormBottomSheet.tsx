/*
 * A sheet with one form for three jobs: adding a family member, updating one, and correcting the
 * user's own details. `mode` picks the texts, the fields and the way of saving. A press on the
 * button validates the form, then runs the save; whatever the outcome, the host is told through
 * `onSaved`. Success then closes the sheet, while a failure shows a toast and leaves the sheet
 * open with what was typed.
 */
import { ScrollView, StyleSheet } from "react-native";

import { failureText } from "@/api/core/failures";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { Sheet } from "@/components/sheets/Sheet";
import { windowHeight } from "@/components/tokens/windowMetrics";
import type { PatientRecord } from "@/model/patient";
import { useUser } from "@/state/hooks";
import { useAction } from "@foundation/loading/useAction";

import { AlertBanner } from "../../familyMember/AlertBanner";
import { BirthDateField, GenderField, NameField, PhoneField, RelationshipField } from "../../person/PersonFields";
import { usePersonForm } from "../../person/usePersonForm";
import { SubmitButton } from "../SubmitButton";
import {
  canSubmit,
  INPUT_FILTERS,
  MEMBER_FORM_TEXTS,
  MEMBER_RELATIONS,
  memberRules,
  personOf,
  saveMember,
  validatePhone,
  type MemberFormMode,
} from "./memberForm";

type Props = {
  visible: boolean;
  mode: MemberFormMode;
  member?: PatientRecord;
  /** Called when a save has settled, for the host to load its patients again. A failed one gives no patient. */
  onSaved: (saved?: PatientRecord) => void;
  onClose: () => void;
};

/**
 * Adds or corrects a patient without leaving the booking. What is typed outlasts another screen over the booking, so each
 * opening takes a new `key`.
 */
export function MemberFormBottomSheet({ visible, mode, member, onSaved, onClose }: Props) {
  const user = useUser();
  const texts = MEMBER_FORM_TEXTS[mode];
  // Serves as the form's starting values and as the baseline for later checks: `memberRules`
  // accepts a phone number equal to it, and `canSubmit` keeps the button disabled until something
  // differs from it. Without a `member` it is a blank person.
  const stored = personOf(member, user);
  const state = usePersonForm(stored, memberRules(stored), INPUT_FILTERS);
  // An error from the form's own validation comes first; otherwise the number is checked on every
  // render, so the message appears during typing. With a Pakistani calling code, the nine digits
  // 412345678 show nothing yet, while 4123456789 has ten and does not start with 3, so it is
  // marked invalid.
  const form = { ...state, errors: { ...state.errors, number: state.errors.number ?? validatePhone(state.person) } };

  // The list is reloaded even when the sheet was pulled down during the save.
  async function saveAndTell() {
    // Stays undefined when `saveMember` throws. The `finally` block still reports to the host, and
    // the error travels on to `onError`.
    let saved: PatientRecord | undefined;
    try {
      saved = await saveMember(mode, form.person, user, member);
    } finally {
      onSaved(saved);
    }
  }
  const save = useAction(saveAndTell, {
    onSuccess() {
      if (mode !== "myself") HVBaseComponent.renderSuccessToast(texts.done);
      onClose();
    },
    onError: (failure) => HVBaseComponent.renderErrorToast(failureText(failure)),
  });

  return (
    <Sheet visible={visible} title={texts.title} height="65%" onClose={onClose}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.fields}>
        <NameField form={form} boxStyle={styles.field} placeholder="Full Name" />
        {mode !== "myself" && <RelationshipField form={form} boxStyle={styles.field} options={MEMBER_RELATIONS} />}
        <BirthDateField form={form} boxStyle={styles.field} />
        <PhoneField form={form} boxStyle={styles.field} readOnly={mode === "myself"} starred={false} />
        <GenderField form={form} />
        <AlertBanner text="We’ll use this information for medical purposes" />
        <SubmitButton
          label={texts.button}
          busyLabel={save.busy ? texts.busyButton : undefined}
          disabled={!canSubmit(form.person, stored)}
          onPress={() => form.validate() && save.run()}
        />
      </ScrollView>
    </Sheet>
  );
}

/**
 * Fields take 6% of the window's height but at least 40: a height of 800 gives 48, while 600 would
 * give 36 and is raised to 40.
 */
const styles = StyleSheet.create({
  fields: { gap: 16, padding: 16 },
  field: { height: Math.max(40, windowHeight * 0.06) },
});
