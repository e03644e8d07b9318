import { failureText, mayHaveArrived } from "@/api/core/failures";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { isAccountHolder, type PatientRecord } from "@/model/patient";
import { digitsOf } from "@/services/texts/text";
import { useAppDispatch, useUser } from "@/state/hooks";
import { mergeUser } from "@/state/slices/user";
import { type PersonFilters, personRules } from "@/widgets/person/person";
import { usePersonForm } from "@/widgets/person/usePersonForm";
import { useAction } from "@foundation/loading/useAction";

import { BottomSheetForm } from "../parts/BottomSheetForm";
import {
  type EditorSubject,
  isPatientFormValid,
  mapPatientToFormValues,
  phoneProblem,
  saveLabPatient,
} from "./patientForm";
import { PatientFormFields } from "./PatientFormFields";

type Props = {
  visible: boolean;
  subject: EditorSubject;
  onSaved: (patient: PatientRecord) => void;
  /** Called when a save has failed but may have gone through: from outdated values, the next edit would undo it. */
  onInDoubt: () => void;
  onClose: () => void;
};

const ADDING = { button: "Add Member", done: "Family member added", failed: "Could not add family member." };
const UPDATING = { button: "Update", done: "Patient updated successfully", failed: "Could not update patient." };

const FILTERS: PersonFilters = { dob: (dob) => ({ ...dob, day: digitsOf(dob.day), year: digitsOf(dob.year) }) };

/** Its values start from `subject` once, so each opening takes a new `key`. */
export function PatientEditor({ visible, subject, onSaved, onInDoubt, onClose }: Props) {
  const user = useUser();
  const dispatch = useAppDispatch();
  const texts = subject.mode === "add" ? ADDING : UPDATING;
  const stored = mapPatientToFormValues(subject.patient, user);
  const form = usePersonForm(stored, { dob: personRules.dob }, FILTERS);
  const phoneError = phoneProblem(form.person, stored, subject);

  const save = useAction(() => saveLabPatient(form.person, subject, user), {
    onSuccess(saved) {
      const { name, gender, dob } = saved;
      if (isAccountHolder(saved)) dispatch(mergeUser({ user_nicename: name, gender, dob }));
      HVBaseComponent.renderSuccessToast(texts.done);
      onSaved(saved);
      onClose();
    },
    onError(failure) {
      HVBaseComponent.renderErrorToast(failureText(failure, texts.failed));
      if (mayHaveArrived(failure)) onInDoubt();
    },
  });

  return (
    <BottomSheetForm
      visible={visible}
      label="Your details"
      onClose={onClose}
      primaryAction={{
        label: texts.button,
        loading: save.busy,
        disabled: !isPatientFormValid(form.person, phoneError),
        onPress: () => form.validate() && save.run(),
      }}
    >
      <PatientFormFields
        form={form}
        phoneError={phoneError}
        hideSelfOption={subject.mode === "add"}
        selfLocked={subject.mode === "self"}
      />
    </BottomSheetForm>
  );
}
