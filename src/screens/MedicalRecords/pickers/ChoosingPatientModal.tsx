/*
 * Lets the user choose whom a record is for, or first create that person. The modal shows the list
 * of patients, a form for a new family member, or a single name field when the account holder has
 * no name yet. Both forms share one form state and one save action, and `nameless` decides which
 * of the two is meant. A saved person then goes through `choose` just like a pressed row.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { updateUserProfile } from "@/api/account";
import { Button } from "@/components/buttons/Button";
import { BlockingLoader } from "@/components/feedback/BlockingLoader";
import { showToast } from "@/components/feedback/toasts";
import { Input } from "@/components/fields/Input";
import { isAccountHolder, type PatientRecord } from "@/model/patient";
import { PAKISTAN_CALLING_CODE, dynamicPhoneNumberPlaceholder, isPakistaniCallingCode } from "@/services/people/phone";
import { validationForLocalAndInternationalNumber } from "@/services/people/phoneValidation";
import { relationOf } from "@/services/people/relationships";
import { PHONE_ERROR } from "@/services/texts/messages";
import { trimmedString } from "@/services/texts/text";
import { useAppDispatch, useUser } from "@/state/hooks";
import { mergeUser } from "@/state/slices/user";
import { ClassicPersonForm } from "@/widgets/person/ClassicPersonForm";
import { PatientList } from "@/widgets/person/PatientList";
import { personRules } from "@/widgets/person/person";
import { addFamilyMember } from "@/widgets/person/savePatient";
import type { SplitPhone } from "@/widgets/person/splitPhone";
import { usePersonForm } from "@/widgets/person/usePersonForm";
import { useAction } from "@foundation/loading/useAction";
import { withInsets } from "@foundation/screen/windowInsets";

import { PickerModal } from "./PickerModal";

type Props = {
  patients: readonly PatientRecord[];
  refreshPatientsList: () => void;
  selectedPatientObject: (patient: PatientRecord) => void;
  closeModal: () => void;
};

const NAME_FIELD = { label: "Name", placeholder: "Enter your name" };

/** A foreign number needs its code, which may have been typed or only picked. */
const phoneOf = ({ callingCode, number }: SplitPhone) =>
  isPakistaniCallingCode(callingCode) || number.startsWith("+") ? number : callingCode + number;

function ChoosingPatientModal({ patients, refreshPatientsList, selectedPatientObject, closeModal }: Props) {
  const user = useUser();
  const dispatch = useAppDispatch();
  const [isAdding, setIsAdding] = useState(false);
  /** The user's own profile, while it waits for a name. */
  const [nameless, setNameless] = useState<PatientRecord>();
  // An empty country code falls back to Pakistan's as well, because of `||`. While the holder's
  // name is asked for, only the name is checked: the number has no field then, so its error would
  // block the save unseen.
  const form = usePersonForm(
    {
      relationship: "Spouse",
      gender: "Female",
      callingCode: user.country_code || PAKISTAN_CALLING_CODE,
      number: user.phone ?? "",
    },
    nameless
      ? { name: personRules.name }
      : {
          name: personRules.name,
          // Checks the joined number, the same one that `save` sends. With the code "+44",
          // "7400123456" is checked as "+447400123456".
          number: (phone) =>
            validationForLocalAndInternationalNumber(phone.callingCode, phoneOf(phone)) ? undefined : PHONE_ERROR,
        },
  );
  const { person, errors, set } = form;

  // Reports a patient only when the record can carry a name. An account holder without one opens
  // the name field instead, and the modal stays open.
  function choose(patient: PatientRecord) {
    if (isAccountHolder(patient) && !patient.profile_name) return setNameless(patient);
    closeModal();
    selectedPatientObject(patient);
  }

  // Returns the person in the shape of a list row in both cases, so `onSuccess` can hand it to
  // `choose`.
  async function save() {
    // `patient_phone` is given apart from `person`, whose number may still lack its foreign code.
    if (!nameless) return addFamilyMember(person, user, { age: "0", patient_phone: phoneOf(person) });
    const name = trimmedString(person.name);
    // The gender and the birth date go along as they are, so that only the name changes.
    await updateUserProfile(user, { name, gender: nameless.gender, dob: user.dob });
    return { ...nameless, profile_name: name };
  }

  const saving = useAction(save, {
    // The user's own name is theirs from then on, even if the chooser has been closed meanwhile.
    outlivesScreen: nameless !== undefined,
    // `patient` already carries the new name, so `choose` does not ask for it a second time. The
    // store gets the name too, as the user's own profile shows it elsewhere.
    onSuccess(patient) {
      if (nameless) dispatch(mergeUser({ user_nicename: patient.profile_name }));
      choose(patient);
      // The caller's list was loaded before the save and does not yet know the new member or name.
      refreshPatientsList();
    },
    // The modal and the typed values stay, so the user can press the button again.
    onError: () => showToast("error", "Something went wrong. Please try again later"),
  });

  return (
    <PickerModal title="Record for" onClose={closeModal} overlay={saving.busy && <BlockingLoader text="Please wait" />}>
      {isAdding || nameless ? (
        <View style={styles.form}>
          {nameless ? (
            <Input
              {...NAME_FIELD}
              skipTopMargin
              skipLeftMargin
              skipRightMargin
              text={person.name}
              error={errors.name}
              onChangeText={(name) => set("name", name)}
            />
          ) : (
            <ClassicPersonForm
              form={form}
              nameField={NAME_FIELD}
              phoneField={{ label: "Number", placeholder: dynamicPhoneNumberPlaceholder(person.callingCode) }}
            />
          )}
          <Button look="navy" size="large" commits onPress={() => form.validate() && saving.run()}>
            {nameless ? "Save" : "Add"}
          </Button>
        </View>
      ) : (
        <PatientList
          patients={patients}
          describe={(patient) => ({ title: patient.profile_name ?? "", note: relationOf(patient, "You") })}
          onChoose={choose}
          addText="Add family member"
          onAdd={() => setIsAdding(true)}
        />
      )}
    </PickerModal>
  );
}

export const PatientsListModalWithInsets = withInsets(ChoosingPatientModal);

const styles = StyleSheet.create({ form: { gap: 24, padding: 16 } });
