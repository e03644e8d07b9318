import { useState } from "react";
import { ScrollView } from "react-native";

import { failureText } from "@/api/core/failures";
import { formField } from "@/components/fields/formField";
import { FormInput } from "@/components/fields/FormInput";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { Sheet } from "@/components/sheets/Sheet";
import { AppText } from "@/components/text/AppText";
import type { PatientRecord } from "@/model/patient";
import { isPakistaniCallingCode } from "@/services/people/phone";
import { digitsOf } from "@/services/texts/text";
import { useUser } from "@/state/hooks";
import { BottomBar } from "@/widgets/checkout/BottomBar";
import { AlertBanner } from "@/widgets/familyMember/AlertBanner";
import { type PersonFilters, personRules } from "@/widgets/person/person";
import { BirthDateField, GenderField, NameField, PhoneField, RelationshipField } from "@/widgets/person/PersonFields";
import { type PersonFormState, usePersonForm } from "@/widgets/person/usePersonForm";
import { useAction } from "@foundation/loading/useAction";

import { CommitButton } from "../parts/CommitButton";
import { labStyles } from "../parts/labStyles";
import {
  type EditorSubject,
  LAB_RELATIONS,
  isPatientFormFilled,
  mapPatientToFormValues,
  normalizePkLocal,
  phoneProblem,
  saveLabPatient,
} from "./patientForm";

type FormProps = { subject: EditorSubject; onSaved: (patient: PatientRecord) => void; onClose: () => void };

const ADDING = { button: "Add Member", done: "Family member added", failed: "Could not add family member." };
const UPDATING = { button: "Update", done: "Patient updated successfully", failed: "Could not update patient." };

const FILTERS: PersonFilters = { dob: (dob) => ({ ...dob, day: digitsOf(dob.day), year: digitsOf(dob.year) }) };

export function PatientEditor({ visible, ...form }: FormProps & { visible: boolean }) {
  const [saving, setSaving] = useState(false);
  return (
    <Sheet visible={visible} label="Your details" handle dismissible={!saving} onClose={form.onClose}>
      <PatientFormFields {...form} onSaving={setSaving} />
    </Sheet>
  );
}

function PatientFormFields({
  subject,
  onSaved,
  onClose,
  onSaving,
}: FormProps & { onSaving: (saving: boolean) => void }) {
  const user = useUser();
  const texts = subject.mode === "add" ? ADDING : UPDATING;
  const stored = mapPatientToFormValues(subject.patient, user);
  const form = usePersonForm(stored, { dob: personRules.dob }, FILTERS);
  const { person } = form;
  const problem = phoneProblem(person, stored, subject);

  const phoneForm: PersonFormState = {
    ...form,
    errors: { number: person.number ? problem : undefined },
    set: (field, value) => {
      if (field !== "number" || typeof value !== "string") return form.set(field, value);
      form.set("number", isPakistaniCallingCode(person.callingCode) ? normalizePkLocal(value) : digitsOf(value));
    },
  };

  const save = useAction(
    () => {
      onSaving(true);
      return saveLabPatient(person, subject, user).finally(() => onSaving(false));
    },
    {
      onSuccess(saved) {
        HVBaseComponent.renderSuccessToast(texts.done);
        onSaved(saved);
        onClose();
      },
      onError: (failure) => HVBaseComponent.renderErrorToast(failureText(failure, texts.failed)),
    },
  );

  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={labStyles.page}>
        <AppText role="heading" variant="body1SemiBold">
          Your details
        </AppText>
        <NameField form={form} placeholder="Sara Ahmed" />
        {subject.mode === "self" ? (
          <FormInput
            required
            label="Relationship to Patient"
            editable={false}
            value="Myself"
            boxStyle={formField.locked}
          />
        ) : (
          <RelationshipField
            form={form}
            options={subject.mode === "add" ? LAB_RELATIONS : ["Myself", ...LAB_RELATIONS]}
          />
        )}
        <BirthDateField form={form} />
        <PhoneField form={phoneForm} readOnly={subject.mode === "self"} />
        <GenderField form={form} />
        <AlertBanner text="We'll use this information for medical purposes" />
      </ScrollView>
      <BottomBar>
        <CommitButton
          busy={save.busy}
          disabled={!isPatientFormFilled(person) || problem !== undefined}
          onPress={() => form.validate() && save.run()}
        >
          {texts.button}
        </CommitButton>
      </BottomBar>
    </>
  );
}
